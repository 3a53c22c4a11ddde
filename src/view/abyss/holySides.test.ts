/*
 * Checks how mealFor covers a gap of 70 experience from several materials, from one, and from
 * none.
 */
import { expect, test } from 'vitest';
import type { NeedItem } from '../../defs/util/items';
import { mealFor } from './holySides';

/**
 * Holds just the fields that mealFor reads, hence the cast.
 */
const food = (id: number, needNum: number, num: number) =>
  ({ itemCfg: { A: id }, needNum, num }) as unknown as NeedItem;

test.each([
  ['the first material is used up before the next', [food(1, 20, 2), food(2, 50, 3)], { 1: 2, 2: 1 }],
  ['nothing is taken once the level is full', [food(1, 20, 9), food(2, 50, 3)], { 1: 4 }],
  ['nothing is held', [food(1, 20, 0)], {}],
])('70 experience: %s', (_, foods, meal) => {
  expect(mealFor(70, foods)).toEqual(meal);
});

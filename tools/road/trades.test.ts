import { expect, test } from 'vitest';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { allTrades, madeFromNothing } from './trades';

test('no circle of trades makes something from nothing', () => {
  expect(madeFromNothing(allTrades())).toEqual([]);
});

test('a stone that sells for more than it costs would be found', () => {
  const sale = { takes: [[item.intensify, 1]], gives: [[item.gold, 500]] };
  expect(madeFromNothing([...allTrades(), sale])).toContain(item.gold);
});

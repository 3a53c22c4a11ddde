/*
 * Checks which properties count as percentages, in which order styles are looked up, and that
 * hiding badges copes with a parent that has none.
 */
import { afterEach, expect, test } from 'vitest';
import { Style } from '../consts/styles';
import { heroProp } from '../enums/labels/heroes';
import { getStyle, hideBuff, isPercentProp } from './display';
import { host } from './host';

afterEach(() => {
  // The host object is shared, so a stub left here would answer getStyle in later tests.
  delete host.fixed_getStyle;
});

test('33 of the 61 properties are shown as percentages', () => {
  const ids = Object.keys(heroProp).map(Number);
  expect(ids.length).toBe(61);
  expect(ids.filter(isPercentProp).length).toBe(33);
  expect([18, 60, 61].map(isPercentProp)).toEqual([false, true, false]);
});

test('the shell is asked for a style first', () => {
  const own = { fontSize: 9, bold: false };
  // Id 1 stops at the shell; null for id 2 falls through to the table.
  host.fixed_getStyle = (id) => (id === 1 ? own : null);
  expect([getStyle(1), getStyle(2), getStyle(0)]).toEqual([own, Style[2], undefined]);
});

test('hiding drop buffs needs none to be there', () => {
  const badge = { visible: true };
  hideBuff({});
  hideBuff({ buffs: { 3: badge } });
  expect(badge.visible).toBe(false);
});

/*
 * Checks how settings are read from a plain object of environment variables: the clock, the folder
 * that follows from it, and values that must be refused.
 */
import { resolve } from 'node:path';
import { expect, test } from 'vitest';
import { DATA_FOLDER } from './program';
import { readSettings } from './settings';

const CLOCK = '2027-01-03T20:05';

test('another time keeps away from the real saves, unless they are named', () => {
  const { folder, startAt } = readSettings({ CLOCK });
  expect(new Date(startAt!).toISOString()).toBe('2027-01-03T12:05:00.000Z');
  // With a slash at both ends whole folder names are compared, so a sibling whose name merely
  // begins the same does not count as inside.
  expect(`${folder}/`.startsWith(`${DATA_FOLDER}/`)).toBe(false);
  expect(readSettings({ CLOCK, DATA: 'mine' }).folder).toBe(resolve('mine'));
});

test.each([
  ['CLOCK', 'tomorrow'],
  ['CLOCK', '2027-02-30T10:00'],
  ['CLOCK', '2027-01-03T25:00'],
  ['PORT', '80a'],
  ['PORT', '70000'],
  ['PRACTICE', 'no'],
  ['DRAW_AHEAD', 'no'],
])('%s=%s is named as bad', (name, value) => {
  expect(() => readSettings({ [name]: value })).toThrow(`${name}=${value}`);
});

/*
 * Checks width and lit marks below, on, between and past the thresholds: two friends give 25 + 105
 * * 1 / 2 = 77.5.
 */
import { expect, test } from 'vitest';
import { friendBar } from './friendBar';

test.each([
  [0, 1, 0],
  [1, 25, 1],
  [2, 77.5, 1],
  [7, 277, 3],
  [15, 450, 5],
  [20, 450, 5],
])('%i friends make a bar of %f with %i marks', (friends, width, marks) => {
  expect(friendBar(friends, [1, 3, 5, 10, 15])).toEqual({ width, marks });
});

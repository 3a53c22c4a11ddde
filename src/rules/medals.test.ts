/*
 * Checks how raised values are rounded and what capsules raise.
 */
import { expect, test } from 'vitest';
import { medalTotals, raisedBy } from './medals';

// 333 at a rate of 1500 is 382.95, floored to 382.
test.each([
  [400, 2500, 500],
  [333, 1500, 382],
  [25, 1600, 29],
])('%i raised by %i is %i', (base, rate, raised) => {
  expect(raisedBy([[34, base]], rate)).toEqual([[34, raised]]);
});

test('capsules raise the medals, but neither themselves nor the cup', () => {
  const capsule = { props: [[34, 10]], addition: 500, times: 2 };
  // Two uses of 500 raise 100 to 110; 10 × 2 and 50 join unraised, giving 180.
  const cup = [[34, 50], [33, 200]]; // prettier-ignore
  expect(medalTotals([[[34, 100]]], [capsule], cup)).toEqual([[33, 200], [34, 180]]); // prettier-ignore
});

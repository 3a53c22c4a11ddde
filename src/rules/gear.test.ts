/*
 * Checks kernel steps, lines of inherited gear and spirit values on small invented numbers.
 */
import { expect, test } from 'vitest';
import { extensionOf } from './devilArms';
import { Heirlooms } from './inherit';
import { spiritValues } from './spirits';

// Four kernels pay for slots of 1 and 2, which leaves 1 towards the next at 3.
test.each([
  [0, [1, 2, 3], { steps: 0, left: 0, next: 1 }],
  [4, [1, 2, 3], { steps: 2, left: 1, next: 3 }],
  [7, [5, 10], { steps: 1, left: 2, next: 10 }],
  [15, [5, 10], { steps: 2, left: 0, next: undefined }],
])('%i kernels on slots that cost %j', (used, costs, extension) => {
  expect(extensionOf(used, costs)).toEqual(extension);
});

/**
 * Two lines, 11 to 13 and 21 to 23; leaving a piece costs its last digit.
 */
const lines = new Heirlooms('11:30,21:40', (id) => ({ nextId: id % 10 < 3 ? id + 1 : 0, num: id % 10 }));

// From 21 to 23: 40 for making the first piece, then 1 and 2, so 43.
test.each([
  [11, 11, 30],
  [12, 12, 0],
  [11, 12, 31],
  [12, 13, 2],
  [21, 23, 43],
])('the way from piece %i to %i costs %i', (from, to, price) => {
  expect(lines.price(from, to)).toBe(price);
});

test('the best inherited piece is the last that the player may wear', () => {
  expect([10, 12, 99].map((most) => lines.best(0, (id) => id <= most))).toEqual([null, 12, 13]);
});

test('a spirit property without a base is left out, but keeps its place', () => {
  // prettier-ignore
  const values = spiritValues([[33, 99], [35, 10]], [[33, 1.1], [34, 1], [35, 0.95]]);
  // The array's length must match too, so an entry for 34 would fail here.
  expect(values).toMatchObject([
    { id: 33, value: 108, place: 0 },
    { id: 35, value: 9, place: 2 },
  ]);
});

/*
 * Fills one sheet with random rectangles until it refuses one, marking every pixel taken so that
 * an overlap or a step over the edge counts as a fault.
 */
import { expect, test } from 'vitest';
import { Random } from '../../clock/random';
import { Shelves } from './Shelves';

test('rectangles on a sheet never overlap or stand out, until it is full', () => {
  const random = new Random(7);
  const shelves = new Shelves(512, 256);
  const used = new Uint8Array(512 * 256);
  let placed = 0;
  let faults = 0;
  for (;;) {
    const width = random.whole(5, 200);
    const height = random.whole(5, 40);
    const spot = shelves.take(width, height);
    if (!spot) break;
    placed++;
    for (let y = spot.y; y < spot.y + height; y++) {
      for (let x = spot.x; x < spot.x + width; x++) {
        if (x >= 512 || y >= 256 || used[y * 512 + x] === 1) faults++;
        used[y * 512 + x] = 1;
      }
    }
  }
  expect(faults).toBe(0);
  expect(placed).toBeGreaterThan(20);
  // 600 is wider than the sheet's 512, so neither an open shelf nor a new one can hold it.
  expect(shelves.take(600, 8)).toBeUndefined();
});

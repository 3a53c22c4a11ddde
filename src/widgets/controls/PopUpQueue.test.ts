/*
 * Drives a queue with a 350 ms pause on the test clock and checks when each entry is shown, with
 * the fault reporter replaced so that a throwing entry can be counted.
 */
import { expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { faults } from '../../platform/clock/guard';
import { PopUpQueue } from './PopUpQueue';

test('entries start with a pause between them, one that fails stops nothing, an idle queue starts at once', () => {
  const report = vi.spyOn(faults, 'report').mockImplementation(() => {});
  const start = clock.now;
  const shown: [string, number][] = [];
  const queue = new PopUpQueue<string>(350, (entry) => {
    if (entry === 'broken') throw new Error(entry);
    shown.push([entry, clock.now - start]);
  });
  for (const entry of ['a', 'broken', 'b']) queue.push(entry);
  clock.advance(1040);
  queue.push('c');
  clock.advance(500);
  queue.push('d');
  // The starts fall at 0, 350 (the one that throws), 700 and 1050: 'c', pushed at 1040, still
  // waits for its turn. The start at 1400 finds nothing waiting, so 'd' is shown the moment it is
  // pushed at 1540.
  expect(shown).toEqual([
    ['a', 0],
    ['b', 700],
    ['c', 1050],
    ['d', 1540],
  ]);
  expect(report).toHaveBeenCalledTimes(1);
});

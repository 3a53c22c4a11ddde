/*
 * Steps the shared clock by hand to see that a second fall starts the wait again.
 */
import { expect, test } from 'vitest';
import { clock } from '../clock/Clock';
import { ProgressBar } from './ProgressBar';

test('what a bar loses stays for a moment and shrinks to the latest value', () => {
  const bar = new ProgressBar();
  bar.value = 1;
  bar.fallTo(0.6, 'lost.png');
  clock.advance(100);
  bar.fallTo(0.4, 'lost.png');
  expect([bar.value, bar.lost]).toEqual([0.4, 1]);
  // This is 500 ms after the second fall: the 350 ms wait is over, the shrinking is not.
  clock.advance(500);
  expect(bar.lost).toBeGreaterThan(0.4);
  expect(bar.lost).toBeLessThan(1);
  clock.advance(300);
  expect(bar.lost).toBe(0.4);
});

/*
 * Plays one reading of 3 s and lets each row act after half of it. A row gives the seconds shown
 * and the time from the return to the end: the 1500 ms left for a player who stays, the full 3000
 * ms for one who was away.
 */
import { expect, test } from 'vitest';
import { clock } from './Clock';
import { ReadingTime } from './ReadingTime';
import { viewer } from './viewer';

const SECOND = 1000;

test.each([
  ['stays', () => {}, [3, 2, 1, 0], 1500],
  [
    'scrolls the page out of view for a minute',
    () => {
      viewer.seesPage = false;
      clock.advance(60.3 * SECOND, 100);
      viewer.seesPage = true;
      clock.step(0.7 * SECOND);
    },
    [3, 2, 3, 2, 1, 0],
    3000,
  ],
  [
    'hides the page, which then stands still',
    () => {
      viewer.seesPage = false;
      viewer.seesPage = true;
      clock.step(60 * SECOND);
    },
    [3, 2, 3, 2, 1, 0],
    3000,
  ],
  [
    'lets the computer sleep',
    () => {
      viewer.comeBack();
      clock.step(60 * SECOND);
    },
    [3, 2, 3, 2, 1, 0],
    3000,
  ],
])('half through 3 s of reading a player %s', (_what, leave, shown, rest) => {
  const written: number[] = [];
  let end = 0;
  const reading = new ReadingTime(
    () => (end = clock.now),
    (seconds) => {
      // While he is out of view the full time is counted again, so 3 is shown every second; only
      // changes are kept.
      if (written.at(-1) !== seconds) written.push(seconds);
    },
  );
  reading.start(3);
  clock.advance(1.5 * SECOND);
  leave();
  const back = clock.now;
  clock.advance(10 * SECOND);
  expect([written, end - back]).toEqual([shown, rest]);
});

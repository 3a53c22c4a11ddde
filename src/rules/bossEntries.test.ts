/*
 * Checks the daily starts of bosses and the waits between entries; the tests share one clock, and
 * later ones move it on from where it stands.
 */
import { expect, test } from 'vitest';
import { BossBattleType as kind } from '../defs/enums/battle';
import { clock } from '../platform/clock/Clock';
import { checkNextRefreshTime, entryWaitLeft, nextStart, noteEntry } from './bossEntries';
import { DAY, MINUTE, SECOND, setServerDate } from './time/serverDays';

/**
 * Months count from 0, so this is 16:00 UTC on 3 January, midnight at UTC+8.
 */
const MIDNIGHT = Date.UTC(2027, 0, 3, 16);
const STARTS = [
  [0, 0],
  [0, 15],
];

test.each([
  [10 * MINUTE, ['00', 15, false], 15 * MINUTE],
  [DAY - 10 * MINUTE, ['00', '00', true], DAY],
])('the next start of a boss, %i ms into the day', (time, shown, start) => {
  setServerDate(MIDNIGHT, MIDNIGHT, MIDNIGHT);
  clock.now = MIDNIGHT + time;
  expect([checkNextRefreshTime(STARTS), nextStart(STARTS).getTime()]).toEqual([shown, MIDNIGHT + start]);
});

test('each player waits for each kind by itself', () => {
  noteEntry(kind.devilBoss, 1);
  noteEntry(kind.csGuildBoss, 2);
  // Of 60 and 120 seconds, 15 and 75 are left; the pairs without a noted entry give 0.
  clock.now += 45 * SECOND;
  const waits = [1, 2].map((id) => [entryWaitLeft(kind.devilBoss, id), entryWaitLeft(kind.csGuildBoss, id)]);
  expect(waits).toEqual([
    [15, 0],
    [0, 75],
  ]);
});

test('nobody waits after an entry that lies in the future, by a clock that was ahead', () => {
  noteEntry(kind.devilBoss, 3);
  clock.now -= DAY;
  expect(entryWaitLeft(kind.devilBoss, 3)).toBe(0);
});

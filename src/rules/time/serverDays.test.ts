/*
 * Checks the arithmetic of server days, weeks, refresh times, day records and regaining counters
 * against a clock that the tests set themselves. Each test starts at nine hours into the server's
 * Wednesday. The day grid is module state in `serverDays` that can be replaced but not cleared, so
 * the order of the tests matters: the fallback to device days can only be seen before the first
 * `tellDays`.
 */
import { beforeEach, expect, test } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { setStandard } from '../../core/base/serverClock';
import {
  addDays,
  DAY,
  equalsDay,
  getCurLastRefreshTime,
  getDateZeroTime,
  getWeekDay,
  HOUR,
  isInSameWeek,
  setServerDate,
} from './serverDays';
import { todaysRecord } from './dayRecord';
import { regain } from './regain';

/** A Monday on the server, whose days begin at an hour that is no device's midnight. */
const MONDAY = Date.UTC(2024, 0, 1, 16, 20);
const now = (time: number): void => {
  clock.now = time;
  setStandard(time);
};

beforeEach(() => {
  now(MONDAY + 2 * DAY + 9 * HOUR);
});

// Has to stay the first test, since no later one can bring back the state without a grid.
test('until the server tells its days, those of the device count', () => {
  const midnight = new Date(clock.now);
  midnight.setHours(0, 0, 0, 0);
  expect(getDateZeroTime()).toEqual(midnight);
  expect(equalsDay(undefined, clock.now)).toBe(true);
  expect(getWeekDay()).toBe(new Date(clock.now).getDay());
  expect(isInSameWeek(midnight, clock.now)).toBe(true);
});

/** The server opened two weeks before, on a Wednesday. */
const tellDays = (): void => setServerDate(MONDAY + 2 * DAY, MONDAY - 12 * DAY, MONDAY);

test('days and weeks begin with those of the server', () => {
  tellDays();
  // 'soon' gives NaN, so this call is dropped whole and the grid told just before stays.
  setServerDate('soon', 0, 0);
  const next = MONDAY + DAY;
  // The last time lies half a day before the opening: floor(-0.5) is -1, which gives the day that
  // starts at -13.
  expect([next - 1, next, MONDAY - 12.5 * DAY].map((time) => +getDateZeroTime(time) - MONDAY)).toEqual([
    0,
    DAY,
    -13 * DAY,
  ]);
  // An unreadable time counts as NaN, which does not even equal itself.
  expect([equalsDay(next - 1, next), equalsDay(next, next + DAY - 1), equalsDay('?', '?')]).toEqual([
    false,
    true,
    false,
  ]);
  expect([0, -1, 5 * DAY, -15 * DAY].map((ms) => getWeekDay(MONDAY + ms))).toEqual([1, 0, 6, 0]);
  const week = MONDAY + 7 * DAY;
  expect([isInSameWeek(MONDAY, week - 1), isInSameWeek(week - HOUR, week)]).toEqual([true, false]);
});

// The default hour replaces only undefined, so 0 stays midnight. At exactly 5 today's refresh has
// already happened.
test.each([
  [4, undefined, -1, 5],
  [5, undefined, 0, 5],
  [4, 0, 0, 0],
])('at %i o’clock the last refresh at %s was on day %i at %i', (hour, refresh, day, at) => {
  tellDays();
  now(MONDAY + DAY + hour * HOUR);
  expect(+getCurLastRefreshTime(refresh) - MONDAY).toBe((1 + day) * DAY + at * HOUR);
});

test('a day record lasts for a day', () => {
  tellDays();
  const read = (t: number | undefined): number | undefined =>
    todaysRecord(
      { t, hurt: 7 },
      (record) => record.t,
      () => ({ t: 0, hurt: 0 }),
    ).hurt;
  expect([clock.now, +addDays(clock.now, -1), undefined].map(read)).toEqual([7, 0, 0]);
});

// Inputs are count, seconds ago, most, interval and patience. In the first row 9000 / 3600 gives 2
// points, and 9000 - 7200 leaves 1800 seconds.
test.each([
  ['two of five after two and a half intervals', [2, 9000, 5, 3600], 4, 1800],
  ['nothing at the interval itself', [2, 3600, 5, 3600], 2, 3600],
  ['one a second later', [2, 3601, 5, 3600], 3, 1],
  ['full, so that the next interval begins now', [4, 10_900, 5, 3600], 5, 0],
  ['more than the most is kept for an interval', [7, 100, 5, 3600], 7, 100],
  ['a count that wears off', [-10, 1020, 0, 240, 240], -6, 60],
] as const)('regain: %s', (_case, [count, ago, most, seconds, patience], result, since) => {
  const regained = regain(count, clock.now - ago * 1000, most, seconds, patience);
  expect([regained.count, (clock.now - +regained.last) / 1000]).toEqual([result, since]);
  expect(+regained.next - +regained.last).toBe(seconds * 1000);
});

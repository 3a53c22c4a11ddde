/*
 * Checks that date texts are read into the right moment and that dates are written into the right
 * text. Most expected values are built from local fields, so they hold in whatever zone the tests
 * run; texts with a zone of their own are compared with UTC.
 */
import { beforeAll, expect, test } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { toFormat, toUTCFormat, toYMD, getWeekNumber } from './formatDate';
import { parse } from './readDate';

// Formats without a year or month fall back on this clock, hence July 2021 in the rows below.
beforeAll(() => {
  clock.now = new Date(2021, 6, 20, 10).getTime();
});

// The weekday is passed over without a check: 5 July 2021 is a Monday, yet "Sunday 05" is read.
// NNN takes only "mar" of "march", and the "ch" left over makes the text unreadable.
test.each([
  ['2020-02-29', 'yyyy-MM-dd', [2020, 1, 29]],
  ['2019-02-29', 'yyyy-MM-dd', undefined],
  ['2019-04-31', 'yyyy-MM-dd', undefined],
  ['70', 'yy', [2070, 6, 1]],
  ['71', 'yy', [1971, 6, 1]],
  ['19', 'yyyy', undefined],
  ['2019x', 'yyyy', undefined],
  ['12:30 am', 'hh:mm a', [2021, 6, 1, 0, 30]],
  ['12:30 PM', 'hh:mm a', [2021, 6, 1, 12, 30]],
  ['24:05', 'kk:mm', [2021, 6, 1, 23, 5]],
  ['Sunday 05', 'EE dd', [2021, 6, 5]],
  ['5 march 19', 'd MMM y', [2019, 2, 5]],
  ['5/march', 'd/NNN', undefined],
] as const)('"%s" read by "%s"', (text, format, fields) => {
  // Rows without fields get NaN as the year and so expect NaN, which toBe treats as equal to
  // itself.
  const [year = NaN, month = 0, ...rest] = fields ?? [];
  expect(parse(text, format)).toBe(new Date(year, month, ...rest).getTime());
});

// A zone behind UTC is added: 14:07 at -0230 is 16:37 UTC.
test.each([
  ['2019-03-05T14:07:09.045+08:00', Date.UTC(2019, 2, 5, 6, 7, 9, 45)],
  ['2019-03-05T14:07:09Z', Date.UTC(2019, 2, 5, 14, 7, 9)],
  ['2019-03-05 14:07:09-0230 and more', Date.UTC(2019, 2, 5, 16, 37, 9)],
  ['soon', NaN],
])('"%s" read without a format', (text, time) => {
  expect(parse(text)).toBe(time);
});

// String(date) ends at the seconds, so the date has no milliseconds that could be lost.
test('the text of a date can be read back', () => {
  const date = new Date(2019, 2, 5, 14, 7, 9);
  expect(parse(String(date))).toBe(date.getTime());
});

test.each([
  [[14, 7], 'YYYY-MM-DD HH24:MI:SS', '2019-03-05 14:07:09'],
  [[14, 7], 'DDD, D MMM YY H:MI P', 'Tue, 5 Mar 19 2:07 pm'],
  [[14, 7], 'DDDD MMMM M LL', 'Tuesday March 3 045'],
  [[0, 15], 'HH PP', '12 AM'],
])('at %s "%s" gives %s', ([hour, minute], format, text) => {
  expect(toFormat(new Date(2019, 2, 5, hour, minute, 9, 45), format)).toBe(text);
  expect(toUTCFormat(new Date(Date.UTC(2019, 2, 5, hour, minute, 9, 45)), format)).toBe(text);
});

test('days and weeks of the year', () => {
  const date = new Date(2019, 2, 5);
  expect([toYMD(date), toYMD(date, '/'), toYMD(date, '')]).toEqual(['2019-03-05', '2019/03/05', '20190305']);
  // 2022 begins on a Saturday, so its second week on the next day.
  expect([1, 2, 9].map((day) => getWeekNumber(new Date(2022, 0, day, 12)))).toEqual([1, 2, 3]);
});

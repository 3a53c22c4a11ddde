/*
 * Checks how durations, ages and time stamps turn into text. A small table of made-up words
 * replaces the language texts once, before all tests, so the expected strings depend only on the
 * code. The later tests also move the shared clock and the server's standard time.
 */
import { beforeAll, expect, test } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { setStandard } from '../../core/base/serverClock';
import { setLangTexts } from '../../defs/util/lang';
import { DAY, HOUR, MINUTE } from './serverDays';
import { getBetweenTimeString, getDateSection, getTimeStr, getTimeStr2, timeFormat } from './timeTexts';

beforeAll(() => {
  setLangTexts({
    3256: '%s/%s %s:%s - %s/%s %s:%s',
    4006: 'Y',
    4007: 'M',
    4008: 'D',
    4009: 'd',
    4010: 'h',
    4011: 'm',
    4012: 's',
    4013: 'today',
    4014: 'now',
    4015: ' min ago',
    4016: ' h ago',
    4017: ' days ago',
    4018: ' weeks ago',
    4019: ' months ago',
    4020: ' years ago',
  });
});

// Rounding goes to the nearest second, so 499 ms is still 0 and 500 ms is 1. Without words the
// hours run on past 24.
test.each([
  [0, '00:00', '00m00s', '00m'],
  [499, '00:00', '00m00s', '00m'],
  [500, '00:01', '00m01s', '00m'],
  [125_000, '02:05', '02m05s', '02m'],
  [3_599_000, '59:59', '59m59s', '59m'],
  [3_725_000, '01:02:05', '01h02m05s', '01h'],
  [86_400_000, '24:00:00', '01d00h', '01d'],
  [90_061_000, '25:01:01', '01d01h', '01d'],
])('%i ms are %s', (ms, plain, words, short) => {
  expect([getTimeStr(ms), getTimeStr(ms, true), getTimeStr2(ms)]).toEqual([plain, words, short]);
});

// 29 days are floor(29 / 7) = 4 weeks, as no whole month has passed yet.
test.each([
  [59_000, 'now'],
  [5 * MINUTE, '5 min ago'],
  [2 * HOUR, '2 h ago'],
  [3 * DAY, '3 days ago'],
  [20 * DAY, '2 weeks ago'],
  [29 * DAY, '4 weeks ago'],
  [30 * DAY, '1 months ago'],
  [350 * DAY, '11 months ago'],
  [400 * DAY, '1 years ago'],
])('an age of %i ms is %s', (ms, text) => {
  const start = Date.UTC(2020, 0, 5);
  expect([getBetweenTimeString(start, start + ms), getBetweenTimeString(start + ms, start)]).toEqual([
    text,
    text,
  ]);
});

// At 14:30 an event at 0:10 is 14.33 hours old, more than the hour 14, and so gets a date instead
// of "today". One minute still reads as now.
test.each([
  [[14, 30], [2021, 4, 6, 13, 10], 'today 13:10m'],
  [[14, 30], [2021, 4, 6, 0, 10], '5M6D 0:10'],
  [[14, 30], [2021, 4, 6, 14, 25], '5 min ago'],
  [[14, 30], [2021, 4, 6, 14, 29], 'now'],
  [[14, 10], [2021, 4, 6, 13, 58], '12 min ago'],
  [[14, 10], [2020, 11, 31, 13, 5], '2020Y12M31D 13:5'],
] as const)('at %s an event of %s', ([hour, minute], [year, month, ...rest], text) => {
  clock.now = new Date(2021, 4, 6, hour, minute).getTime();
  setStandard();
  expect(timeFormat(new Date(year, month, ...rest))).toBe(text);
});

test('the span of an activity and the time of an event are told on the wall clock of the server', () => {
  clock.now = new Date(2021, 4, 6).getTime();
  const start = new Date(2021, 4, 6, 9);
  const end = new Date(2021, 4, 7, 10, 5);
  setStandard(clock.now, new Date(clock.now).getTimezoneOffset() - 60);
  expect(getDateSection(start, end)).toBe('5/6 10:00 - 5/7 11:5');
  // The same instants given as numbers are not shifted by the hour that the Date arguments get.
  expect(getDateSection(start.getTime(), end.getTime())).toBe('5/6 9:00 - 5/7 10:5');
  expect(timeFormat(new Date(2021, 3, 1, 9, 20))).toBe('4M1D 10:20');
  setStandard();
});

/*
 * Writes dates as text by replacing tokens in a template. toFormat and toUTCFormat first take a
 * date apart, in the device's zone or in UTC, and fill then works on those plain fields, so the
 * tokens need not know the zone. The shorter helpers for days and month names go through toFormat,
 * while the week number is worked out from local midnights.
 */
import { abbreviate, MONTHS, WEEKDAYS } from './calendar';
import { DAY } from './serverDays';

interface Fields {
  year: number;
  /** From 0. */
  month: number;
  day: number;
  weekday: number;
  hour: number;
  minute: number;
  second: number;
  ms: number;
}

const two = (value: number): string => String(value).padStart(2, '0');
/**
 * Hours 0 and 12 both leave 0 and become 12; 14 becomes 2.
 */
const clockHour = ({ hour }: Fields): number => hour % 12 || 12;
const half = ({ hour }: Fields): string => (hour < 12 ? 'am' : 'pm');

/**
 * The order matters, because the pattern below tries the keys from first to last: a longer token
 * must stand before its own beginning, as YYYY before YY, MI before M and HH24 before HH.
 * Otherwise "MI" would give the month and an "I".
 */
const TOKENS: Record<string, (date: Fields) => string | number> = {
  YYYY: ({ year }) => year,
  YY: ({ year }) => two(year % 100),
  MMMM: ({ month }) => MONTHS[month],
  MMM: ({ month }) => abbreviate(MONTHS[month]),
  MM: ({ month }) => two(month + 1),
  MI: ({ minute }) => two(minute),
  M: ({ month }) => month + 1,
  DDDD: ({ weekday }) => WEEKDAYS[weekday],
  DDD: ({ weekday }) => abbreviate(WEEKDAYS[weekday]),
  DD: ({ day }) => two(day),
  D: ({ day }) => day,
  HH24: ({ hour }) => two(hour),
  HH: (date) => two(clockHour(date)),
  H: clockHour,
  SS: ({ second }) => two(second),
  PP: (date) => half(date).toUpperCase(),
  P: half,
  LL: ({ ms }) => String(ms).padStart(3, '0'),
};
const TOKEN = new RegExp(Object.keys(TOKENS).join('|'), 'g');

/**
 * An invalid date has NaN as its year and gives an empty text. The template is gone through once,
 * so the M of an inserted "March" is not replaced again, but capital letters of the template's own
 * words are replaced if they form a token.
 */
const fill = (format: string, date: Fields): string =>
  Number.isNaN(date.year) ? '' : format.replace(TOKEN, (token) => String(TOKENS[token](date)));

/** Puts the date into a template such as "YYYY-MM-DD HH24:MI:SS", in the device's zone. */
export const toFormat = (date: Date, format: string): string =>
  fill(format, {
    year: date.getFullYear(),
    month: date.getMonth(),
    day: date.getDate(),
    weekday: date.getDay(),
    hour: date.getHours(),
    minute: date.getMinutes(),
    second: date.getSeconds(),
    ms: date.getMilliseconds(),
  });

export const toUTCFormat = (date: Date, format: string): string =>
  fill(format, {
    year: date.getUTCFullYear(),
    month: date.getUTCMonth(),
    day: date.getUTCDate(),
    weekday: date.getUTCDay(),
    hour: date.getUTCHours(),
    minute: date.getUTCMinutes(),
    second: date.getUTCSeconds(),
    ms: date.getUTCMilliseconds(),
  });

/** The day as a text, such as 2019-03-05. */
export const toYMD = (date: Date, separator = '-'): string =>
  toFormat(date, ['YYYY', 'MM', 'DD'].join(separator));

export const getMonthAbbr = (date: Date): string => toFormat(date, 'MMM');
export const getMonthName = (date: Date): string => toFormat(date, 'MMMM');
/** The month before the date's. */
export const getLastMonthName = (date: Date): string => MONTHS[(date.getMonth() + 11) % 12];

/** The week of the year. Weeks begin on Sundays, and the first one holds 1 January. */
export function getWeekNumber(date: Date): number {
  const newYear = new Date(date.getFullYear(), 0, 1);
  // Without its time of day the date is a number of calendar days from 1 January.
  const midnight = new Date(date.getFullYear(), date.getMonth(), date.getDate());
  // Rounded, because a day is an hour short when daylight saving begins.
  const days = Math.round((midnight.getTime() - newYear.getTime()) / DAY);
  // The weekday of 1 January fills up the first week. For 9 January 2022 that is 8 days + 6 = 14,
  // two full weeks, so the result is 3.
  return Math.floor((days + newYear.getDay()) / 7) + 1;
}
export const getFullWeekNumber = (date: Date): string => two(getWeekNumber(date));

/**
 * Sunday is 0 and Saturday 6, the only weekdays that 6 divides.
 */
export const isWeekend = (date: Date): boolean => date.getDay() % 6 === 0;

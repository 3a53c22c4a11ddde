import { DAY, MINUTE } from '../../src/rules/time/serverDays';

/** Minutes by which the clocks of the players' home are behind UTC. */
export const ZONE = -480;

const toLocal = (time: number): number => time - ZONE * MINUTE;

/** The first moment of the server day to which a time belongs. */
export const startOfDay = (time: number): number => time - (toLocal(time) % DAY);

export const isSameDay = (one: number, other: number): boolean => startOfDay(one) === startOfDay(other);

/** Whether a wait still lasts. One that began in the future, by a clock that was ahead, is over. */
export const isWaiting = (since: number, ms: number, now: number): boolean =>
  since <= now && now < since + ms;

export const daysLater = (time: number, days: number): number => time + days * DAY;

/** The day of the week, 0 for Monday. */
export const weekday = (time: number): number => (Math.floor(toLocal(time) / DAY) + 3) % 7;

export const isSunday = (time: number): boolean => weekday(time) === 6;

/** An hour of the day to which a time belongs. */
export const hourOf = (time: number, hour: number): number => startOfDay(time) + hour * 60 * MINUTE;

/** The first moment of the Monday of a week. */
export const startOfWeek = (time: number): number => daysLater(startOfDay(time), -weekday(time));

export const isSameWeek = (one: number, other: number): boolean => startOfWeek(one) === startOfWeek(other);

/** A time as the clocks of the server's zone show it: "2027-01-03T20:05". */
export const timeText = (time: number): string => new Date(toLocal(time)).toISOString().slice(0, 16);

/** The time of a text like "2027-01-03T20:05" in the server's zone, seconds allowed; NaN for any other text. */
export function serverTime(text: string): number {
  if (!/^2\d{3}-\d\d-\d\dT\d\d:\d\d(:\d\d)?$/.test(text)) return NaN;
  const time = Date.parse(`${text}Z`) + ZONE * MINUTE;
  // The parser would take 30 February for a day in March.
  return Number.isNaN(time) || !text.startsWith(timeText(time)) ? NaN : time;
}

/** The date in the server's zone; months and days count from 1. */
export function dateOf(time: number): { year: number; month: number; day: number } {
  const date = new Date(toLocal(time));
  return { year: date.getUTCFullYear(), month: date.getUTCMonth() + 1, day: date.getUTCDate() };
}

import { newDate, type Time } from '../../core/base/serverClock';

export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;
const WEEK = 7 * DAY;

const REFRESH_HOUR = 5;

type MaybeTime = Time | null | undefined;

interface Grid {
  today: number;
  /** Start of the server's first day; days are counted from it. */
  opening: number;
  /** Start of a Monday; weeks are counted from it. */
  monday: number;
}

let grid: Grid | undefined;

/** Tells when the server's days and weeks begin. */
export function setServerDate(today: Time, opening: Time, monday: Time): void {
  const told = {
    today: new Date(today).getTime(),
    opening: new Date(opening).getTime(),
    monday: new Date(monday).getTime(),
  };
  if (Object.values(told).every(Number.isFinite)) grid = told;
}

/** Falls back to the device's days until `setServerDate` was called. */
function days(): Grid {
  if (grid) return grid;
  const midnight = newDate();
  midnight.setHours(0, 0, 0, 0);
  const today = midnight.getTime();
  return { today, opening: today, monday: today - ((midnight.getDay() + 6) % 7) * DAY };
}

const count = (time: MaybeTime, start: number, unit: number): number =>
  Math.floor((newDate(time).getTime() - start) / unit);

/** The start of the day that was today when the server told it. */
export const getTodayZeroTime = (): Date => new Date(days().today);

/** The start of the server's day that holds the time. */
export function getDateZeroTime(time?: MaybeTime): Date {
  const { opening } = days();
  return new Date(opening + count(time, opening, DAY) * DAY);
}

/** Whether both times lie on the same day of the server. A missing time is now. */
export function equalsDay(one?: MaybeTime, other?: MaybeTime): boolean {
  const { opening } = days();
  return count(one, opening, DAY) === count(other, opening, DAY);
}

/** The server's weekday, 0 Sunday to 6 Saturday. */
export function getWeekDay(time?: MaybeTime): number {
  const sinceMonday = count(time, days().monday, DAY);
  return (((sinceMonday + 1) % 7) + 7) % 7;
}

/** Whether both times lie in the same week of the server, from Monday to Sunday. */
export function isInSameWeek(one?: MaybeTime, other?: MaybeTime): boolean {
  const { monday } = days();
  return count(one, monday, WEEK) === count(other, monday, WEEK);
}

export const isSameWeek = isInSameWeek;

const moved = (time: MaybeTime, ms: number): Date => new Date(newDate(time).getTime() + ms);

export const addSeconds = (time: MaybeTime, seconds: number): Date => moved(time, seconds * SECOND);
export const addMinutes = (time: MaybeTime, minutes: number): Date => moved(time, minutes * MINUTE);
export const addHours = (time: MaybeTime, hours: number): Date => moved(time, hours * HOUR);
export const addDays = (time: MaybeTime, more: number): Date => moved(time, more * DAY);

/** The last daily refresh: today's at that hour, or yesterday's while today's is still to come. */
export function getCurLastRefreshTime(hour = REFRESH_HOUR): Date {
  const refresh = addHours(getDateZeroTime(), hour);
  return refresh > newDate() ? addDays(refresh, -1) : refresh;
}

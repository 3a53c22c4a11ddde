import { clock } from '../../platform/clock/Clock';
import { DAY, HOUR, MINUTE, SECOND } from './serverDays';

/** Months of the age of something are 30 days long. */
const MONTH_DAYS = 30;

export const getMillisecondsBetween = (from: Date, to: Date): number => to.getTime() - from.getTime();

/** Whole units, towards zero. */
const wholeUnits =
  (unit: number) =>
  (from: Date, to: Date): number =>
    Math.trunc(getMillisecondsBetween(from, to) / unit) + 0;

export const getSecondsBetween = wholeUnits(SECOND);
export const getMinutesBetween = wholeUnits(MINUTE);
export const getHoursBetween = wholeUnits(HOUR);
export const getDaysBetween = wholeUnits(DAY);

/** Months between two dates, in either order; the part of the last one is counted in 31st parts. */
export function getMonthsBetween(one: Date, other: Date): number {
  const days = Math.abs(getMillisecondsBetween(one, other)) / DAY;
  const months = Math.ceil(days / MONTH_DAYS);
  return months - (months * MONTH_DAYS - days) / 31;
}

export const compare = (one: Date, other: Date): number => Math.sign(getMillisecondsBetween(other, one));
export const equals = (one: Date, other: Date): boolean => one.getTime() === other.getTime();

/** Whether the date lies in a span; both ends belong to it. */
export const between = (date: Date, start: Date, end: Date): boolean => start <= date && date <= end;

/** Without a second date, compares with the device's clock. */
export const isAfter = (date: Date, other = new Date(clock.now)): boolean => date > other;
export const isBefore = (date: Date, other = new Date(clock.now)): boolean => date < other;

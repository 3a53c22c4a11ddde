import { clock } from '../../platform/clock/Clock';

/** A point in time: a date, milliseconds since 1970, or a text that dates are read from. */
export type Time = Date | number | string;

const MINUTE = 60_000;

/** Server time minus device time. */
let ahead = 0;

/** Minutes, counted as UTC minus local time. Not known: taken to be the device's. */
let serverZone: number | undefined;

/** Takes a new reading of the server's time; its zone stays. */
export function syncServerTime(serverTime: Time): void {
  const time = new Date(serverTime).getTime();
  // Ignores an unreadable time, which would otherwise turn every countdown into NaN.
  if (Number.isFinite(time)) ahead = time - clock.now;
}

/**
 * Sets the clock by which the game counts. Zones are minutes, counted as UTC minus local time; without one the
 * server's is taken to be the device's.
 */
export function setStandard(serverTime: Time = clock.now, zone?: number): void {
  syncServerTime(serverTime);
  serverZone = zone || undefined;
}

/** The given time, or now on the server's clock. */
export function newDate(time?: Time | null): Date {
  return new Date(time || clock.now + ahead);
}

/**
 * A date whose fields show the server's wall clock: now, or the given date or date text. A number is taken to
 * be moved already.
 */
export function getServerTime(time?: Time | null): Date {
  const date = newDate(time);
  if (serverZone === undefined || (time && typeof time === 'number')) return date;
  const zone = serverZone;
  const moveWith = (offset: number): Date => new Date(date.getTime() + (offset - zone) * MINUTE);
  // The device's summer time may begin or end on the way, and the fields are read where the date arrives.
  return moveWith(moveWith(date.getTimezoneOffset()).getTimezoneOffset());
}

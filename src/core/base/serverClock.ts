import { clock } from '../../platform/clock/Clock';

type Time = Date | number | string;

const MINUTE = 60_000;

/** Server time minus device time. */
let ahead = 0;

/** How far the server's wall clock is ahead of the device's, because of their time zones. */
let zoneShift = 0;

const deviceZone = (): number => new Date(clock.now).getTimezoneOffset();

/**
 * Sets the clock by which the game counts. Zones are minutes, counted as UTC minus local time; without one the
 * server's is taken to be the device's.
 */
export function setStandard(serverTime?: Time, serverZone?: number): void {
  const time = serverTime === undefined ? clock.now : new Date(serverTime).getTime();
  // A time that cannot be read must not stop all countdowns.
  if (Number.isFinite(time)) ahead = time - clock.now;
  zoneShift = serverZone ? (deviceZone() - serverZone) * MINUTE : 0;
}

/** The given time, or now on the server's clock. */
export function newDate(time?: Time | null): Date {
  return new Date(time || clock.now + ahead);
}

/** Now, as a date whose fields show the server's wall clock. */
export function getServerTime(): Date {
  return new Date(clock.now + ahead + zoneShift);
}

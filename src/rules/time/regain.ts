import { newDate, type Time } from '../../core/base/serverClock';
import { addSeconds } from './serverDays';
import { getSecondsBetween } from './dates';

export interface Regained {
  count: number;
  /** When the last point came back. */
  last: Date;
  /** When the next one will, if there is room. */
  next: Date;
}

/**
 * The present value of a counter that regains one point per interval. `patience` is the time that must pass before
 * the first point: a second more than the interval, so that the client is never ahead of the server. For a counter
 * that decays to 0, pass it negated with the limit 0.
 */
export function regain(
  count: number,
  last: Time,
  most: number,
  seconds: number,
  patience = seconds + 1,
): Regained {
  const now = newDate();
  const interval = seconds || 1;
  const passed = getSecondsBetween(newDate(last), now);
  const points = passed < patience ? 0 : Math.floor(passed / interval);
  const isFull = points > 0 && count + points > most;
  const from = isFull ? now : addSeconds(last, points * interval);
  return { count: isFull ? most : count + points, last: from, next: addSeconds(from, seconds) };
}

import { newDate } from '../../core/base/serverClock';
import { getSecondsBetween } from './dates';

/** Of a wait that began then. One that began in the future, by a clock that was ahead, is over. */
export function secondsLeft(since: Date, seconds: number): number {
  const passed = getSecondsBetween(since, newDate());
  return passed < 0 ? 0 : Math.max(0, seconds - passed);
}

import type { Pairs } from '../../../src/defs/tables/cells';
import { MINUTE, SECOND } from '../../../src/rules/time/serverDays';
import { daysLater, startOfDay } from '../../services/serverDay';

/** The latest life of a boss that has begun: it lasts until he is slain or `until` has come. */
export interface Life {
  readonly from: number;
  readonly until: number;
  /** When the next one begins, as far as that is known. */
  readonly next: number;
}

/** Tells a boss's life from the time and from when he was last slain, 0 for never. */
export type Lives = (now: number, slainAt: number) => Life;

/** He stays until he is slain, and comes back some time after. */
export const returning =
  (seconds: number): Lives =>
  (now, slainAt) => {
    const back = slainAt ? slainAt + seconds * SECOND : 1;
    return now < back
      ? { from: 1, until: Infinity, next: back }
      : { from: back, until: Infinity, next: Infinity };
  };

/** He comes at the same hours and minutes of each day, and leaves after some seconds. */
export const daily =
  (starts: Pairs, seconds: number): Lives =>
  (now) => {
    const times = [-1, 0, 1].flatMap((day) =>
      starts.map(([hour, minute]) => daysLater(startOfDay(now), day) + (hour * 60 + minute) * MINUTE),
    );
    const from = times.findLast((time) => time <= now)!;
    return { from, until: from + seconds * SECOND, next: times.find((time) => time > now)! };
  };

import type { When } from '../../../content/activities/Plan';
import { daysLater, hourOf, serverTime, startOfDay, startOfWeek } from '../../services/serverDay';

/** From its first moment until the first one after it. */
export interface Round {
  start: number;
  end: number;
}

const CYCLE = 4;
const WEEK = daysLater(0, 7);
/** A Monday on which all cycles begin. */
const FIRST_WEEK = serverTime('2027-01-04T00:00');
const NEVER = serverTime('2099-01-01T00:00');

const lasting = (start: number, days: number): Round => ({ start, end: daysLater(start, days) });

/** How many weeks ago a week of a cycle began. */
function weeksSince(week: number, every: number, now: number): number {
  const weeks = Math.floor((now - FIRST_WEEK) / WEEK) - week;
  return ((weeks % every) + every) % every;
}

/** A turn that has begun for a player lasts its weeks, also when another calendar has come meanwhile. */
export function begunRound(when: When, now: number, begun: number | undefined): Round | undefined {
  if (begun === undefined || typeof when === 'string' || !('week' in when) || when.isDaily) return undefined;
  const round = lasting(begun, 7 * (when.weeks ?? 1));
  return begun <= now && now < round.end ? round : undefined;
}

/** The round that runs at a moment for a player who was made at `createdAt`. */
export function roundOf(when: When, now: number, createdAt: number): Round | undefined {
  if (when === 'always') return { start: startOfDay(createdAt), end: NEVER };
  if (when === 'daily') return lasting(startOfDay(now), 1);
  if (when === 'weekly') return lasting(startOfWeek(now), 7);
  if ('firstDays' in when) {
    const round = lasting(startOfDay(createdAt), when.firstDays);
    return now < round.end ? round : undefined;
  }
  if ('weeklyAfter' in when) {
    if (when.weekOfFour !== undefined && weeksSince(when.weekOfFour, CYCLE, now) > 0) return undefined;
    const start = startOfWeek(now);
    const round = { start, end: hourOf(daysLater(start, 6), when.sundayUntil) };
    return now < daysLater(startOfDay(createdAt), when.weeklyAfter) || now >= round.end ? undefined : round;
  }
  const { week, weeks = 1, every = CYCLE, isDaily, afterDays = 0 } = when;
  if (now < daysLater(startOfDay(createdAt), afterDays)) return undefined;
  const weeksIn = weeksSince(week, every, now);
  if (weeksIn >= weeks) return undefined;
  return isDaily ? lasting(startOfDay(now), 1) : lasting(startOfWeek(now) - weeksIn * WEEK, 7 * weeks);
}

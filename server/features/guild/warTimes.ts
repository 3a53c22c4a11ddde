import { HOURS } from '../../../content/hours';
import { MINUTES_TO_ENTER_WAR } from '../../../src/rules/guild';
import { MINUTE } from '../../../src/rules/time/serverDays';
import { daysLater, hourOf, startOfWeek } from '../../services/serverDay';

const { opens, ...phases } = HOURS.guildWar;

/** On Sundays; its phases in minutes from the opening. */
export const WAR = { day: 6, hour: opens, ...phases, closes: MINUTES_TO_ENTER_WAR };

export interface WarTimes {
  opens: number;
  begins: number;
  /** The fight is over, and the eggs are laid out. */
  ends: number;
  closes: number;
}

/** The war of the week to which a time belongs. */
export function warOfWeek(time: number): WarTimes {
  const opens = hourOf(daysLater(startOfWeek(time), WAR.day), WAR.hour);
  const after = (minutes: number): number => opens + minutes * MINUTE;
  return { opens, begins: after(WAR.begins), ends: after(WAR.ends), closes: after(WAR.closes) };
}

export function lastEndedWar(now: number): WarTimes {
  const war = warOfWeek(now);
  return war.ends <= now ? war : warOfWeek(daysLater(now, -7));
}

/** The first war that has not ended yet. */
export const comingWar = (now: number): WarTimes => warOfWeek(daysLater(lastEndedWar(now).opens, 7));

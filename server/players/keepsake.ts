import type { PlainRecord } from '../../src/core/base/values';
import { completeAll } from '../saves/complete';
import { isSameDay, isSameWeek } from '../services/serverDay';
import type { Player } from './Player';

/** How each keepsake begins. */
export const beginnings = new Map<string, () => unknown>();

/** What a feature saves for each player beside the common records; made when it is first asked for. */
export function keepsake<T>(name: string, make: () => T): (player: Player) => T {
  beginnings.set(name, make);
  return ({ state }) => (state.more[name] ??= make()) as T;
}

const renewed =
  (isSamePeriod: (one: number, other: number) => boolean) =>
  <T extends Record<string, unknown>>(name: string, make: () => T) => {
    beginnings.set(name, () => ({ ...make(), at: 0 }));
    return ({ state: { more } }: Player, now: number): T => {
      const kept = more[name] as { at: number } | undefined;
      if (!kept || !isSamePeriod(kept.at, now)) more[name] = { ...make(), at: now };
      return more[name] as T;
    };
  };

/** Gives saved keepsakes what earlier versions lacked. False when the rules cannot work with one of them. */
export const completeKeepsakes = (more: PlainRecord): boolean =>
  Object.entries(more).every(([name, kept]) => {
    const make = beginnings.get(name);
    return !make || completeAll(kept, make());
  });

/** Keepsakes that are made anew on each server day, or in each week. They use the field `at` themselves. */
export const dailyKeepsake = renewed(isSameDay);
export const weeklyKeepsake = renewed(isSameWeek);

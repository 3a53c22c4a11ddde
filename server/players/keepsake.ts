import { isSameDay, isSameWeek } from '../services/serverDay';
import type { Player } from './Player';

/** What a feature saves for each player beside the common records; made when it is first asked for. */
export const keepsake =
  <T>(name: string, make: () => T) =>
  ({ state }: Player): T =>
    (state.more[name] ??= make()) as T;

const renewed =
  (isSamePeriod: (one: number, other: number) => boolean) =>
  <T extends Record<string, unknown>>(name: string, make: () => T) =>
  ({ state: { more } }: Player, now: number): T => {
    const kept = more[name] as { at: number } | undefined;
    if (!kept || !isSamePeriod(kept.at, now)) more[name] = { ...make(), at: now };
    return more[name] as T;
  };

/** Keepsakes that are made anew on each server day, or in each week. They use the field `at` themselves. */
export const dailyKeepsake = renewed(isSameDay);
export const weeklyKeepsake = renewed(isSameWeek);

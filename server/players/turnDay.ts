import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { Call } from '../features/Feature';
import { isSameDay, isSameWeek } from '../services/serverDay';
import type { Player } from './Player';

const { lastUpdateTime, loginDays } = dsConsts.UserEntity;

export const isNewDay = ({ user }: Player, now: number): boolean => !isSameDay(user[lastUpdateTime], now);

/** Begins the player's day, and his week before it, unless they have begun. */
export function turnDay(call: Call): void {
  const { player, now } = call;
  const last = player.user[lastUpdateTime];
  player.user[lastUpdateTime] = now;
  if (isSameDay(last, now)) return;
  player.user[loginDays]++;
  const { features } = player.rules;
  if (!isSameWeek(last, now)) for (const feature of features) feature.newWeek?.(call);
  for (const feature of features) feature.newDay?.(call);
}

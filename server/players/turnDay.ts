import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { Call } from '../features/Feature';
import { isSameDay, isSameWeek } from '../services/serverDay';
import { bringBack } from './bringBack';
import { bringTalliesBack } from './countDeeds';
import type { Player } from './Player';

const { lastUpdateTime, loginDays, createTime, strengthReTime, countsRefreshTime } = dsConsts.UserEntity;
const { refreshTime, resetTime } = dsConsts.CopyProgressEntity;

/** Whether `turnDay` has something to do. */
export const isNewDay = ({ user }: Player, now: number): boolean => !isSameDay(user[lastUpdateTime], now);

function followClockBack(call: Call): void {
  const { player, now } = call;
  const { user, copies, more } = player.state;
  // Features count from the day on which the player was made.
  bringBack(user, now, createTime, strengthReTime);
  for (const feature of player.rules.features) feature.clockBack?.(call);
  bringBack(user[countsRefreshTime], now);
  for (const progress of copies) bringBack(progress, now, refreshTime, resetTime);
  for (const kept of Object.values(more)) bringBack(kept as object, now, 'at');
  bringTalliesBack(player, now);
}

/** Begins the player's day, and his week before it, unless they have begun. One from the future becomes today. */
export function turnDay(call: Call): void {
  const { player, now } = call;
  const last = player.user[lastUpdateTime];
  player.user[lastUpdateTime] = now;
  if (last > now) return followClockBack(call);
  if (isSameDay(last, now)) return;
  player.user[loginDays]++;
  const { features } = player.rules;
  if (!isSameWeek(last, now)) for (const feature of features) feature.newWeek?.(call);
  for (const feature of features) feature.newDay?.(call);
}

import type { UserRefreshCount } from '../../src/defs/enums/player';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { isSameDay } from '../services/serverDay';
import type { Player } from './Player';

const user = dsConsts.UserEntity;

/** Counts what starts again every day, and tells the how manyth time of today it is. */
export function countToday({ user: player }: Player, what: UserRefreshCount, now: number, more = 1): number {
  const counts = player[user.counts];
  const times = player[user.countsRefreshTime];
  const before = isSameDay(times[what] ?? 0, now) ? (counts[what] ?? 0) : 0;
  counts[what] = before + more;
  times[what] = now;
  return counts[what];
}

import { otherBuffIdKey as buff } from '../../src/defs/enums/player';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { Player } from './Player';

export const hasMonthCard = ({ user }: Player, now: number): boolean =>
  (user[dsConsts.UserEntity.buff][buff.month]?.[1] ?? 0) > now;

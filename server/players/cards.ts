/*
 * Reads the end of a player's month card from his buffs and turns it into bonus rates, which are
 * all 0 without a running card.
 */
import { otherBuffIdKey as buff } from '../../src/defs/enums/player';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { MONTH_CARD } from '../../src/rules/player';
import type { Player } from './Player';

/**
 * A missing card counts as ended at 0.
 */
export const hasMonthCard = ({ user }: Player, now: number): boolean =>
  (user[dsConsts.UserEntity.buff][buff.month]?.[1] ?? 0) > now;

export const monthCardRates = (player: Player, now: number): typeof MONTH_CARD =>
  hasMonthCard(player, now) ? MONTH_CARD : { exp: 0, gold: 0, prestige: 0 };

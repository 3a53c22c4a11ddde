/*
 * Asks for the rank list, adds to each row its award and whether that player can be fought, and
 * then tells the player's own rank. If the player is in the list, the rank is taken from there;
 * otherwise a second request fetches it, and its answer ends in the same `tellMyRank`.
 */
import type { Time } from '../../core/base/serverClock';
import { type Feature, type Later, told } from '../../core/model/Feature';
import { userExDataKey as extra } from '../../defs/enums/player';
import { cmdID } from '../../defs/models/pkOutEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { findItems } from '../../defs/tables/access';
import {
  c_pvpRankReward_diamond,
  c_pvpRankReward_gold,
  c_pvpRankReward_range,
  c_pvpRankReward_starStone,
  cfg_c_pvpRankReward,
} from '../../defs/tables/columns';
import { equalsDay } from '../../rules/time/serverDays';
import { player } from '../player';
import type { RankedPlayer } from '../rank/rankRows';
import type { PkOutEntity } from './PkOutEntity';

/**
 * The order matters: `enemies` takes the star stones by index 0.
 */
type Award = readonly [starStone: number, gold: number, diamond: number];

export interface PkRankRow {
  rankData: RankedPlayer;
  reward: Award;
  isSelf: boolean;
  /** Not beaten today. */
  canFight: boolean;
}

/** Ranks beyond the last band get what that gets. */
export function getRankAward(rank: number): Award {
  const bands = findItems(cfg_c_pvpRankReward, () => true);
  // Relies on the rows being sorted by rising range, as the first match wins. With ranges 1, 3 and
  // 10, rank 2 gets the second row and rank 50 the last.
  const band = bands.find((row) => row[c_pvpRankReward_range]! >= rank) ?? bands.at(-1);
  return [
    band?.[c_pvpRankReward_starStone] ?? 0,
    band?.[c_pvpRankReward_gold] ?? 0,
    band?.[c_pvpRankReward_diamond] ?? 0,
  ];
}

function beatenToday(): readonly number[] {
  // Stored as a pair of a day and the ids beaten on it; ids from another day are ignored.
  const [day, ids = []] = (player().getExData()[extra.todayRankWin] ?? []) as [Time?, number[]?];
  return !day || equalsDay(day) ? ids : [];
}

const tellMyRank = (pk: PkOutEntity, rank = 0): void =>
  pk.tell('cp_myRank', { rank, killValue: pk.killValue, reward: getRankAward(rank) });

/** The players with the most trophies. */
export const ranking = {
  values: {
    cp_rankList: (pk: PkOutEntity): Later<PkRankRow[]> => pk.ask(cmdID.getRankList, 'a_pkOut_getRankList'),
    cp_myRank: told<{ rank: number; killValue: number; reward: Award }>(),
  },
  answers: {
    [cmdID.getRankList]: (pk: PkOutEntity, rows: readonly RankedPlayer[] = []): void => {
      // Read once for the whole list and not again per row.
      const beaten = beatenToday();
      // `place` counts from 0 and ranks from 1, hence the `place + 1` here and below.
      const list = rows.map((rankData, place): PkRankRow => {
        const id = rankData[dsConsts.Rank.userId];
        return {
          rankData,
          reward: getRankAward(place + 1),
          isSelf: id === player().get(dsConsts.UserEntity.id),
          canFight: !beaten.includes(id),
        };
      });
      pk.tell('cp_rankList', list);
      const place = list.findIndex(({ isSelf }) => isSelf);
      if (place < 0) pk.ask(cmdID.getMyRank, 'a_pkOut_getMyRank');
      else tellMyRank(pk, place + 1);
    },
    [cmdID.getMyRank]: tellMyRank,
  },
} satisfies Feature<'pkOutEntity'>;

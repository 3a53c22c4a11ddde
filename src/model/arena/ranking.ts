/*
 * Gives the list of the best fighters and the rewards that belong to the places. The list comes
 * from the server, and its answer is joined with the player's own rank and the reward tables
 * before it is told as `cp_rankList`. The brackets of `cp_reward` come from the tables alone and
 * need no request.
 */
import type { Feature, Later } from '../../core/model/Feature';
import { cmdID } from '../../defs/models/arenaEntity';
import { findItems, getItemById } from '../../defs/tables/access';
import {
  c_arenaRankReward_rangeEnd,
  c_arenaRankReward_rangeStart,
  c_arenaRankReward_rewardId,
  c_reward_gold,
  c_reward_prestige,
  cfg_c_arenaRankReward,
  cfg_c_reward,
} from '../../defs/tables/columns';
import type { RewardItem } from '../../rules/item/rewards';
import { type RankedPlayer, rewardList } from '../rank/rankRows';
import type { ArenaEntity } from './ArenaEntity';

export interface ArenaRanking {
  rankList: readonly RankedPlayer[];
  /** By place, from 1. */
  rewardMap: Record<number, RewardItem[]>;
  myRank: number;
  myReward: RewardItem[];
}

/**
 * A span of places with the same reward; both `start` and `end` belong to it.
 */
export interface Bracket {
  start: number;
  end: number;
  gold: number;
  prestige: number;
}

/**
 * Takes every row, and reads the table at each call instead of when the module loads.
 */
const bands = () => findItems(cfg_c_arenaRankReward, () => true);

/** What a place on the ladder brings each day. */
function getRankReward(rank: number): RewardItem[] {
  // Both ends count: a band from 11 to 20 covers 11 and 20 but not 21. A missing start is taken as
  // 0.
  const band = bands().find(
    (row) => (row[c_arenaRankReward_rangeStart] ?? 0) <= rank && rank <= row[c_arenaRankReward_rangeEnd]!,
  );
  return rewardList(band?.[c_arenaRankReward_rewardId]);
}

const askRanks = (arena: ArenaEntity): void => arena.ask(cmdID.getRankList, 'a_arena_getRankList');

/** The best of the arena, as everybody may see them, and what the places bring. */
export const ranking = {
  values: {
    cp_rankList: (arena: ArenaEntity): Later<ArenaRanking> => askRanks(arena),
    cp_reward: (_arena: ArenaEntity): Bracket[] =>
      bands().map((band) => {
        // A band without a reward, or with one that is not in the table, shows 0 gold and 0
        // prestige.
        const reward = getItemById(cfg_c_reward, band[c_arenaRankReward_rewardId] ?? 0);
        return {
          start: band[c_arenaRankReward_rangeStart] ?? 0,
          end: band[c_arenaRankReward_rangeEnd]!,
          gold: reward?.[c_reward_gold] ?? 0,
          prestige: reward?.[c_reward_prestige] ?? 0,
        };
      }),
  },
  commands: { [cmdID.getRankList]: askRanks },
  answers: {
    [cmdID.getRankList]: (
      arena: ArenaEntity,
      rankList: readonly RankedPlayer[] = [],
    ): readonly RankedPlayer[] => {
      const myRank = arena.getRank();
      // Without a rank the page is told nothing, but whoever sent the command still gets the list.
      if (myRank) {
        // The array counts from 0 and the places from 1, so three rows give the keys 1, 2 and 3.
        // The player's own reward is worked out apart, as his place may lie beyond the list.
        const rewardMap = Object.fromEntries(
          rankList.map((_row, place) => [place + 1, getRankReward(place + 1)]),
        );
        arena.tell('cp_rankList', { rankList, rewardMap, myRank, myReward: getRankReward(myRank) });
      }
      return rankList;
    },
  },
} satisfies Feature<'arenaEntity'>;

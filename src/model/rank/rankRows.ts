import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById } from '../../defs/tables/access';
import { cfg_c_reward } from '../../defs/tables/columns';
import { createRewardItems, getRewardItems, type RewardItem } from '../../rules/item/rewards';

const rank = dsConsts.Rank;

/** A player in the lists of the arena, of field PK and of the maze. */
export interface RankedPlayer {
  [rank.rank]: number;
  [rank.name]: string;
  [rank.iconId]: number;
  [rank.lvl]: number;
  [rank.combat]: number;
  [rank.killValue]?: number;
  [rank.userId]: number;
  [rank.guildName]?: string;
  [rank.medalTitle]?: number;
  [rank.magicLvl]?: number;
  [rank.score]?: number;
}

/** What a row of the reward table gives. */
export const rewardList = (rewardId = 0): RewardItem[] =>
  createRewardItems(getRewardItems(getItemById(cfg_c_reward, rewardId)));

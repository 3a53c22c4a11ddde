import type { Feature } from '../../../core/model/Feature';
import { CommonState } from '../../../defs/consts/states';
import { spItemIdKey } from '../../../defs/enums/items';
import { getItemById, namedCell } from '../../../defs/tables/access';
import {
  c_bossCSWorld_lastShotAward,
  c_bossCSWorld_rechargeId,
  c_shop_itemId,
  cfg_c_shop,
  cfg_t_item,
  cfg_t_itemLogic,
  t_itemLogic_create,
} from '../../../defs/tables/columns';
import { createRewardItems, type RewardItem } from '../../../rules/item/rewards';
import { worldBossRow } from './fight';
import type { WorldBossEntity } from './WorldBossEntity';

/** A place, a tier of guilds or a step of damage, counted from 0, with what it brings. */
export interface RewardRow {
  rank: number;
  reward: RewardItem[];
  /** As in `CommonState`: of guilds, of places, or of the day's damage. */
  type: number;
}

/** The last place of each tier of guilds. */
export const GUILD_TIERS = [20, 50, 150] as const;
const GUILD_AWARDS = ['guildAward1st', 'guildAward2nd', 'guildAward3rd'] as const;
const PLACES = 10;
/** The boxes that the first three may buy. */
const BOXES = [1422, 1421, 1840];

/** The tier of a place from 1; -1 beyond the last. */
export const guildTierOf = (place: number): number => GUILD_TIERS.findIndex((last) => place <= last);

const award = (column: 'rankAward1' | (typeof GUILD_AWARDS)[number]): RewardItem[] =>
  createRewardItems(namedCell('c_bossCSWorld', worldBossRow(), column));

export const guildAwards = (): RewardItem[][] => GUILD_AWARDS.map(award);
export const placeAwards = (): RewardItem[][] =>
  Array.from({ length: PLACES }, (_, i) => award(`rankAward${i + 1}` as 'rankAward1'));

function boxOf(rank: number) {
  const box = BOXES[rank];
  const rechargeId = worldBossRow()[c_bossCSWorld_rechargeId]?.[rank];
  return box === undefined ? undefined : { cfg: getItemById(cfg_t_item, box), rechargeId };
}

export const rankRewards = {
  values: {
    cp_guildReward: (_boss: WorldBossEntity) => ({
      rewardArr: guildAwards().map((reward, rank): RewardRow => ({
        rank,
        reward,
        type: CommonState.boss_reward_guild,
      })),
      luckReward: createRewardItems(worldBossRow()[c_bossCSWorld_lastShotAward]),
    }),

    cp_outputReward: (_boss: WorldBossEntity) =>
      placeAwards().map((reward, rank) => ({
        rank,
        reward,
        type: CommonState.boss_reward_output,
        boxInfo: boxOf(rank),
      })),

    cp_boxInfo: (_boss: WorldBossEntity, { rechargeId }: { rechargeId: number }) => {
      const shopCfg = getItemById(cfg_c_shop, rechargeId);
      const box = getItemById(cfg_t_itemLogic, shopCfg?.[c_shop_itemId] ?? 0);
      return {
        shopCfg,
        reward: createRewardItems(box?.[t_itemLogic_create]),
        diamondCfg: getItemById(cfg_t_item, spItemIdKey.diamond),
      };
    },
  },
} satisfies Feature<'worldBossEntity'>;

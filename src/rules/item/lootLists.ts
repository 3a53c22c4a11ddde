import { BossBattleType } from '../../defs/enums/battle';
import { getItemById, namedCell, type Row } from '../../defs/tables/access';
import type { Counts, Pairs } from '../../defs/tables/cells';
import {
  c_bossOther_littleMonster,
  c_bossOther_RewardOwner,
  c_bossOther_RewardPartake,
  c_bossOther_showItems,
  c_bossOther_type,
  cfg_c_bossCSWorld,
  cfg_c_game,
  cfg_t_copyLoot,
  cfg_t_item,
  cfg_t_itemEquip,
  cfg_t_monster,
  t_copyLoot_showItems,
  t_item_color,
  t_item_isRare,
} from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { getBossCfg } from '../../defs/util/rowReaders';
import { itemName } from '../text/cellText';
import { readGroups, readNumbers } from '../text/parameters';
import { getItemData, ItemData } from './ItemData';

type MaybePairs = Pairs | null | undefined;

/** A boss whose rewards are those of the guild boss, whatever its kind. */
const GUILD_BOSS = 995101;
const RANK_AWARDS = 10;

/** Shows the count and the name on an item's cell. */
export function countedItem(data: ItemData, count: number | string): ItemData {
  data.m_des2 = count;
  if (data.m_itemCfg) data.m_des3 = itemName(data.m_itemCfg);
  return data;
}

/** Cells with count and name; unknown items have none. */
export const countedItems = (pairs: MaybePairs): ItemData[] =>
  (pairs ?? []).flatMap(([id, count]) => {
    const row = getItemById(cfg_t_item, id);
    return row ? [countedItem(new ItemData(row), count)] : [];
  });

/** Like `countedItems`, with the marks of equipment on the cells. */
const markedItems = (pairs: MaybePairs): ItemData[] => {
  const items = countedItems(pairs);
  for (const item of items) item.setEquipCfg(getItemById(cfg_t_itemEquip, item.itemId!));
  return items;
};

/** The loot of a battle: entries of a key and its items, of which there is one. */
export const getLootsItems = (
  loots: readonly (readonly [unknown, Pairs?])[] | null | undefined,
): ItemData[] => markedItems(loots?.[0]?.[1]);

/** What a fight has brought, by ascending item id. */
export const getFightResultItems = (counts: Counts | null | undefined): ItemData[] =>
  markedItems(Object.entries(counts ?? {}).map(([id, count]) => [Number(id), count]));

/** Rare items first, then by colour; a single item shows no count. */
export function getBossFightResultItems(pairs: MaybePairs): ItemData[] {
  const items = (pairs ?? []).flatMap(([id, count]) => {
    const item = getItemData(id);
    if (!item) return [];
    item.setEquipCfg(getItemById(cfg_t_itemEquip, id));
    item.m_rare = item.m_itemCfg![t_item_isRare] ?? 0;
    return [countedItem(item, count === 1 ? '' : count)];
  });
  const colour = (item: ItemData): number => item.m_itemCfg![t_item_color] ?? 0;
  return items.sort((a, b) => Number(!!b.m_rare) - Number(!!a.m_rare) || colour(b) - colour(a));
}

export const getCooperateBossReward = (bossId: number): ItemData[] =>
  getBossFightResultItems(getBossCfg(bossId)?.[c_bossOther_showItems]);

/** What a rank of the guild boss gives, from 0. Its two forms have lists of their own. */
export function getCSGuildBossReward(rank: number, isShape?: unknown): ItemData[] {
  const lists = getItemById(cfg_c_game, id_c_game.CSGuildBossCfg);
  const loot = readNumbers(isShape ? lists?.[2] : lists?.[1])[rank];
  return loot === undefined ? [] : countedItems(getItemById(cfg_t_copyLoot, loot)?.[t_copyLoot_showItems]);
}

export interface BossRewards {
  ownerReward: ItemData[];
  joinReward: ItemData[];
}

export function getBossRewardInfo(bossId: number): BossRewards {
  const boss = getBossCfg(bossId);
  if (boss?.[c_bossOther_type] === BossBattleType.csGuildBoss || bossId === GUILD_BOSS) {
    return { ownerReward: getCSGuildBossReward(0, true), joinReward: getCSGuildBossReward(0) };
  }
  return {
    ownerReward: countedItems(boss?.[c_bossOther_RewardOwner]),
    joinReward: countedItems(boss?.[c_bossOther_RewardPartake]),
  };
}

export interface WorldBossRewards {
  bossInfo: Row<'c_bossCSWorld'> | null;
  /** One list per rank, the first rank first. */
  rankReward: ItemData[][];
  /** One list for each of the three grades of guilds. */
  guildReward: ItemData[][];
}

export function getCSWorldBossInfo(bossId: number): WorldBossRewards {
  const bossInfo = getItemById(cfg_c_bossCSWorld, bossId);
  const items = (pairs: MaybePairs): ItemData[] =>
    (pairs ?? []).map(([id, count]) => {
      const item = new ItemData(getItemById(cfg_t_item, id));
      item.m_des2 = count;
      return item;
    });
  const award = (column: 'rankAward1' | 'guildAward1st'): MaybePairs =>
    bossInfo && namedCell('c_bossCSWorld', bossInfo, column);
  const ranks = Array.from({ length: RANK_AWARDS }, (_, i) => award(`rankAward${i + 1}` as 'rankAward1'));
  const guilds = ['1st', '2nd', '3rd'].map((grade) => award(`guildAward${grade}` as 'guildAward1st'));
  return { bossInfo, rankReward: ranks.filter((pairs) => pairs).map(items), guildReward: guilds.map(items) };
}

export interface CooperateStrategy {
  bossCfg: Row<'c_bossOther'> | null;
  /** The boss, then those at its side. */
  mArr: (Row<'t_monster'> | null)[];
}

export function getCooperateStrategyInfo(bossId: number): CooperateStrategy {
  const bossCfg = getBossCfg(bossId);
  const monsters = [bossId, ...readNumbers(bossCfg?.[c_bossOther_littleMonster])];
  return { bossCfg, mArr: monsters.map((id) => getItemById(cfg_t_monster, id)) };
}

export interface ScoreBox {
  index: number;
  needScore: number;
  rewardId: number;
}

/** The boxes of the guild war, by ascending score. */
export const getGuildBattleBoxCfg = (): ScoreBox[] =>
  readGroups(getItemById(cfg_c_game, id_c_game.guildBattleCfg)?.[3]).map(([needScore, rewardId], index) => ({
    index,
    needScore,
    rewardId,
  }));

import { bagTypeKey, spItemIdKey } from '../../defs/enums/items';
import { currencyTypeKey, type CurrencyType } from '../../defs/enums/shop';
import { getItemById, type Row } from '../../defs/tables/access';
import type { Counts } from '../../defs/tables/cells';
import {
  c_reward_diamond,
  c_reward_gold,
  c_reward_prestige,
  c_reward_rewardItems,
  cfg_t_itemEquipSpirit,
  t_item_bagTag,
  t_item_id,
} from '../../defs/tables/columns';
import { getItemCfg, type ItemCount } from '../../defs/util/items';

/** One item of a reward list. */
export interface RewardItem {
  /** Empty for an unknown item, so that reading it does no harm. */
  itemCfg: Row<'t_item'>;
  id: number;
  /** Nothing when only the item itself is told. */
  num: number | null;
  /** Only for spirit weapons. */
  spiritCfg?: Row<'t_itemEquipSpirit'> | null;
}

type Id = number | string;
type OneReward = Id | readonly number[] | Partial<ItemCount> | Counts | boolean | null | undefined;

/** Rewards as tables and the server tell them: counts by item id, or a list in which all forms may be mixed. */
export type Rewards = Counts | readonly OneReward[] | null | undefined;

export function packItemStruct(itemId: Id, count: number | null = null): RewardItem {
  const itemCfg = getItemCfg(itemId) as Row<'t_item'>;
  const record: RewardItem = { itemCfg, id: Number(itemId), num: count };
  if (itemCfg[t_item_bagTag] === bagTypeKey.spirit) {
    record.spiritCfg = getItemById(cfg_t_itemEquipSpirit, itemId);
  }
  return record;
}

const packCounts = (counts: object): RewardItem[] =>
  Object.entries(counts).map(([id, count]) => packItemStruct(id, count as number));

function packOne(reward: OneReward): RewardItem[] {
  if (Array.isArray(reward)) return [packItemStruct(reward[0] as number, reward[1] as number)];
  if (typeof reward === 'number' || typeof reward === 'string') return [packItemStruct(reward)];
  if (!reward || typeof reward !== 'object') return [];
  const { itemId, count } = reward as Partial<ItemCount>;
  return itemId && count ? [packItemStruct(itemId, count)] : packCounts(reward);
}

/** The reward list of a description. Items that the tables do not know are left out. */
export const createRewardItems = (rewards: Rewards): RewardItem[] =>
  (Array.isArray(rewards) ? rewards.flatMap(packOne) : packCounts(rewards ?? {})).filter(
    ({ itemCfg }) => itemCfg[t_item_id] !== undefined,
  );

/** All that a reward row gives, counts by item id: money stands among the items. */
export function getRewardItems(row: Row<'c_reward'> | null | undefined): Record<string, number> {
  const counts: Record<string, number> = { ...row?.[c_reward_rewardItems] };
  const add = (itemId: number, count = 0): void => {
    if (count > 0) counts[itemId] = (counts[itemId] ?? 0) + count;
  };
  add(spItemIdKey.gold, row?.[c_reward_gold]);
  add(spItemIdKey.diamond, row?.[c_reward_diamond]);
  add(spItemIdKey.prestige, row?.[c_reward_prestige]);
  return counts;
}

/** The first entry of each map. */
export const itemObjArr2ObjArr = (maps: readonly Counts[]): ItemCount[] =>
  maps.flatMap((map) =>
    Object.entries(map)
      .slice(0, 1)
      .map(([itemId, count]) => ({ itemId: Number(itemId), count })),
  );

const CURRENCY_ITEMS: Partial<Record<CurrencyType, number>> = {
  [currencyTypeKey.gold]: spItemIdKey.gold,
  [currencyTypeKey.diamond]: spItemIdKey.diamond,
  [currencyTypeKey.prestige]: spItemIdKey.prestige,
  [currencyTypeKey.dScore]: spItemIdKey.dScore,
};

/** The item that stands for a currency, 0 when there is none. */
export const getCurrencyTypeItemId = (currency: number): number =>
  CURRENCY_ITEMS[currency as CurrencyType] ?? 0;

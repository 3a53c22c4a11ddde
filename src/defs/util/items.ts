import { getItemById, type Row } from '../tables/access';
import type { Pairs } from '../tables/cells';
import { cfg_c_compound, cfg_t_item, t_item_bagTag, t_itemLogic_create } from '../tables/columns';

export interface ItemCount {
  itemId: number;
  count: number;
}

export interface NeedItem {
  itemCfg: Row<'t_item'>;
  needNum: number;
  /** How many the player holds. */
  num: number;
}

/** The first key with its value. */
export const obj2KVArr = <V>(map: Readonly<Record<string, V>>): [string, V] | undefined =>
  Object.entries(map)[0];

export const itemObj2ObjArr = (counts: Readonly<Record<string, number>>): ItemCount[] =>
  Object.entries(counts).map(([itemId, count]) => ({ itemId: Number(itemId), count }));

/** When a key occurs twice, the later pair wins. */
export const kvArr2KvObj = <V>(pairs: Iterable<readonly [number | string, V]>): Record<string, V> =>
  Object.fromEntries(pairs);

export const kvArrItems2ObjArr = (pairs: Pairs): ItemCount[] =>
  pairs.map(([itemId, count]) => ({ itemId: itemId, count: count }));

/** What using an item creates, as counts by item id. */
export const getLogicItems = (row: Row<'t_itemLogic'>): Record<string, number> =>
  Object.fromEntries(row[t_itemLogic_create] ?? []);

export function addNeedItems(
  needs: Record<number, NeedItem>,
  itemId: number,
  needNum: number,
  itemCfg: Row<'t_item'>,
  num = 0,
): void {
  if (itemId > 0) needs[itemId] = { itemCfg, needNum, num };
}

/** The item's row, or an empty one. */
export const getItemCfg = (itemId: number | string): Partial<Row<'t_item'>> =>
  getItemById(cfg_t_item, itemId) ?? {};

export const isItemHaveComWay = (itemId: number | string): boolean =>
  getItemById(cfg_c_compound, itemId) !== null;

export const isRuneCom = isItemHaveComWay;

/** A tag may be stored as text. */
export const filterByBagTag = (itemCfg: Row<'t_item'>, bagTag: number): boolean =>
  Number(itemCfg[t_item_bagTag]) === bagTag;

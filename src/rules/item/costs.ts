import type { Row } from '../../defs/tables/access';
import type { Counts, Pairs } from '../../defs/tables/cells';
import { addNeedItems, getItemCfg, type NeedItem } from '../../defs/util/items';

/** What something costs; only what it does cost is there. */
export interface Cost {
  gold?: number;
  diamond?: number;
  /** By item id. */
  items?: Record<number, NeedItem>;
}

export interface Need extends NeedItem {
  id: number;
}

export function createNeedItem(
  itemId: number,
  needNum: number,
  itemCfg: Row<'t_item'>,
  num = 0,
  gold = 0,
  diamond = 0,
): Cost {
  const cost: Cost = {};
  if (gold) cost.gold = gold;
  if (diamond) cost.diamond = diamond;
  if (itemId > 0) addNeedItems((cost.items = {}), itemId, needNum, itemCfg, num);
  return cost;
}

/** What is needed, in the order of the list or by ascending id, beside what the bag holds of it. */
export function createNeedItems(needs: Pairs | Counts | null | undefined, bag: Counts): Need[] {
  const pairs = Array.isArray(needs) ? (needs as Pairs) : Object.entries(needs ?? {});
  return pairs.map(([id, needNum]) => ({
    itemCfg: getItemCfg(id) as Row<'t_item'>,
    id: Number(id),
    needNum: Number(needNum),
    num: bag[id] ?? 0,
  }));
}

/** How many are missing. */
export const lacking = ({ needNum, num }: Pick<NeedItem, 'needNum' | 'num'>): number =>
  Math.max(0, needNum - num);

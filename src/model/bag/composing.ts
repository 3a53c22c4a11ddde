import type { Feature } from '../../core/model/Feature';
import { cmdID } from '../../defs/models/bagEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  c_compound_reqCount1,
  c_compound_reqCount2,
  c_compound_reqCount3,
  c_compound_reqCount4,
  c_compound_reqItems1,
  c_compound_reqItems2,
  c_compound_reqItems3,
  c_compound_reqItems4,
  cfg_c_compound,
  cfg_t_item,
} from '../../defs/tables/columns';
import { addNeedItems, getItemCfg, isItemHaveComWay, type NeedItem } from '../../defs/util/items';
import type { ItemCompRecord } from '../../rules/item/records';
import type { BagEntity } from './BagEntity';

const SLOTS = [
  [c_compound_reqItems1, c_compound_reqCount1],
  [c_compound_reqItems2, c_compound_reqCount2],
  [c_compound_reqItems3, c_compound_reqCount3],
  [c_compound_reqItems4, c_compound_reqCount4],
] as const;

/** What a product is made of. */
function materials(productId: number | string): [item: number, count: number][] {
  const row: Partial<Row<'c_compound'>> = getItemById(cfg_c_compound, productId) ?? {};
  return SLOTS.map(([item, count]): [number, number] => [row[item] ?? 0, row[count] ?? 0]).filter(
    ([item, count]) => item > 0 && count > 0,
  );
}

export const isItemCanCompose = (bag: BagEntity, productId: number | string): boolean =>
  isItemHaveComWay(productId) && materials(productId).every(([item, count]) => bag.getItemNum(item) >= count);

interface Order {
  compoundId: number;
  compoundNum?: number;
}

/** A material of which there is too little. */
interface Shortage {
  /** The material can itself be made. */
  needComposeGoOn?: boolean;
  noItem?: boolean;
  itemId: number;
  compoundNum: number;
}

/** Items that are made of others. */
export const composing = {
  values: {
    cp_itemComp: (
      bag: BagEntity,
      { itemId, comNum = 1 }: { itemId: number; comNum?: number },
    ): ItemCompRecord | undefined => {
      const itemCfg = getItemById(cfg_t_item, itemId);
      if (!itemCfg) return undefined;
      const needItems: Record<number, NeedItem> = {};
      for (const [item, count] of materials(itemId)) {
        addNeedItems(
          needItems,
          item,
          count * comNum,
          getItemCfg(item) as Row<'t_item'>,
          bag.getItemNum(item),
        );
      }
      return { itemId, itemCfg, haveItemNum: bag.getItemNum(itemId), needItems };
    },
  },

  commands: {
    [cmdID.itemCompose]: (bag: BagEntity, { compoundId, compoundNum = 1 }: Order): Shortage | undefined => {
      for (const [itemId, count] of materials(compoundId)) {
        const missing = count * compoundNum - bag.getItemNum(itemId);
        if (missing <= 0) continue;
        const reason = isItemHaveComWay(itemId) ? { needComposeGoOn: true } : { noItem: true };
        return { ...reason, itemId, compoundNum: missing };
      }
      bag.ask(cmdID.itemCompose, 'a_smelt_compound', { compoundId, compoundNum });
    },
  },

  answers: {
    [cmdID.itemCompose]: (_bag: BagEntity, answer?: object): Partial<Shortage> => answer ?? {},
  },
} satisfies Feature<'bagEntity'>;

/*
 * Tells what an item is made of and orders its making. Recipes come from `materialsOf` and are
 * compared with the counts in the bag. The command sends a request only if all materials suffice;
 * otherwise it returns the first shortage to the caller.
 */
import type { Feature } from '../../core/model/Feature';
import { cmdID } from '../../defs/models/bagEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import { cfg_t_item } from '../../defs/tables/columns';
import { addNeedItems, getItemCfg, isItemHaveComWay, type NeedItem } from '../../defs/util/items';
import { materialsOf } from '../../rules/item/recipes';
import type { ItemCompRecord } from '../../rules/item/records';
import type { BagEntity } from './BagEntity';

/**
 * The recipe check is needed because `every` is true for an empty list, which would make an item
 * without materials look ready.
 */
export const isItemCanCompose = (bag: BagEntity, productId: number | string): boolean =>
  isItemHaveComWay(productId) &&
  materialsOf(productId).every(([item, count]) => bag.getItemNum(item) >= count);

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
      for (const [item, count] of materialsOf(itemId)) {
        // Both numbers go in: for three products at two pieces each, 6 are needed, next to what is
        // held.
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
      // Stops at the first material that falls short, in the order of the recipe; later ones are
      // not reported until it is covered.
      for (const [itemId, count] of materialsOf(compoundId)) {
        // Three products at two pieces each with four held leave 3 * 2 - 4 = 2 missing.
        const missing = count * compoundNum - bag.getItemNum(itemId);
        if (missing <= 0) continue;
        const reason = isItemHaveComWay(itemId) ? { needComposeGoOn: true } : { noItem: true };
        return { ...reason, itemId, compoundNum: missing };
      }
      bag.buy(cmdID.itemCompose, 'a_smelt_compound', { compoundId, compoundNum });
    },
  },

  answers: {
    // An answer without content becomes an empty object, so listeners can read the shortage fields
    // without a check.
    [cmdID.itemCompose]: (_bag: BagEntity, answer?: object): Partial<Shortage> => answer ?? {},
  },
} satisfies Feature<'bagEntity'>;

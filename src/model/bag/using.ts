/*
 * Sends the requests to use and to sell items, and works out from the answer to a use what it has
 * brought. The balance before each use waits in a queue on the bag, and an answer takes the oldest
 * one, so answers have to arrive in the order of the requests. If the answer names no items, the
 * gain is read from the change in gold or diamonds. Selling asks the player first and keeps no
 * balance.
 */
import type { Feature } from '../../core/model/Feature';
import { spItemIdKey } from '../../defs/enums/items';
import { cmdID } from '../../defs/models/bagEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById, type Row } from '../../defs/tables/access';
import type { Counts } from '../../defs/tables/cells';
import { cfg_t_item, cfg_t_sellItem, t_sellItem_items } from '../../defs/tables/columns';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { obj2KVArr } from '../../defs/util/items';
import type { BagEntity } from './BagEntity';
import { confirm } from '../confirm';
import { namedCounts } from '../equip/selling';

interface Use {
  itemId: number;
  count: number;
  /** Which reward the player takes, where he may choose. */
  index?: number;
}

/** What using an item has brought. */
export interface UseResult {
  success: true;
  data: { itemCfg: Row<'t_item'> | null; count: number };
}

export interface Balance {
  gold: number;
  diamond: number;
}

/**
 * Copies the two numbers, so a balance kept for later doesn't move with the player's money.
 */
export const balanceOf = ({ user }: BagEntity): Balance => ({
  gold: user.getGold(),
  diamond: user.getDiamond(),
});

/** The first item, or else money. */
function gainOf(
  bag: BagEntity,
  items: Counts | undefined,
  before: Balance,
): [itemId: number | string, count: number] {
  const item = obj2KVArr(items ?? {});
  if (item) return item;
  const { gold, diamond } = balanceOf(bag);
  // Gold is looked at first and hides a change in diamonds. From 100 to 150 gold gives a count of
  // 50; if neither has changed, the answer is the pair of zeros.
  if (gold !== before.gold) return [spItemIdKey.gold, gold - before.gold];
  return diamond === before.diamond ? [0, 0] : [spItemIdKey.diamond, diamond - before.diamond];
}

/** Using and selling items. */
export const using = {
  commands: {
    [cmdID.itemUse]: (bag: BagEntity, { itemId, count, index }: Use) => {
      if (!bag.existItem(itemId) || bag.getItemNum(itemId) < count) {
        bag.error(id_c_msgCode.noItem);
        return;
      }
      // Taken before the request goes out, so that its effect can't be part of the balance yet.
      const before = balanceOf(bag);
      // The first reward is taken when none is named.
      const args = { chestId: itemId, count, index: index || undefined };
      // Queued only if the request was accepted; an entry without an answer to come would shift
      // all later ones.
      if (bag.tryAsk(cmdID.itemUse, 'a_user_getBagChest', args)) bag.balances.push(before);
    },

    [cmdID.itemSale]: (bag: BagEntity, { itemId, itemNum }: { itemId: number; itemNum: number }) => {
      // Worked out for the whole number to be sold, so the question shows the full gain.
      const gains = namedCounts(getItemById(cfg_t_sellItem, itemId)?.[t_sellItem_items], itemNum);
      confirm(bag, id_c_msgCode.ifSellItem, [gains], () =>
        bag.ask(cmdID.itemSale, 'a_item_sellItems', { itemId, itemNum }),
      );
    },
  },

  answers: {
    [cmdID.itemUse]: (bag: BagEntity, answer?: Readonly<Record<number, unknown>>): UseResult => {
      // With nothing queued the present balance serves as the earlier one, and the money gained
      // then comes out as nothing.
      const before = bag.balances.shift() ?? balanceOf(bag);
      const items = answer?.[dsConsts.ExUserData.bagItems] as Counts | undefined;
      const [itemId, count] = gainOf(bag, items, before);
      return { success: true, data: { itemCfg: getItemById(cfg_t_item, itemId), count } };
    },

    [cmdID.itemSale]: () => ({ success: true }),
  },
} satisfies Feature<'bagEntity'>;

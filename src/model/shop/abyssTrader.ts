/*
 * Lays out the trader's cards and sends the draw for one of them. Wares and opened flags are
 * matched by position in `cards`, which serves both the page and the purchase, so both work from
 * the same reading.
 */
import type { Feature } from '../../core/model/Feature';
import { spItemIdKey as item } from '../../defs/enums/items';
import { cmdID } from '../../defs/models/shopEntity';
import { getItemById } from '../../defs/tables/access';
import { cfg_c_game } from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode as code } from '../../defs/tables/rowIds';
import { packItemStruct } from '../../rules/item/rewards';
import { readNumbers } from '../../rules/text/parameters';
import { player } from '../player';
import type { ShopEntity } from './ShopEntity';

function cards() {
  const [, , , wares = [], opened = []] = player().getSyCopyData();
  return {
    reward: wares.map(([id, num], index) => ({
      index,
      itemCfg: packItemStruct(id).itemCfg,
      num,
      isOpen: opened[index] === 1,
    })),
    /** Score for the next card, by the number of those that are open. */
    costCfg: readNumbers(getItemById(cfg_c_game, id_c_game.syCopyCfg)?.[5]),
  };
}

/** The trader who turns up after a fight in the abyss. */
export const abyssTrader = {
  values: { cp_abyssShop: cards },

  commands: {
    [cmdID.abyssBuy]: (shop: ShopEntity, { index }: { index: number }) => {
      const { reward, costCfg } = cards();
      // The number of open cards sets the price, not the card chosen: with two open, the third
      // entry applies. Beyond the end of the list the price is 0.
      const price = costCfg.at(reward.filter(({ isOpen }) => isOpen).length) ?? 0;
      const missing = price - player().getItemNum(item.dScore);
      // The message names only the shortfall: at a price of 50 with 30 held, it is 20.
      if (missing > 0) shop.refuse(cmdID.abyssBuy, code.gainWay, [item.dScore, missing]);
      else shop.draw(cmdID.abyssBuy, 'a_copy_syCopyLottery', { index });
    },
  },

  answers: { [cmdID.abyssBuy]: () => ({ success: true }) },
} satisfies Feature<'shopEntity'>;

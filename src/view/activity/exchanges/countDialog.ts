/*
 * Supplies the common part of dialogs that ask for a quantity. A subclass calls showGoods on
 * opening, which stores the unit price and the number left; the quantity reads both through its
 * callbacks, and the subclass takes total and count from here when the player confirms.
 */
import * as Lang from '../../../defs/lang';
import { getLang } from '../../../defs/util/lang';
import { held } from '../../../model/activity/goods';
import { dialogs } from '../../../platform/screen/dialogs';
import type { Good } from '../../../rules/activity/forms';
import { ItemData } from '../../../rules/item/ItemData';
import { Quantity } from '../../../rules/item/Quantity';
import { WeekLimitItemInfoUI } from '../../../ui/activity';
import type { ClassOf } from '../shared/ClassOf';
import { iconOf, nameOf, noteOf } from '../shared/items';
import { diamondsIn, scoreIn } from '../shared/paying';

/** Whoever cannot pay may still ask for one, and learns then what he lacks. */
export const mostToBuy = (left: number, [costId, price]: Good): number =>
  Math.max(1, Math.min(left, Math.floor(held(costId) / (price || 1))));

/** Asks how many of some goods the player wants. */
export function countDialog<B extends ClassOf<WeekLimitItemInfoUI>>(Base: B) {
  abstract class CountDialog extends Base {
    /**
     * No price is known before showGoods; the zeros keep total and the callbacks working until
     * then.
     */
    m_price: Good = [0, 0];
    m_left = 0;
    readonly quantity = new Quantity(this, {
      // Worked out anew at each call: holding 250 at a price of 100 with 5 left gives 2, and
      // holding 40 still gives 1.
      most: () => mostToBuy(this.m_left, this.m_price),
      show: (count) => {
        this.m_txt_Num.text = count;
        this.m_txt_CostItemNum.text = this.m_price[1] * count;
      },
    });

    get total(): Good {
      return [this.m_price[0], this.m_price[1] * this.quantity.count];
    }

    showGoods(goods: ItemData, price: Good, left: number): void {
      // Price and number left must be set before the count below, because the callbacks of the
      // quantity read them.
      this.m_price = price;
      this.m_left = left;
      this.m_txt_Title.text = getLang(Lang.buyItems);
      this.m_item_Icon.dataChanged(null, goods);
      this.m_txt_Name.text = nameOf(goods.itemId ?? 0);
      this.m_txt_Detail.text = noteOf(goods.itemId ?? 0);
      this.m_div_Detail.visible = false;
      this.m_img_CostItemIco.skin = iconOf(price[0]);
      this.quantity.count = 1;
      dialogs.coverFinger('brief');
    }

    /**
     * Counts the whole order at the present quantity, not the unit price.
     */
    getCostDiamond(): number {
      return diamondsIn(this.total);
    }
    getCostScore(): number {
      return scoreIn(this.total);
    }
  }
  return CountDialog;
}

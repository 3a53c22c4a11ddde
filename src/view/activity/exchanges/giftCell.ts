/*
 * Supplies the common part of cells that sell a gift pack: prices, saving, banner, sale time, red
 * dot and the buy button. The page builds the rows with giftRows, and a subclass adds the contents
 * in its own dataChanged after calling this one. All the price code goes through one getter, so
 * what is shown is also what is checked and charged.
 */
import { exeCmd } from '../../../core/model/commands';
import type { View } from '../../../core/screen/View';
import * as Lang from '../../../defs/lang';
import { cmdID } from '../../../defs/models/activityEntity';
import { getLang } from '../../../defs/util/lang';
import type { Shown } from '../../../model/activity/kinds';
import type { OfferedPack } from '../../../model/activity/kinds/exchanges';
import type { Good } from '../../../rules/activity/forms';
import { RechargeGiftItemUI } from '../../../ui/activity';
import type { ClassOf } from '../shared/ClassOf';
import { iconOf } from '../shared/items';
import { canPay, diamondsIn, scoreIn } from '../shared/paying';
import { bannerPath, idOf } from '../shared/record';
import { hangRowDots, showRowDot, type Dotted } from '../shared/rows';
import { showSaleTime } from '../shared/timeLeft';

/**
 * An offered pack together with the id of its activity, which the cell needs for the order and
 * cannot learn from the pack.
 */
export type GiftRow = OfferedPack & Dotted & { activityId: number };

/** The cheapest first. */
export const giftRows = (data: Shown<'exchangeLimit'>): GiftRow[] =>
  data.offered
    .map((pack) => ({ ...pack, activityId: idOf(data) }))
    .sort((a, b) => a.exchange.costItems[0][1] - b.exchange.costItems[0][1]);

/** A pack that is on sale for a time: all of it but its contents. */
export function giftCell<B extends ClassOf<View & Omit<RechargeGiftItemUI, keyof View | 'm_list_Rewards'>>>(
  Base: B,
) {
  abstract class GiftCell extends Base {
    declare dataSource: GiftRow;

    get price(): Good {
      // Later entries of costItems are ignored; a pack has one currency here.
      return this.dataSource.exchange.costItems[0];
    }

    override onAwake(): void {
      // The dot is hung on the buy button once, and dataChanged then shows or hides it for the
      // row.
      hangRowDots(this, this.m_btn_Buy);
    }

    dataChanged(): void {
      const { exchange, endTime } = this.dataSource;
      const [costId, price] = this.price;
      const usual = exchange.oldCostItems[0][1];
      this.m_img_OldIcon.skin = this.m_img_NewCost.skin = this.m_img_SubIcon.skin = iconOf(costId);
      this.m_txt_NewPrice.text = price;
      this.m_txt_OldPrice.text = usual;
      // A pack that usually costs 100 and now costs 60 shows 40!! here.
      this.m_txt_SubNum.text = `${usual - price}!!`;
      this.m_img_Banner.skin = bannerPath(exchange.imgBg);

      // Having an end time means being on sale. Without one the time gives way to the title, which
      // tells the level from which the pack is sold, and the button is disabled.
      this.m_grp_Time.visible = endTime !== undefined;
      this.m_txt_Title.visible = this.m_btn_Buy.disabled = endTime === undefined;
      if (endTime !== undefined) showSaleTime(this.m_txt_Time, endTime);
      else this.m_txt_Title.text = exchange.open ? getLang(Lang.soldFromLevel, ...exchange.open) : '';
      showRowDot(this);
    }

    onClickBuy(): void {
      const { activityId, exchange } = this.dataSource;
      // The order names the pack by its own idx, because sorting by price has changed the places
      // of the rows.
      if (canPay(this.price)) exeCmd(cmdID.receive, { id: activityId, index: exchange.idx });
    }

    getCostDiamond(): number {
      return diamondsIn(this.price);
    }
    getCostScore(): number {
      return scoreIn(this.price);
    }
  }
  return GiftCell;
}

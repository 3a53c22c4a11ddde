/*
 * Shows one weekly offer: its item, the reduced and the usual price, a badge for the discount, and
 * how many were bought of those allowed. A tap hands the row on to the dialog that asks for the
 * quantity.
 */
import { Scene } from '../../../core/screen/Scene';
import { color } from '../../../defs/consts/colors';
import { ResFolder, ResType } from '../../../defs/consts/resources';
import * as Lang from '../../../defs/lang';
import { screens } from '../../../defs/screens/screens';
import type { Counts } from '../../../defs/tables/cells';
import { getLang } from '../../../defs/util/lang';
import { getResPath } from '../../../defs/util/resPath';
import type { Trade } from '../../../rules/activity/forms';
import { capOf } from '../../../rules/activity/limits';
import { SeckillItemUI } from '../../../ui/zel';
import { iconOf, itemCell, nameOf } from '../shared/items';

/**
 * A discount is the percentage of the usual price that is still paid, so a lower number is a
 * better offer. Above 50 the badge is mild; 50 itself is already deep.
 */
const HALF = 50;
const BADGES = { mild: ['sh_dis_2', color[1]], deep: ['sh_dis_1', color[257]] };

/**
 * One row of the shop, which the dialog receives unchanged. The index is the offer's place in the
 * exchange table, and buyTimes what the player has bought of it.
 */
export interface WeekGoods {
  exchange: Trade & { discount: number };
  bagData: Counts;
  index: number;
  activityId: number;
  buyTimes: number;
}

export class WeekLimitShopItem extends SeckillItemUI {
  declare dataSource: WeekGoods;

  dataChanged(): void {
    const { exchange, buyTimes } = this.dataSource;
    const {
      discount,
      items: [[itemId, count]],
      costItems: [[costId, price]],
    } = exchange;
    this.m_txt_Name.text = nameOf(itemId);
    this.m_item_Icon.dataChanged(null, itemCell(itemId, count));

    const [badge, colour] = discount > HALF ? BADGES.mild : BADGES.deep;
    this.m_img_Rebate.skin = getResPath(ResType.rt_commRes, badge, ResFolder.ui_shop);
    this.m_txt_Rebate.color = colour;
    this.m_txt_Rebate.text =
      discount === 1 ? getLang(Lang.fullPrice) : discount / 10 + getLang(Lang.discountTenths);
    this.m_txt_RebPrice.text = price;
    // The usual price is worked back from the reduced one: 30 at a discount of 60 gives 50.
    this.m_txt_OriPrice.text = Math.round((price * 100) / discount);
    this.m_img_OriIcon.skin = this.m_img_RebIcon.skin = iconOf(costId);

    this.m_txt_Times.text = getLang(Lang.weeklyBought, buyTimes, capOf(exchange));
    // The offer is disabled as soon as the purchases reach the cap.
    this.m_img_Received.visible = this.m_grp_Info.disabled = buyTimes >= capOf(exchange);
  }

  onClickBuy(): void {
    Scene.loadDialog(screens.WeekLimitItemInfo.url, false, this.dataSource);
  }
}

/*
 * Draws a pack whose price is paid back after some days, and buys it. The same price fills both
 * the cost and the return, as the whole sum comes back. `dataChanged` redraws everything from the
 * row, and the button, the cost getters and the purchase all read that one price.
 */
import { callHook } from '../../../core/bridge/platform';
import { exeCmd } from '../../../core/model/commands';
import * as Lang from '../../../defs/lang';
import { cmdID } from '../../../defs/models/activityEntity';
import { getLang } from '../../../defs/util/lang';
import type { Shown } from '../../../model/activity/kinds';
import type { Good } from '../../../rules/activity/forms';
import { ExchangeRebateItemUI } from '../../../ui/activity';
import { iconOf, itemCells, nameOf } from '../shared/items';
import { canPay, diamondsIn, scoreIn } from '../shared/paying';
import { bannerPath } from '../shared/record';
import { hangRowDots, showRowDot, type Dotted } from '../shared/rows';
import { showTimeLeft } from '../shared/timeLeft';

/**
 * `hasBuy` is derived by the page from `boughtAt`, so the cell need not look at the date.
 */
export type RebateRow = Shown<'exchangeRebate'>['packs'][number] &
  Dotted & { activityId: number; endTime: Date; hasBuy: boolean };

export class ExchangeRebateItem extends ExchangeRebateItemUI {
  declare dataSource: RebateRow;

  /**
   * Only the first cost counts; a pack needs at least one.
   */
  private get price(): Good {
    return this.dataSource.costItems[0];
  }

  override onAwake(): void {
    hangRowDots(this, this.m_btn_Buy);
  }

  dataChanged(): void {
    const { items, rebateDay, imgBg, endTime, hasBuy } = this.dataSource;
    const [costId, price] = this.price;
    this.m_img_NeedItem.skin = this.m_img_BackItem.skin = iconOf(costId);
    this.m_txt_NeedNum.text = this.m_txt_BackNum.text = price;
    this.m_list_Rewards.array = itemCells(items);
    this.m_txt_Desc.text = getLang(Lang.comesBackIn, rebateDay, nameOf(costId));
    // The hook gets the same sentence with its two values in the opposite order: item name first,
    // then days.
    callHook('fixed_setText', this.m_txt_Desc, getLang(Lang.comesBackIn, nameOf(costId), rebateDay));
    this.m_img_Banner.skin = bannerPath(imgBg);
    showTimeLeft(this.m_txt_Time, endTime);
    // A bought pack stays in the list, greyed and with another label.
    this.m_btn_Buy.disabled = hasBuy;
    this.m_btn_Buy.label = getLang(hasBuy ? Lang.bought : Lang.buyRebate);
    showRowDot(this);
  }

  onClickBuy(): void {
    const { activityId, index } = this.dataSource;
    // The index comes from the pack itself, not from its place on screen, so the page's sorting
    // does not change what is bought. Nothing is sent when `canPay` refuses.
    if (canPay(this.price)) exeCmd(cmdID.receive, { id: activityId, index });
  }

  getCostDiamond(): number {
    return diamondsIn(this.price);
  }
  getCostScore(): number {
    return scoreIn(this.price);
  }
}

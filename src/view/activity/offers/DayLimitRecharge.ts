/*
 * Shows the day's pack for real money with its prices and the number left today, and starts the
 * payment or a swap of the pack. Platform hooks may take over the drawing or the payment. The
 * recharge id kept from the last drawing is what the buy button pays for, and a finished payment
 * asks for the activity again.
 */
import { definitions } from '../../../core/bridge/definitions';
import { callHook } from '../../../core/bridge/platform';
import { exeCmd, getEntityPoint } from '../../../core/model/commands';
import * as Lang from '../../../defs/lang';
import { cmdID } from '../../../defs/models/activityEntity';
import { cmdID as rechargeCmd } from '../../../defs/models/rechargeEntity';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import type { Shown } from '../../../model/activity/kinds';
import { packsADay } from '../../../rules/activity/limits';
import { ItemData } from '../../../rules/item/ItemData';
import { DayLimitRechargeUI } from '../../../ui/activity';
import { hangDots } from '../../../widgets/controls/redDots';
import { activityPage } from '../shared/activityPage';
import { itemCells } from '../shared/items';
import { bannerOf, dataOf } from '../shared/record';

const FREE_REFRESH = 1;

/** Today's pack for real money, which the player may swap for another. */
export class DayLimitRecharge extends activityPage(DayLimitRechargeUI) {
  static url = screens.DayLimitRecharge.url;
  static info = screens.DayLimitRecharge.info;

  /**
   * Zero means there is nothing to pay for, and the buy button is then disabled.
   */
  private m_rechargeId = 0;

  override onAwake(): void {
    hangDots(this, { rd_dayLimitRecharge: this.m_btn_Buy });
  }

  showActivity(data: Shown<'dayLimitRecharge'>): void {
    this.m_img_Bg.skin = bannerOf(data);
    getEntityPoint(['rd_dayLimitRecharge']);
    // A hook that returns true has drawn the page itself, so the rest is skipped. Background and
    // dots come earlier and are done in either case.
    if (callHook('fixed_dayLimitRecharge', data, this, definitions, getLang, ItemData, data.activityCfg))
      return;

    const { items, price = 0, oldPrice } = data;
    // The player's record holds the purchases at place 0 and the recharge id at place 2; without a
    // record both count as zero.
    const [bought = 0, , rechargeId = 0] = data.userActivity ?? [];
    const most = packsADay(dataOf(data));
    this.m_list_Rewards.array = itemCells(items);
    this.m_txt_Title.text = getLang(Lang.giftWorth, oldPrice);
    this.m_txt_OldPrice.text = getLang(Lang.usualPrice, oldPrice);
    this.m_txt_NewPrice.text = getLang(Lang.price, price);
    this.m_txt_SubPrice.text = getLang(Lang.saving, oldPrice - price);
    // Called after the text is set, so that the hook finds the field already filled.
    callHook('fixed_Subnum', this.m_txt_SubPrice, getLang, data);
    // With 3 packs a day and 1 bought, 2 are left; the count never falls below zero.
    this.m_txt_Times.text = getLang(Lang.giftsLeftToday, Math.max(0, most - bought), most);
    this.m_rechargeId = rechargeId;
    this.m_btn_Buy.disabled = bought >= most || !rechargeId;
  }

  onClickBuy(): void {
    const { m_rechargeId: rechargeId } = this;
    // The command is sent only when the hook has not taken the payment. Passing this page along
    // lets on_cmd_recharge_pay below be called with the answer.
    if (!callHook('fixed_ShowPay', rechargeId)) exeCmd(rechargeCmd.pay, { rechargeId }, this);
  }
  on_cmd_recharge_pay(): void {
    this.askActivity();
  }

  onClickRefresh(): void {
    // The type tells the server which sort of swap is meant.
    exeCmd(cmdID.refreshDayShop, { id: this.m_activityId, type: FREE_REFRESH });
  }
}

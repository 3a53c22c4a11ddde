/*
 * Sells a fund for real money, once per player. Show data drives the page: if it carries
 * `userActivity` the page closes, otherwise it fills in the rewards, the price and a live buy
 * button. A tap pays and puts that button to rest until a timer, a refresh or new show data wakes
 * it. The number of buyers comes separately, through `cp_fakeData`.
 */
import { callHook } from '../../../core/bridge/platform';
import { exeCmd, getEntityInfo } from '../../../core/model/commands';
import { newActivityTypeKey as type } from '../../../defs/enums/activities';
import { fakeDataTypeKey } from '../../../defs/enums/shop';
import * as Lang from '../../../defs/lang';
import { cmdID as rechargeCmd } from '../../../defs/models/rechargeEntity';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import type { Shown } from '../../../model/activity/kinds';
import type { BuyerCounts } from '../../../model/activity/mirror';
import { markSeenToday } from '../../../model/activity/seenToday';
import { clock } from '../../../platform/clock/Clock';
import { TMFundUI } from '../../../ui/activity';
import { activityPage } from '../shared/activityPage';
import { itemCells } from '../shared/items';
import { dataOf, typeOf } from '../shared/record';
import { PAY_REST, showBuyers } from './buyers';

/** The fund, which is bought once. */
export class TMFund extends activityPage(TMFundUI) {
  static url = screens.TMFund.url;
  static info = screens.TMFund.info;

  private m_rechargeId = 0;

  override onAwake(): void {
    // Goes through the setter below, which hides the buyers' label until the counts asked for next
    // arrive.
    this.cp_fakeData = undefined;
    getEntityInfo('activityEntity', 'cp_fakeData');
  }

  showActivity(data: Shown<'tmFund'>): void {
    if (typeOf(data) !== type.tmFund) return;
    if (data.userActivity !== undefined) return this.closeItself();
    const { recharegeId, showItems } = dataOf(data);
    this.m_rechargeId = recharegeId;
    this.m_list_Rewards.array = itemCells(showItems.map(([id]) => id));
    this.wakeButton();
    markSeenToday(type.tmFund);
    this.m_txt_Price.text = data.price === undefined ? '' : getLang(Lang.onlyPrice, data.price);
    callHook('fixed_tmFund', data, getLang, this);
  }

  /** The payment box has closed, and perhaps nothing was paid. */
  override onRefresh(): void {
    super.onRefresh();
    this.wakeButton();
  }

  set cp_fakeData(counts: BuyerCounts | undefined) {
    showBuyers(this.m_txt_PeopleNum, counts, fakeDataTypeKey.payTmFundNum);
  }

  private wakeButton(): void {
    // The pending timer goes first: left running, it could cut short the rest that a later tap
    // begins.
    clock.timers.clear(this, this.wakeButton);
    this.m_btn_Receive.disabled = false;
  }

  onClickReceive(): void {
    const { m_rechargeId: rechargeId } = this;
    // When the hook answers true, it stands in for the payment here, so neither the command nor
    // the rest follows.
    if (callHook('fixed_ShowPay', rechargeId)) return;
    exeCmd(rechargeCmd.pay, { rechargeId, goodsId: rechargeId });
    this.m_btn_Receive.disabled = true;
    clock.timers.once(PAY_REST, this, this.wakeButton);
  }
}

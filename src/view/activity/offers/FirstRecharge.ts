/*
 * Shows the reward for a first purchase of diamonds, with a button that leads to the store before
 * the purchase and one that claims the reward after it. A further button opens the feeding offer
 * while that is available. The number of paying players is requested on waking and arrives through
 * a setter, apart from the activity's data.
 */
import { getEntityInfo, getEntityPoint } from '../../../core/model/commands';
import { Scene } from '../../../core/screen/Scene';
import { fakeDataTypeKey } from '../../../defs/enums/shop';
import { screens } from '../../../defs/screens/screens';
import type { Shown } from '../../../model/activity/kinds';
import type { BuyerCounts } from '../../../model/activity/mirror';
import { FIXED_ID } from '../../../rules/activity/forms';
import { FirstRechargeUI } from '../../../ui/activity';
import { hangDots } from '../../../widgets/controls/redDots';
import { activityPage } from '../shared/activityPage';
import { itemCells } from '../shared/items';
import { goToStore } from '../shared/paying';
import { dataOf } from '../shared/record';
import { showBuyers } from './buyers';

/**
 * The group of buttons moves to the right to make room for the feeding button.
 */
const BUTTONS_X = { alone: 185, besideFeeding: 330 };

/** The thanks for the first purchase of diamonds. */
export class FirstRecharge extends activityPage(FirstRechargeUI) {
  static url = screens.FirstRecharge.url;
  static info = screens.FirstRecharge.info;

  override onAwake(): void {
    hangDots(this, { rd_firstRechargeReward: this.m_btn_Get });
    // Draws the line without counts first; the request after it brings them.
    this.cp_fakeData = undefined;
    getEntityInfo('activityEntity', 'cp_fakeData');
  }

  showActivity(data: Shown<'firstRecharge'>): void {
    // A missing flag counts as not paid, so just one of the two buttons below is visible.
    const hasPaid = Boolean(data.exActivity.isBuyDiamond);
    this.m_list_Reward.array = itemCells(dataOf(data).items);
    this.m_btn_GoTo.visible = !hasPaid;
    this.m_btn_Get.visible = hasPaid;
    this.m_btn_Feeding.visible = data.isCanFeeding;
    this.m_grp_Recharge.x = data.isCanFeeding ? BUTTONS_X.besideFeeding : BUTTONS_X.alone;
    getEntityPoint(['rd_firstRecharge']);
  }

  set cp_fakeData(counts: BuyerCounts | undefined) {
    showBuyers(this.m_txt_Desc, counts, fakeDataTypeKey.payUserNum);
  }

  onClickFeeding(): void {
    // The feeding page is opened by a fixed activity id, since this page's data does not supply
    // one.
    Scene.loadView(screens.Feeding.url, screens.Feeding.info, FIXED_ID.feeding);
  }
  onClickGoTo(): void {
    goToStore();
  }
  onClickGet(): void {
    // The claim goes out before the page closes, and its answer is not awaited here.
    this.claim();
    this.closeItself();
  }
}

/*
 * Offers one tier of today's payment rewards at a time, the first that is not yet claimed.
 * showActivity settles the tier, keeps it in m_tier for the later click on the receive button, and
 * shows either the way to the store or that button. When all tiers are claimed, neither is shown.
 */
import { getEntityPoint } from '../../../core/model/commands';
import { ResType } from '../../../defs/consts/resources';
import { newActivityTypeKey as type } from '../../../defs/enums/activities';
import { screens } from '../../../defs/screens/screens';
import { getResPath } from '../../../defs/util/resPath';
import type { Shown } from '../../../model/activity/kinds';
import { countedItems } from '../../../rules/item/lootLists';
import { EveryDayRechargeBillUI } from '../../../ui/activity';
import { hangDots } from '../../../widgets/controls/redDots';
import { aboutActivity } from '../shared/activityPage';
import { goToStore } from '../shared/paying';
import { dataOf, typeOf } from '../shared/record';
import { tierOfWorth } from './worthTiers';

const LAST_TIER = 7;

/** The next reward for today's payments, in a dialog over the field. */
export class EveryDayRechargeBill extends aboutActivity(EveryDayRechargeBillUI) {
  static url = screens.EveryDayRechargeBill.url;

  private m_tier = 0;

  override onAwake(): void {
    hangDots(this, { rd_everydayRechargeBtn: this.m_btn_Receive });
  }

  showActivity(data: Shown<'everydayRecharge'>): void {
    // Data of another type leaves the dialog and m_tier as they were.
    if (typeOf(data) !== type.everydayRecharge) return;
    const { paras, itemsArr } = dataOf(data);
    const { diamondWorth = 0 } = data.exActivity;
    // The page of this activity lets rows be claimed in any order.
    const unclaimed = paras.findIndex((_, tier) => !data.claimed.includes(tier));
    // With 8 tiers all claimed, the length 8 is capped to 7, so the last tier stays on view. With
    // 5 tiers all claimed, the result is 5, a place without a threshold.
    this.m_tier = Math.min(unclaimed < 0 ? paras.length : unclaimed, LAST_TIER);
    const need = paras.at(this.m_tier);
    // A threshold of 60 with 45 paid leaves 15 missing. Without a threshold the result is 0 or
    // less, which hides the way to the store.
    const missing = (need ?? 0) - diamondWorth;
    this.m_img_Bg.skin = getResPath(ResType.rt_rechargeBg, tierOfWorth(diamondWorth).picture);
    this.m_txt_NeedNum.text = missing;
    this.m_box_Need.visible = missing > 0;
    this.m_btn_GoTo.visible = missing > 0;
    // The capped tier may already be claimed, and a place past the end has no threshold, so
    // reaching the worth is not enough to show the button.
    this.m_btn_Receive.visible = need !== undefined && missing <= 0 && !data.claimed.includes(this.m_tier);
    this.m_list_Reward.array = countedItems(itemsArr[this.m_tier]);
    getEntityPoint(['rd_everydayRecharge']);
  }

  onClickGoTo(): void {
    this.close();
    goToStore();
  }
  onClickReceive(): void {
    this.claim(this.m_tier);
  }
}

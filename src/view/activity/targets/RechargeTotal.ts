/*
 * Serves two types of activity with one page: both list rewards by the worth paid, and the type
 * decides the wording of the sum and the name under which red dots are asked for. showActivity
 * fills the list first and asks for the dots last. Each type has its own setter for the flags, and
 * both lay them on the same list.
 */
import { getEntityPoint } from '../../../core/model/commands';
import { newActivityTypeKey as type } from '../../../defs/enums/activities';
import * as Lang from '../../../defs/lang';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import type { Shown } from '../../../model/activity/kinds';
import { RechargeTotalUI } from '../../../ui/activity';
import { activityPage } from '../shared/activityPage';
import { targetRows } from '../shared/claimRow';
import { bannerOf, dataOf, endOf, idOf, typeOf } from '../shared/record';
import { claimedLast, layDots } from '../shared/rows';
import { showTimeLeft } from '../shared/timeLeft';

/** Rewards for all that is paid while the activity runs. */
export class RechargeTotal extends activityPage(RechargeTotalUI) {
  static url = screens.RechargeTotal.url;
  static info = screens.RechargeTotal.info;

  showActivity(data: Shown<'rechargeTotal'>): void {
    const isDaily = typeOf(data) === type.twoRechargeTotal;
    const { diamondWorth = 0 } = data.exActivity;
    this.m_img_Banner.skin = bannerOf(data);
    this.m_txt_DiamondNum.text = getLang(isDaily ? Lang.worthToday : Lang.plainValue, diamondWorth);
    // Without a text id the label shows the bare time, and it is hidden when the end is reached.
    showTimeLeft(this.m_txt_Time, endOf(data));
    this.m_list_Rebate.array = claimedLast(targetRows(idOf(data), dataOf(data), diamondWorth, data.claimed));
    // The id goes along to tell which activity the dots are wanted for.
    getEntityPoint([isDaily ? 'rd_twoRechargeTotal' : 'rd_rechargeTotal'], [{ actId: idOf(data) }]);
  }

  set rd_rechargeTotalList(flags: readonly boolean[]) {
    layDots(this.m_list_Rebate, flags);
  }
  set rd_twoRechargeTotalList(flags: readonly boolean[]) {
    layDots(this.m_list_Rebate, flags);
  }
}

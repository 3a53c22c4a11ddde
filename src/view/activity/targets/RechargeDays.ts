/*
 * Shows sample goods and a list of rewards whose progress is a number of days, not a worth.
 * targetRows builds the rows from the activity's data and the claimed places, and claimedLast
 * moves the claimed ones to the end. Flags for rd_rechargeDays are laid by place on the list as it
 * then stands.
 */
import { getEntityPoint } from '../../../core/model/commands';
import { screens } from '../../../defs/screens/screens';
import type { Shown } from '../../../model/activity/kinds';
import { RechargeDaysUI } from '../../../ui/activity';
import { activityPage } from '../shared/activityPage';
import { targetRows } from '../shared/claimRow';
import { itemCells } from '../shared/items';
import { bannerOf, dataOf, idOf } from '../shared/record';
import { claimedLast, layDots } from '../shared/rows';

/** Rewards for paying on several days. */
export class RechargeDays extends activityPage(RechargeDaysUI) {
  static url = screens.RechargeDays.url;
  static info = screens.RechargeDays.info;

  showActivity(data: Shown<'rechargeDays'>): void {
    this.m_img_Bg.skin = bannerOf(data);
    this.m_list_Rewards.array = itemCells(dataOf(data).showItems);
    this.m_list_ChargeItem.array = claimedLast(
      targetRows(idOf(data), dataOf(data), data.exActivity.days, data.claimed),
    );
    getEntityPoint(['rd_rechargeDays']);
  }

  set rd_rechargeDays(flags: readonly boolean[]) {
    layDots(this.m_list_ChargeItem, flags);
  }
}

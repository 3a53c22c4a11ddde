/*
 * Picks the look and the length of the page from the worth paid today: tierOfWorth turns it into a
 * picture name's ending, the title's x and the number of rows to show. Flags that reach
 * rd_everydayRecharge are then laid on these rows by place.
 */
import { getEntityPoint } from '../../../core/model/commands';
import { screens } from '../../../defs/screens/screens';
import type { Shown } from '../../../model/activity/kinds';
import { EveryDayRechargeUI } from '../../../ui/activity';
import { activityPage } from '../shared/activityPage';
import { targetRows } from '../shared/claimRow';
import { itemCells } from '../shared/items';
import { activityPicture, bannerPath, dataOf, idOf } from '../shared/record';
import { claimedLast, layDots } from '../shared/rows';
import { tierOfWorth } from './worthTiers';

/** Rewards for what is paid today. */
export class EveryDayRecharge extends activityPage(EveryDayRechargeUI) {
  static url = screens.EveryDayRecharge.url;
  static info = screens.EveryDayRecharge.info;

  showActivity(data: Shown<'everydayRecharge'>): void {
    const { diamondWorth = 0 } = data.exActivity;
    const { picture, rows, titleX } = tierOfWorth(diamondWorth);
    this.m_img_Bg.skin = bannerPath(`mrkj_banner_${picture}`);
    this.m_img_BannerTitle.skin = activityPicture(`mrkj_text_${picture}`);
    this.m_img_BannerTitle.x = titleX;
    this.m_list_Rewards.array = itemCells(dataOf(data).showItems.map(([id]) => id));
    // The cut comes before the sort. With 3 rows to show and row 0 claimed, the list reads 1, 2,
    // 0; sorting first would push row 0 out of the cut and let row 3 in.
    this.m_list_ChargeItem.array = claimedLast(
      targetRows(idOf(data), dataOf(data), diamondWorth, data.claimed).slice(0, rows),
    );
    getEntityPoint(['rd_everydayRecharge']);
  }

  /** The HUD tells a single flag under the same key. */
  set rd_everydayRecharge(flags: readonly boolean[] | boolean) {
    if (typeof flags === 'object') layDots(this.m_list_ChargeItem, flags);
  }
}

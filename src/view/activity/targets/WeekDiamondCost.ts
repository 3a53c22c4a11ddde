/*
 * Serves two types of activity with one page, one that counts diamonds spent and one that counts
 * score. The type picks the icon beside the sum and the name of the red dots; the rows are built
 * in the same way for both. Either setter lays its flags by place on the one list, so the list is
 * filled before the dots are asked for.
 */
import { getEntityPoint } from '../../../core/model/commands';
import { newActivityTypeKey as type } from '../../../defs/enums/activities';
import { spItemIdKey as item } from '../../../defs/enums/items';
import * as Lang from '../../../defs/lang';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import type { Shown } from '../../../model/activity/kinds';
import { SECOND } from '../../../rules/time/serverDays';
import { WeekDiamondCostUI } from '../../../ui/activity';
import { activityPage } from '../shared/activityPage';
import { targetRows } from '../shared/claimRow';
import { iconOf } from '../shared/items';
import { bannerOf, dataOf, idOf, typeOf } from '../shared/record';
import { claimedLast, layDots } from '../shared/rows';
import { inWords } from '../shared/timeLeft';

/** Rewards for the diamonds, or the score, spent in a week. */
export class WeekDiamondCost extends activityPage(WeekDiamondCostUI) {
  static url = screens.WeekDiamondCost.url;
  static info = screens.WeekDiamondCost.info;

  showActivity(data: Shown<'weekDiamondCost'>): void {
    const isDiamonds = typeOf(data) === type.weekDiamondCost;
    // Before anything is spent these fields may be absent, and the page then shows 0.
    const { allCost = 0, leftTime = 0 } = data.exActivity;
    this.m_img_CostItem.skin = iconOf(isDiamonds ? item.diamond : item.dScore);
    this.m_txt_CostDiamond.text = allCost;
    // leftTime is scaled by SECOND because inWords takes milliseconds. The text is written once
    // and does not count down.
    this.m_txt_EndTime.text = getLang(Lang.passTimeLeft, inWords(leftTime * SECOND));
    this.m_img_Bg.skin = bannerOf(data);
    this.m_list_Rebate.array = claimedLast(targetRows(idOf(data), dataOf(data), allCost, data.claimed));
    getEntityPoint([isDiamonds ? 'rd_weekDiamondCost' : 'rd_weekDScoreCost']);
  }

  set rd_weekDiamondCost(flags: readonly boolean[]) {
    layDots(this.m_list_Rebate, flags);
  }
  /**
   * The name must match the one asked for in showActivity when the type is not weekDiamondCost.
   */
  set rd_weekDScoreCost(flags: readonly boolean[]) {
    layDots(this.m_list_Rebate, flags);
  }
}

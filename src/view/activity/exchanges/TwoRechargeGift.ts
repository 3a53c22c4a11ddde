/*
 * Lists the offered packs of one activity with the cheapest first, and closes itself when nothing
 * is offered. The red dot flags have a setter of their own, which lays them on the rows of the
 * same list.
 */
import { getEntityPoint } from '../../../core/model/commands';
import { screens } from '../../../defs/screens/screens';
import type { Shown } from '../../../model/activity/kinds';
import { TwoRechargeGiftUI } from '../../../ui/activity';
import { activityPage } from '../shared/activityPage';
import { idOf } from '../shared/record';
import { layDots } from '../shared/rows';
import { giftRows } from './giftCell';

/** Lucky boxes, whose contents come by chance. */
export class TwoRechargeGift extends activityPage(TwoRechargeGiftUI) {
  static url = screens.TwoRechargeGift.url;
  static info = screens.TwoRechargeGift.info;

  showActivity(data: Shown<'twoExchangeLimit'>): void {
    if (data.offered.length === 0) return this.closeItself();
    this.m_list_Gift.array = giftRows(data);
    // The last box ends in the sky above the castle.
    this.m_img_Castle.visible = data.offered.length === 1;
    // Asked for once the rows stand, with the id of the activity whose packs are shown.
    getEntityPoint(['rd_twoExchangeLimit'], [{ actId: idOf(data) }]);
  }

  set rd_twoExchangeLimitList(flags: readonly boolean[]) {
    layDots(this.m_list_Gift, flags);
  }
}

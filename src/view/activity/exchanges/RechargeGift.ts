/*
 * Fills the list of packs on offer and asks for their dots, which come back through the
 * `rd_exchangeLimitList` setter. The list is filled first, so the flags find their rows.
 */
import { getEntityPoint } from '../../../core/model/commands';
import { screens } from '../../../defs/screens/screens';
import type { Shown } from '../../../model/activity/kinds';
import { RechargeGiftUI } from '../../../ui/activity';
import { noteWhenEmpty } from '../../../widgets/controls/emptyNote';
import { activityPage } from '../shared/activityPage';
import { idOf } from '../shared/record';
import { layDots } from '../shared/rows';
import { giftRows } from './giftCell';

/** Packs that come on sale as the player grows, each once. */
export class RechargeGift extends activityPage(RechargeGiftUI) {
  static url = screens.RechargeGift.url;
  static info = screens.RechargeGift.info;

  showActivity(data: Shown<'exchangeLimit'>): void {
    this.m_list_Gift.array = giftRows(data);
    // The note depends on `offered`, the packs open to the player now, and is told again on each
    // update.
    noteWhenEmpty(this.m_list_Gift, data.offered.length === 0);
    // The request names the activity, so the flags that return belong to this one.
    getEntityPoint(['rd_exchangeLimit'], [{ actId: idOf(data) }]);
  }

  set rd_exchangeLimitList(flags: readonly boolean[]) {
    layDots(this.m_list_Gift, flags);
  }
}

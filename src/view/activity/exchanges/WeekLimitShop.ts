/*
 * Shows the weekly goods, the player's balances and a countdown to the week's end. When the
 * countdown ends the activity is asked for again; each showing rebuilds the rows and starts a new
 * countdown, so the page goes on into the next week by itself.
 */
import { localStore } from '../../../core/base/localStore';
import { LocalKeys } from '../../../defs/consts/storage';
import { spItemIdKey as item } from '../../../defs/enums/items';
import { screens } from '../../../defs/screens/screens';
import type { Shown } from '../../../model/activity/kinds';
import { clock } from '../../../platform/clock/Clock';
import { usedOf } from '../../../rules/activity/limits';
import { formatByWan } from '../../../rules/text/numbers';
import { WeekLimitShopUI } from '../../../ui/activity';
import { countDown } from '../../../widgets/text/countDown';
import { activityPage } from '../shared/activityPage';
import { dataOf, idOf } from '../shared/record';
import { inWords } from '../shared/timeLeft';
import type { WeekGoods } from './WeekLimitShopItem';

/** How long to wait before asking again, when the server's new week has not begun with the countdown's end. */
const ASK_AGAIN = 5000;

/** Cheap goods of which each week has only a few. */
export class WeekLimitShop extends activityPage(WeekLimitShopUI) {
  static url = screens.WeekLimitShop.url;
  static info = screens.WeekLimitShop.info;

  /**
   * Minus infinity makes the first wait come out as zero, so the first request is not held back.
   */
  private m_askedAt = -Infinity;

  showActivity(data: Shown<'weekLimitShop'>): void {
    const { bagData, userActivity, weekEnd } = data;
    this.m_txt_Diamond.text = formatByWan(bagData[item.diamond]);
    this.m_txt_Gold.text = formatByWan(bagData[item.gold]);
    this.m_txt_Score.text = formatByWan(bagData[item.dScore]);
    // The index is the place in the exchange table. It finds the purchase count in the rewards and
    // later names the offer in the order, so the rows must keep the table's order.
    this.m_list_Goods.array = dataOf(data).exchange.map((exchange, index): WeekGoods => {
      return {
        exchange,
        bagData,
        index,
        activityId: idOf(data),
        buyTimes: usedOf(userActivity?.rewards, index),
      };
    });
    // A request still waiting from an earlier showing is dropped, as new data has just come.
    clock.timers.clear(this, this.askForNewWeek);
    countDown(this.m_txt_RefreshTime, weekEnd, inWords, () => {
      // If the last request was at 10000 and the countdown ends at 12000, the next waits 3000.
      clock.timers.once(Math.max(0, this.m_askedAt + ASK_AGAIN - clock.now), this, this.askForNewWeek);
    });
    localStore.set(LocalKeys.weekLimitShopRd, true);
  }

  private askForNewWeek(): void {
    this.m_askedAt = clock.now;
    this.askActivity();
  }
}

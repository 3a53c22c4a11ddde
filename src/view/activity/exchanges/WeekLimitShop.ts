/** How long to wait before asking again, when the server's new week has not begun with the countdown's end. */
const ASK_AGAIN = 5000;

/** Cheap goods of which each week has only a few. */
export class WeekLimitShop extends activityPage(WeekLimitShopUI) {
  static url = screens.WeekLimitShop.url;
  static info = screens.WeekLimitShop.info;

  private m_askedAt = -Infinity;

  showActivity(data: Shown<'weekLimitShop'>): void {
    const { bagData, userActivity, exActivity } = data;
    this.m_txt_Diamond.text = byWan(bagData[item.diamond]);
    this.m_txt_Gold.text = byWan(bagData[item.gold]);
    this.m_txt_Score.text = byWan(bagData[item.dScore]);
    this.m_list_Goods.array = dataOf(data).exchange.map((exchange, index): WeekGoods => {
      return { exchange, bagData, index, activityId: idOf(data), buyTimes: usedOf(userActivity?.rewards, index) };
    });
    clock.timers.clear(this, this.askForNewWeek);
    countDown(this.m_txt_RefreshTime, fromNow(exActivity.leftTime), inWords, () => {
      clock.timers.once(Math.max(0, this.m_askedAt + ASK_AGAIN - clock.now), this, this.askForNewWeek);
    });
    localStore.set(LocalKeys.weekLimitShopRd, true);
  }

  private askForNewWeek(): void {
    this.m_askedAt = clock.now;
    this.askActivity();
  }
}

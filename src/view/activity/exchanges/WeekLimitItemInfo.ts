const LANG = { info: 3277 };

export class WeekLimitItemInfo extends countDialog(WeekLimitItemInfoUI) {
  static url = screens.WeekLimitItemInfo.url;

  declare private m_data: WeekGoods;

  override onOpened(data: WeekGoods): void {
    this.m_data = data;
    const { exchange, buyTimes } = data;
    this.showGoods(itemCell(...exchange.items[0]), exchange.costItems[0], capOf(exchange) - buyTimes);
    this.m_txt_Info.text = getLang(LANG.info);
  }

  onClickSure(): void {
    const { activityId, index } = this.m_data;
    exeCmd(cmdID.receive, { id: activityId, index: `${index}_${this.quantity.count}` });
    this.close();
  }
}

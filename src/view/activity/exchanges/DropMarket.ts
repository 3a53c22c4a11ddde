export const marketRows = (data: Shown<'dropItemExchange'>): ExchangeRow[] =>
  exchangeRows(data, dataOf(data).exchange, data.userActivity?.rewards);

/** Where the bosses' drops are exchanged. */
export class DropMarket extends DropMarketUI {
  static url = screens.DropMarket.url;

  override onAwake(): void {
    this.watch('activityEntity', prop_ActivityEntity);
    this.watch('pointEntity', prop_PointEntity);
    tipItems(this);
  }

  override onOpened({ listData, title }: { listData: ExchangeRow[]; title: string }): void {
    this.m_txt_Title.text = title;
    this.showRows(listData);
  }

  set cp_activityInfo(data: ShowData) {
    if (typeOf(data) === type.dropItemExchange) this.showRows(marketRows(data as Shown<'dropItemExchange'>));
  }

  private showRows(rows: ExchangeRow[]): void {
    this.m_list_Exchange.array = rows;
    getEntityPoint(['rd_dropItemExchange']);
  }

  set rd_dropItemExchangeList(flags: readonly boolean[]) {
    layDots(this.m_list_Exchange, flags);
  }
}

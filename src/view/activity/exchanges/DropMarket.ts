/*
 * Lists the trades that take the bosses' drops. The opener passes in the first rows and the title;
 * after that the dialog watches the activity data itself and rebuilds its rows on each update.
 * Both ways go through `showRows`, which also asks for the dots again.
 */
import { getEntityPoint } from '../../../core/model/commands';
import { newActivityTypeKey as type } from '../../../defs/enums/activities';
import { prop_ActivityEntity } from '../../../defs/models/activityEntity';
import { prop_PointEntity } from '../../../defs/models/pointEntity';
import { screens } from '../../../defs/screens/screens';
import type { ShowData } from '../../../model/activity/ActivityBase';
import type { Shown } from '../../../model/activity/kinds';
import { DropMarketUI } from '../../../ui/activity';
import { tipItems } from '../shared/items';
import { dataOf, typeOf } from '../shared/record';
import { layDots } from '../shared/rows';
import { exchangeRows, type ExchangeRow } from './CollectExchangeItem';

/**
 * Used counts come from `rewards` in the player's record, which may be absent. `isFollowed` is
 * left unset, which makes the cell use the drop cap and hide the follow box.
 */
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
    // Other activities' data arrives through the same setter, so the type is checked before the
    // cast.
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

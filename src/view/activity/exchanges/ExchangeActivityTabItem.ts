/*
 * Draws one tab of the exchange hub from its row: title, selected state and dot. The hub decides
 * which tab is selected and hands over new rows when that changes.
 */
import type { BasicData } from '../../../model/activity/ActivityBase';
import { ExchangeActivityTabItemUI } from '../../../ui/activity';
import { hangRowDots, showRowDot, type Dotted } from '../shared/rows';

export type ExchangeTab = BasicData & Dotted & { isSelect: boolean };

export class ExchangeActivityTabItem extends ExchangeActivityTabItemUI {
  declare dataSource: ExchangeTab;

  override onAwake(): void {
    hangRowDots(this, this.m_btn_Tab);
  }

  dataChanged(): void {
    this.m_btn_Tab.label = this.dataSource.title;
    this.m_btn_Tab.selected = this.dataSource.isSelect;
    showRowDot(this);
  }
}

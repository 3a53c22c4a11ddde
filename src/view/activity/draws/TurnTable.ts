/*
 * Shows the task wheel and spins it to the cell of the prize won, which it finds by comparing the
 * prize with the items showActivity stored.
 */
import { getEntityPoint } from '../../../core/model/commands';
import { screens } from '../../../defs/screens/screens';
import type { Shown } from '../../../model/activity/kinds';
import type { Good, Goods } from '../../../rules/activity/forms';
import { TurnTableUI } from '../../../ui/activity';
import { hangDots } from '../../../widgets/controls/redDots';
import { taskWheel } from './taskWheel';
import { cellOf } from './Wheel';

/** The turntable of the daily tasks. */
export class TurnTable extends taskWheel(TurnTableUI) {
  static url = screens.TurnTable.url;
  static info = screens.TurnTable.info;

  private m_items: Goods = [];

  override onAwake(): void {
    hangDots(this, { rd_turnTableReceive: [this.m_img_Turn, 'round'] });
  }

  showActivity(data: Shown<'turnTable'>): void {
    this.m_items = data.items;
    this.showWheel(data);
    getEntityPoint(['rd_turnTable']);
  }

  showPrize(prize: Good): void {
    // cellOf compares id and count over eight cells, takes the last match, and falls back to cell
    // 0 when none fits.
    this.wheel.spinTo(cellOf(this.m_items, prize), prize);
  }
}

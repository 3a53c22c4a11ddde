/*
 * Shows a wheel whose won cells turn grey, without greying the newest one before the light gets
 * there. showActivity stores the won cell indexes, onClickTurn notes how many there were before
 * the spin, and showPrize lifts that limit once the wheel arrives.
 */
import { getEntityPoint } from '../../../core/model/commands';
import { activityTaskTypeKey } from '../../../defs/enums/tasks';
import { screens } from '../../../defs/screens/screens';
import type { Shown } from '../../../model/activity/kinds';
import type { Good } from '../../../rules/activity/forms';
import { OnLineTurnTableUI } from '../../../ui/activity';
import { hangDots } from '../../../widgets/controls/redDots';
import { taskWheel } from './taskWheel';

/** The turntable of the time online. Each of its cells is won once. */
export class OnLineTurnTable extends taskWheel(OnLineTurnTableUI) {
  static url = screens.OnLineTurnTable.url;
  static info = screens.OnLineTurnTable.info;

  private m_isGetIndexArr: readonly number[] = [];
  /** While a spin runs, only what was won before it is grey. */
  private m_wonBefore = Infinity;

  override onAwake(): void {
    hangDots(this, { rd_specialTurnTableReceive: [this.m_img_Turn, 'round'] });
  }

  showActivity(data: Shown<'specialTurnTable'>): void {
    this.m_isGetIndexArr = data.userActivity?.rewards ?? [];
    this.showWheel(data, activityTaskTypeKey.onlineTime);
    this.greyWon();
    getEntityPoint(['rd_specialTurnTable']);
  }

  private greyWon(): void {
    // With [3, 0] won before the click and [3, 0, 5] after it, cells 3 and 0 are grey and 5 waits.
    // Infinity takes the whole list.
    const won = this.m_isGetIndexArr.slice(0, this.m_wonBefore);
    this.cells.forEach((cell, i) => (cell.m_grp_Content.gray = won.includes(i)));
  }

  override onClickTurn(): void {
    this.m_wonBefore = this.m_isGetIndexArr.length;
    super.onClickTurn();
  }

  showPrize(prize: Good): void {
    // The last index is taken as the cell just won, so the list must already hold the new win.
    this.wheel.spinTo(this.m_isGetIndexArr.at(-1) ?? 0, prize, () => {
      this.m_wonBefore = Infinity;
      this.greyWon();
    });
  }
}

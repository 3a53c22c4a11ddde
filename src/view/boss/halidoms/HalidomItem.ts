/*
 * Draws a halidom cell that counts down to the end of its guard and then swaps the time for the
 * unlock text. A tap opens the box dialog for the cell's item id.
 */
import { newDate } from '../../../core/base/serverClock';
import { Scene } from '../../../core/screen/Scene';
import { prop_PointEntity as dot } from '../../../defs/models/pointEntity';
import { screens } from '../../../defs/screens/screens';
import type { Halidom } from '../../../model/fieldPk/halidoms';
import { ItemData } from '../../../rules/item/ItemData';
import { addSeconds } from '../../../rules/time/serverDays';
import { HalidomItemUI } from '../../../ui/zel';
import { countDown } from '../../../widgets/text/countDown';
import type { Marked } from '../world/markCells';

const DOT = [126, 0] as const;

/** A halidom, with how long it must still be guarded. */
export class HalidomItem extends HalidomItemUI {
  /** The cell notes when the guard ends, so that a later drawing does not begin to count anew. */
  declare dataSource: Halidom & Marked & { unlockTime?: Date };

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: DOT }]);
  }

  dataChanged(index: number): void {
    const halidom = this.dataSource;
    // With 60 seconds left at 12:00:00 the end is fixed at 12:01:00, and a redraw at 12:00:20
    // counts the remaining 40 seconds instead of 60 again.
    halidom.unlockTime ??= addSeconds(newDate(), halidom.leftTime);
    this.m_item_Icon.dataChanged(index, new ItemData(halidom.itemCfg));
    // Set before the countdown starts, because an earlier drawing may have left the unlock text
    // showing; the end callback then hides the time.
    this.showGuarded(true);
    countDown(this.m_txt_Time, halidom.unlockTime, undefined, () => this.showGuarded(false));
    this.setupRedPoint(dot.rd_default1, halidom.red === true);
  }

  private showGuarded(isGuarded: boolean): void {
    this.m_txt_Time.visible = isGuarded;
    this.m_txt_Unlock.visible = !isGuarded;
  }

  onClickBg(): void {
    Scene.loadDialog(screens.HalidomBox.url, false, this.dataSource.itemId);
  }
}

import { clock } from '../../platform/clock/Clock';
import type { KeyAnimation } from '../../platform/layout/KeyAnimation';
import { BattleLoadUI } from '../../ui/zel';
import { playOnce } from '../controls/oneShot';
import { bannerTop } from './bannerTop';

/** The banner that names the opponent at the start of a battle. */
export class BattleLoad extends BattleLoadUI {
  /** The one that shows. */
  static shown: BattleLoad | undefined;
  declare ani1: KeyAnimation;

  dataChanged(title: string): void {
    BattleLoad.shown = this;
    this.top = bannerTop();
    this.m_txt_Title.text = title;
    playOnce(this, () => this.destroy());
  }

  /** Keeps the title right above a height of the stage that changes while the view moves. */
  keepAbove(endNow: () => number | undefined): void {
    this.goAlong(endNow);
    clock.timers.frameLoop(1, this, this.goAlong, endNow);
  }

  private goAlong(endNow: () => number | undefined): void {
    const end = endNow();
    const { m_txt_Title: title } = this;
    // It comes larger than it stays, but its middle stands still.
    const half = title.height / 2;
    if (end !== undefined) this.top += end - half - title.toStage({ x: 0, y: half }).y;
  }

  override onDestroy(): void {
    if (BattleLoad.shown === this) BattleLoad.shown = undefined;
  }
}

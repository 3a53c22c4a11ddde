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

  /** Keeps the middle of the title at a height of the stage that changes while the view moves. */
  keepAt(middleNow: () => number | undefined): void {
    this.goAlong(middleNow);
    clock.timers.frameLoop(1, this, this.goAlong, middleNow);
  }

  private goAlong(middleNow: () => number | undefined): void {
    const middle = middleNow();
    const { m_txt_Title: title } = this;
    if (middle !== undefined) this.top += middle - title.toStage({ x: 0, y: title.height / 2 }).y;
  }

  override onDestroy(): void {
    if (BattleLoad.shown === this) BattleLoad.shown = undefined;
  }
}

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

  override onDestroy(): void {
    if (BattleLoad.shown === this) BattleLoad.shown = undefined;
  }
}

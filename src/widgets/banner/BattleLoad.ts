import type { KeyAnimation } from '../../platform/layout/KeyAnimation';
import { BattleLoadUI } from '../../ui/zel';
import { playOnce } from '../controls/oneShot';
import { bannerTop } from './bannerTop';

/** Says at the start of a battle against whom it goes. */
export class BattleLoad extends BattleLoadUI {
  declare ani1: KeyAnimation;

  dataChanged(title: string): void {
    this.top = bannerTop();
    this.m_txt_Title.text = title;
    playOnce(this, () => this.destroy());
  }
}

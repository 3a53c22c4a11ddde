import type { KeyAnimation } from '../../platform/layout/KeyAnimation';
import { stage } from '../../platform/stage/Stage';
import { platform } from '../../core/bridge/platform';
import { BossWarningUI } from '../../ui/zel';
import { battle } from '../../rules/battle';
import { playOnce } from '../controls/oneShot';
import { bannerShift } from './bannerTop';

/** Warns of a boss that comes. */
export class BossWarning extends BossWarningUI {
  declare ani1: KeyAnimation;
  private pausesAI = false;

  /** With the flag nobody in the battle acts until the warning is over. */
  dataChanged(pausesAI: boolean): void {
    const { srHeight } = platform;
    // The name of the boss shows below the warning, at the place of banners.
    this.y = bannerShift();
    if (srHeight) {
      this.m_img_Bg.y = -srHeight - this.y;
      this.m_img_Bg.height = stage.height;
    }
    this.pausesAI = pausesAI;
    if (pausesAI) battle.enableAI(false);
    playOnce(this, () => this.destroy());
  }

  override onDestroy(): void {
    if (this.pausesAI) battle.enableAI(true);
  }
}

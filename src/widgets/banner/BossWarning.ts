import type { KeyAnimation } from '../../platform/layout/KeyAnimation';
import { stage } from '../../platform/stage/Stage';
import { platform } from '../../core/bridge/platform';
import { BossWarningUI } from '../../ui/zel';
import { battle } from '../../rules/battle';
import { playOnce } from '../controls/oneShot';

/** Warns of a boss that comes. */
export class BossWarning extends BossWarningUI {
  declare ani1: KeyAnimation;
  private pausesAI = false;

  /** With the flag nobody in the battle acts until the warning is over. */
  dataChanged(pausesAI: boolean): void {
    if (platform.srHeight) {
      this.m_img_Bg.y = stage.designHeight - stage.height;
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

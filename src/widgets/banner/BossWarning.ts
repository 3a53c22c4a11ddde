import type { KeyAnimation } from '../../platform/layout/KeyAnimation';
import { stage } from '../../platform/stage/Stage';
import { platform } from '../../core/bridge/platform';
import { BossWarningUI } from '../../ui/zel';
import { battle } from '../../rules/battle';
import { playOnce } from '../controls/oneShot';

/** How much higher it stands when somebody speaks below: above the boss's name. */
const RAISED = 166;

interface Warning {
  /** Nobody in the battle acts until the warning is over. */
  controlAI: boolean;
  isTalkedOver: boolean;
}

/** Warns of a boss that comes. */
export class BossWarning extends BossWarningUI {
  declare ani1: KeyAnimation;
  private pausesAI = false;

  dataChanged({ controlAI, isTalkedOver }: Warning): void {
    if (platform.srHeight) {
      this.m_img_Bg.y = stage.designHeight - stage.height;
      this.m_img_Bg.height = stage.height;
    }
    if (isTalkedOver) {
      this.y -= RAISED;
      this.m_img_Bg.y += RAISED;
    }
    this.pausesAI = controlAI;
    if (controlAI) battle.enableAI(false);
    playOnce(this, () => this.destroy());
  }

  override onDestroy(): void {
    if (this.pausesAI) battle.enableAI(true);
  }
}

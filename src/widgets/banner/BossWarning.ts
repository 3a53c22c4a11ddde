import type { KeyAnimation } from '../../platform/layout/KeyAnimation';
import { stage } from '../../platform/stage/Stage';
import { platform } from '../../core/bridge/platform';
import { BossWarningUI } from '../../ui/zel';
import { battle } from '../../rules/battle';
import { playOnce } from '../controls/oneShot';

/** How much higher it stands when there is something below: above the boss's name, or above the fight's own buttons. */
const RAISED = { speech: 166, buttons: 82 } as const;
export type BelowWarning = keyof typeof RAISED;

interface Warning {
  /** Nobody in the battle acts until the warning is over. */
  controlAI: boolean;
  below?: BelowWarning;
}

/** Warns of a boss that comes. */
export class BossWarning extends BossWarningUI {
  declare ani1: KeyAnimation;
  private pausesAI = false;

  dataChanged({ controlAI, below }: Warning): void {
    if (platform.srHeight) {
      this.m_img_Bg.y = stage.designHeight - stage.height;
      this.m_img_Bg.height = stage.height;
    }
    if (below) {
      this.y -= RAISED[below];
      this.m_img_Bg.y += RAISED[below];
    }
    this.pausesAI = controlAI;
    if (controlAI) battle.enableAI(false);
    playOnce(this, () => this.destroy());
  }

  override onDestroy(): void {
    if (this.pausesAI) battle.enableAI(true);
  }
}

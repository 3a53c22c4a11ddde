/*
 * Shows a skill's picture and name in a dialog that springs up to full size, holds still briefly
 * and then closes itself.
 */
import { elasticOut } from '../../platform/clock/ease';
import { tween } from '../../platform/clock/Tween';
import type { Box } from '../../platform/controls/Box';
import { screens } from '../../defs/screens/screens';
import { GetNewSkillUI } from '../../ui/zel';
import { tm } from '../../rules/time/TimeManager';

const GROW_MS = 1000;
const STAY_MS = 500;

interface Params {
  /** Path of the picture. */
  skillIcon: string;
  skillName: string;
}

/** Announces a new skill and goes by itself. */
export class GetNewSkill extends GetNewSkillUI {
  static url = screens.GetNewSkill.url;

  override onOpened({ skillIcon, skillName }: Params): void {
    this.m_img_SkillIcon.skin = skillIcon;
    this.m_txt_Name.text = skillName;
    // Something else may have destroyed the dialog before the delay ends.
    const leave = (): void => {
      if (!this.destroyed) this.close();
    };
    // The stay begins when the growth is done, so closing comes about 1000 + 500 ms after opening.
    tween<Box>(
      this.m_grp_NewSkill,
      { scaleX: 1, scaleY: 1 },
      { ms: GROW_MS, ease: elasticOut, done: () => void tm.later(leave, this, STAY_MS) },
    );
  }
}

/*
 * Shows the outcome of a star raise: the stars and the aptitude limit before and after, and what
 * became of the skill tied to that step. PetUpStar opens it with values it kept from before the
 * raise.
 */
import * as Lang from '../../defs/lang';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { passiveSkill } from '../../rules/text/passiveSkill';
import type { PetSkill } from '../../model/pet/pages';
import { PetStarResultUI } from '../../ui/zel';

interface StarResult {
  curStar: number;
  nextStar: number;
  /** The step's skill was activated. */
  isSuccess: boolean;
  noSkill: boolean;
  skillInfo: PetSkill | undefined;
  curMax: number;
  nextMax: number;
}

/** What a pet's new star has brought. */
export class PetStarResult extends PetStarResultUI {
  static url = screens.PetStarResult.url;

  override onOpened({ curStar, nextStar, isSuccess, noSkill, skillInfo, curMax, nextMax }: StarResult): void {
    this.m_txt_CurStar.text = getLang(Lang.stars, curStar);
    this.m_txt_NextStar.text = getLang(Lang.stars, nextStar);
    this.m_txt_CurZiZhi.text = curMax;
    this.m_txt_NextZiZhi.text = nextMax;
    this.m_txt_NoSkill.visible = noSkill;
    // The three parts exclude each other as PetUpStar fills the flags: no skill at this step, a
    // skill that failed, or a skill that was activated.
    this.m_txt_SkillNotActive.visible = !noSkill && !isSuccess;
    this.m_grp_Skill.visible = isSuccess;
    // Without a skill its group is already hidden, so there is nothing to fill in.
    if (!skillInfo) return;
    const { name, desc, icon } = passiveSkill(skillInfo.skillCfg);
    this.m_img_Skill.skin = icon;
    this.m_txt_SkillName.text = name;
    this.m_txt_SkillDesc.text = desc;
  }
}

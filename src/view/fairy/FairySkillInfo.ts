/*
 * Fills the tip of a skill from the cell record handed over on opening.
 */
import { screens } from '../../defs/screens/screens';
import { FairySkillInfoUI } from '../../ui/zel';
import type { SkillCell } from './skillCell';

/** The tip of a skill's cell. */
export class FairySkillInfo extends FairySkillInfoUI {
  static url = screens.FairySkillInfo.url;

  override onOpened({ bg, icon, name, info, cond, open }: SkillCell): void {
    this.m_img_Border.skin = bg;
    this.m_Img_Skill.skin = icon;
    this.m_txt_Title.text = name;
    this.m_txt_Info.text = info;
    this.m_txt_Cond.text = cond;
    // The condition shows only while the skill is still closed; an open one hides it.
    this.m_txt_Cond.visible = !open;
  }
}

/*
 * Fills one row with a tier's skill: its icon and a text of two lines, tinted by whether the skill
 * is active. Style and width are set once on waking, while dataChanged rebuilds the content from
 * dataSource.
 */
import { ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import {
  t_talismanSkill_desc,
  t_talismanSkill_desc_para,
  t_talismanSkill_icon,
  t_talismanSkill_name,
  t_talismanSkill_name_para,
} from '../../defs/tables/columns';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { TierSkill } from '../../model/achieve/AchieveEntity';
import { AchieveSkillItemUI } from '../../ui/zel';
import { cellText } from '../../rules/text/cellText';
import { span } from '../../rules/text/spans';

const COLOUR = { name: 354, effect: 103, resting: 401 };
const STYLE = 40;
const TEXT_WIDTH = 370;

/** What a tier of fame gives. */
export class AchieveSkill extends AchieveSkillItemUI {
  /**
   * Narrows the inherited type only; with declare, no field is created that could overwrite the
   * base's value.
   */
  declare dataSource: TierSkill;

  override onAwake(): void {
    Object.assign(this.m_div_Desc.style, getStyle(STYLE), { width: TEXT_WIDTH });
  }

  dataChanged(): void {
    const { titleName, isActive, skillInfo: skill } = this.dataSource;
    // A tier without a skill leaves the row untouched.
    if (!skill) return;
    // At rest both roles share one colour, so the whole text looks alike.
    const [name, effect] = isActive ? [COLOUR.name, COLOUR.effect] : [COLOUR.resting, COLOUR.resting];
    const parts = [
      [cellText(skill[t_talismanSkill_name], skill[t_talismanSkill_name_para]), name],
      [isActive ? getLang(Lang.active) : getLang(Lang.comesWith, titleName), effect],
      [getLang(Lang.effect), name],
      [cellText(skill[t_talismanSkill_desc], skill[t_talismanSkill_desc_para]), effect],
    ] as const;
    // The order of parts matters: name and state form the first line, the effect's label and its
    // description the second.
    const [title, when, word, what] = parts.map(([text, colour]) => span(text, colour));
    this.m_img_Icon.skin = getResPath(ResType.rt_skillIcon, skill[t_talismanSkill_icon] ?? 0);
    this.m_div_Desc.innerHTML = `${title}${when}<br>${word}${what}`;
  }
}

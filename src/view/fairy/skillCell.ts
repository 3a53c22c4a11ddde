import { Scene } from '../../core/screen/Scene';
import { ResType } from '../../defs/consts/resources';
import { screens } from '../../defs/screens/screens';
import { t_skill_desc, t_skill_icon, t_skill_name } from '../../defs/tables/columns';
import { getResPath } from '../../defs/util/resPath';
import type { SkillRows } from '../../model/fairy/awakening';
import { cellText } from '../../rules/text/cellText';
import { passiveSkill } from '../../rules/text/passiveSkill';

/** What a skill's cell and its tip show. */
export interface SkillCell {
  /** Pictures of the border and the skill. */
  bg: string;
  icon: string;
  name: string;
  info: string;
  /** What opens it. */
  cond: string;
  open: boolean;
  /** A tap opens the tip. */
  touch: boolean;
}

export const border = (id: number): string => getResPath(ResType.rt_itemBorder, id);
export const skillIcon = (id: number | string = 0): string => getResPath(ResType.rt_skillIcon, id);

export function describe({
  skillCfg,
  talismanSkillCfg: gift,
}: Partial<SkillRows>): Pick<SkillCell, 'icon' | 'name' | 'info'> {
  if (gift) {
    const { icon, name, desc } = passiveSkill(gift);
    return { icon, name, info: desc };
  }
  return {
    icon: skillIcon(skillCfg?.[t_skill_icon]),
    name: cellText(skillCfg?.[t_skill_name]),
    info: cellText(Number(skillCfg?.[t_skill_desc])),
  };
}

/** Celebrates a new skill, if there is one. */
export function announce(skill: Partial<SkillRows> = {}): void {
  if (!skill.skillCfg && !skill.talismanSkillCfg) return;
  const { icon, name } = describe(skill);
  Scene.loadDialog(screens.GetNewSkill.url, false, { skillIcon: icon, skillName: name });
}

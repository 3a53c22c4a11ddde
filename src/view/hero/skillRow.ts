import type { Label } from '../../platform/controls/Label';
import type { Picture } from '../../platform/controls/Picture';
import { ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { t_skill_icon, t_skill_name } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { SkillPlace } from '../../model/hero/skills';
import { skillText } from './skillText';

/** Levels beyond this one are those of a magister. */
export const MAGIC = 200;

interface SkillRow {
  readonly m_img_Icon: Picture;
  readonly m_txt_Name: Label;
  readonly m_txt_Info: Label;
}

/** Draws a skill of any hero: its picture, its name with the level, and what it does at `level`. */
export function showSkill(row: SkillRow, skill: SkillPlace, isMagic: boolean, level: number): void {
  const { skillCfg, skillLv } = skill;
  if (!skillCfg) return;
  const rank = isMagic ? getLang(Lang.magicLevel, (skillLv - MAGIC) * 10) : getLang(Lang.level, skillLv);
  row.m_img_Icon.skin = getResPath(ResType.rt_skillIcon, skillCfg[t_skill_icon] ?? 0);
  row.m_txt_Name.text = `${getLang(skillCfg[t_skill_name] ?? 0)} ${rank}`;
  row.m_txt_Info.text = skillText(skillCfg, level, skillLv);
}

import { ResType } from '../../defs/consts/resources';
import type { Row } from '../../defs/tables/access';
import {
  t_talismanSkill_desc,
  t_talismanSkill_desc_para,
  t_talismanSkill_icon,
  t_talismanSkill_name,
  t_talismanSkill_name_para,
} from '../../defs/tables/columns';
import { getResPath } from '../../defs/util/resPath';
import { cellText } from './cellText';

/** Name, description and icon of a skill of a pet, a partner or a rank. */
export const passiveSkill = (skill: Row<'t_talismanSkill'>) => ({
  name: cellText(skill[t_talismanSkill_name], skill[t_talismanSkill_name_para]),
  desc: cellText(skill[t_talismanSkill_desc], skill[t_talismanSkill_desc_para]),
  icon: getResPath(ResType.rt_skillIcon, skill[t_talismanSkill_icon] ?? 0),
});

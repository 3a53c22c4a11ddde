/** Name, description and icon of a skill of a pet, a partner or a rank. */
export const passiveSkill = (skill: Row<'t_talismanSkill'>) => ({
  name: cellText(skill[t_talismanSkill_name], skill[t_talismanSkill_name_para]),
  desc: cellText(skill[t_talismanSkill_desc], skill[t_talismanSkill_desc_para]),
  icon: getResPath(ResType.rt_skillIcon, skill[t_talismanSkill_icon] ?? 0),
});

/*
 * Takes a Skill object for each listed id of a hero or monster and picks out those that can be
 * cast now. Both lists are built through createSkill, which sets the starting cooldown.
 */
import type { Row } from '../../../defs/tables/access';
import { TAP_SKILL } from '../../../defs/consts/world';
import { get_t_monster_skillIds } from '../../../rules/monsters';
import type { HeroEntity } from '../../../model/hero/record/HeroEntity';
import { Skill } from './Skill';

function createSkill(id: number, level: number): Skill {
  const skill = Skill.take(id, level);
  // Such a skill starts on its full cooldown, so isReady refuses it until curCD is down to 0.
  if (skill.firstCD) skill.curCD = skill.cd;
  return skill;
}

/** The skills that a hero has opened. */
export function getRoleSkillList(hero: HeroEntity): Skill[] {
  const { skillIds, skillLevels } = hero;
  const skills: Skill[] = [];
  for (const [place, id] of skillIds.entries()) {
    const level = skillLevels[place];
    // Level 0 or a missing level skips the skill, but places still count in skillIds: without the
    // first skill, none is marked as normal.
    if (!level) continue;
    const skill = createSkill(id, level);
    skill.isNormalSkill = place === 0;
    skills.push(skill);
  }
  return skills;
}

export function getMonsterSkillList(monster: Row<'t_monster'>): Skill[] {
  return get_t_monster_skillIds(monster).map((id) => createSkill(id, 1));
}

export const isReady = (skill: Skill): boolean =>
  skill.id !== TAP_SKILL && skill.skillType === 0 && skill.curCD <= 0;

/** The skills that can be cast now. */
export function getCanExeSkills(skills: readonly Skill[]): Skill[] {
  return skills.filter(isReady);
}

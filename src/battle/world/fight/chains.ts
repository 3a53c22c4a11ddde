/*
 * Lets one cast lead to others: useSkill calls in here once it has dealt or scheduled its own
 * hurt, and a released skill goes back through useSkill, so it may release further ones.
 */
import type { Entity } from '../../../core/ecs/Entity';
import { getItemById } from '../../../defs/tables/access';
import { cfg_t_hero, t_hero_skillIds } from '../../../defs/tables/columns';
import { useSkill } from './cast';
import { fightOf, roleOf } from './componentsOf';
import { setOff } from './nesting';
import type { Skill } from './Skill';

/** After a cast, each gate skill that it names may release one of the hero's skills. */
export function useAffixSkill(skill: Skill, from: Entity, to: readonly Entity[]): void {
  const skills = fightOf(from)?.skills;
  const role = roleOf(from);
  if (!skills || !role) return;
  for (const gateId of skill.affixSkillIds) {
    const gate = skills.find(({ id }) => id === gateId);
    if (!gate?.isSkillSucc) continue;
    // skillOrder counts from 1, so a gate with order 2 releases the hero's skill at index 1.
    const releasedId = getItemById(cfg_t_hero, role.tempId)?.[t_hero_skillIds]?.[gate.skillOrder - 1];
    const released = skills.find(({ id }) => id === releasedId);
    if (released) setOff(() => useSkill(released, from, to));
  }
}

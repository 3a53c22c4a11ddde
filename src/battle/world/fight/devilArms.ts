import { type Entity, NOBODY } from '../../../core/ecs/Entity';
import { CpType } from '../../../defs/enums/world';
import { iterItems } from '../../../defs/tables/access';
import { cfg_t_magicKing, t_magicKing_skills } from '../../../defs/tables/columns';
import type { CTargetFind } from '../find/CTargetFind';
import { STargetFind } from '../find/STargetFind';
import { RoleWorld } from '../RoleWorld';
import { fightOf, roleOf } from './componentsOf';
import { HurtData } from './HurtData';
import { doHurtOne } from './hurt';
import { showHurt } from './showHurt';
import type { Skill } from './Skill';

/** The skills of the devil arms that strike beside a cast. */
const STRIKES = [1501, 1502, 1503, 1504] as const;
/** The one that also answers hits. */
export const COUNTER = 1504;

export const isDevilSkill = (id: number): boolean => STRIKES.includes(id as (typeof STRIKES)[number]);

/** Beside a hero's cast his devil arms may strike as well, each at the targets of its own. */
export function useMowangSkill(from: Entity): void {
  const fight = fightOf(from);
  const finder = from.getComponent<CTargetFind>(CpType.TargetFind);
  if (!fight || !finder) return;
  for (const id of STRIKES) {
    for (const skill of fight.skills) {
      if (skill.id === id && skill.curCD <= 0 && skill.isSkillSucc) strike(skill, from, finder);
    }
  }
}

function strike(skill: Skill, from: Entity, finder: CTargetFind): void {
  STargetFind.checkTargets(from, finder, [skill], enemiesOf(from));
  const { targets } = finder;
  finder.targets = NOBODY;
  finder.skill = undefined;
  for (const target of targets) doHurtOne(skill, from, target, true, targets);
  const armId = getMowangArmId(skill.id);
  if (armId !== undefined && targets.length > 0) showArm(skill, from, targets[0], armId);
  skill.curCD = skill.cd;
}

/** Whom the hero was told to attack. */
function enemiesOf(from: Entity): readonly Entity[] {
  const ai = from.getComponent(CpType.AI);
  const id = ai?.get('manual') ? ai.get<{ id?: number | string }>('target')?.id : undefined;
  return id ? RoleWorld.instance.getEntitiesById(id) : NOBODY;
}

/** Shows the affixes of a devil arm over its bearer. */
export function showArm(skill: Skill, from: Entity, target: Entity, armId: string): void {
  const data = HurtData.get();
  data.fromRole = roleOf(from);
  data.targetRole = roleOf(target);
  data.skill = skill;
  data.mowangArmId = armId;
  showHurt(data);
  HurtData.restore(data);
}

/** The devil arm that gives a skill. */
export function getMowangArmId(skillId: number): string | undefined {
  let armId: string | undefined;
  iterItems(cfg_t_magicKing, (arm, id) => {
    if (arm[t_magicKing_skills] !== skillId) return false;
    armId = id;
    return true;
  });
  return armId;
}

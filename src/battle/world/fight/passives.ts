import type { Entity } from '../../../core/ecs/Entity';
import { Scale_Num } from '../../../defs/consts/scale';
import { EGroup } from '../../../defs/enums/world';
import { OWN, TAP_SKILL } from '../../../defs/consts/world';
import { battlefield } from '../battlefield';
import type { CRole } from '../role/CRole';
import { RoleWorld } from '../RoleWorld';
import { addBuff } from './buffs';
import type { CFight } from './CFight';
import { fightOf, roleOf } from './componentsOf';
import { isDevilSkill } from './devilArms';
import { HurtData } from './HurtData';
import { report } from './report';
import { showHurt } from './showHurt';
import type { Skill } from './Skill';

/** Works only behind a shield. */
const SHIELD_SKILL = 2301;
/** Fires by the health that is left in place of a chance. */
const LOW_HP = 9;
/** Buffs with this kind of target go to the whole own side. */
const WHOLE_SIDE = 5;

const NONE: readonly Skill[] = [];

/** The skills of some types that fire now; each chance is drawn anew. */
export function getCanExeBuffSkills(fight: CFight, types: readonly number[]): readonly Skill[] {
  let firing: Skill[] | undefined;
  for (const skill of fight.skills) {
    if (types.includes(skill.skillType) && fires(skill, fight)) (firing ??= []).push(skill);
  }
  return firing ?? NONE;
}

function fires(skill: Skill, fight: CFight): boolean {
  const role = roleOf(fight.entity);
  if (!role || skill.curCD > 0 || skill.id === TAP_SKILL || isDevilSkill(skill.id)) return false;
  if (skill.canExtends && fight.entity?.group !== EGroup.main) return false;
  if (skill.id === SHIELD_SKILL && role.hp2 <= 0) return false;
  if (skill.skillType !== LOW_HP) return skill.isSkillSucc;
  return (role.hp / role.maxHpFight) * Scale_Num <= skill.skillSrobability;
}

/** What happened when a skill fires. */
interface Occasion {
  readonly passive: Skill;
  readonly from: CRole;
  readonly to: CRole;
  /** Signed change of hit points that set it off. */
  readonly damage: number;
  /** The skill that was cast. */
  readonly cast: Skill | undefined;
}

/** Who counts as the cause and the target of a change of hit points, and whose they are. */
type Change = readonly [cause: CRole, target: CRole, changed: CRole, hp: number] | undefined;

const share = ({ passive }: Occasion, of: number): number => Math.round(of * (passive.damage / Scale_Num));

/** What the types do beside their buffs. */
const EFFECTS: Readonly<Record<number, (occasion: Occasion) => Change>> = {
  4: (now) => (now.damage > 0 ? [now.from, now.to, now.from, share(now, now.damage)] : undefined),
  5: ({ from, to, damage }) => (damage < 0 ? [to, from, from, damage] : undefined),
  6: ({ cast }) => {
    if (cast) cast.curCD = 0;
    return undefined;
  },
  7: (now) => (now.passive.damage ? [now.from, now.to, now.to, share(now, now.to.attackFight)] : undefined),
  [LOW_HP]: (now) => [now.to, now.to, now.to, share(now, now.to.maxHpFight)],
};

/** Fires the skills of some types that `to` holds. */
export function useBuffSkills(
  types: readonly number[],
  from: Entity,
  to: Entity,
  damage = 0,
  cast?: Skill,
): void {
  const fight = fightOf(to);
  const fromRole = roleOf(from);
  const toRole = roleOf(to);
  if (!fight || !fromRole || !toRole) return;
  for (const passive of getCanExeBuffSkills(fight, types)) {
    for (const id of passive.buffIds) giveBuff(id, passive, fromRole, to);
    const change = EFFECTS[passive.skillType]?.({ passive, from: fromRole, to: toRole, damage, cast });
    if (change) carryOut(passive, change);
    passive.curCD = passive.cd;
  }
}

function giveBuff(id: number, passive: Skill, from: CRole, to: Entity): void {
  const give = (entity: Entity): void => {
    const role = roleOf(entity);
    const fight = fightOf(entity);
    if (role && fight) addBuff(id, passive.level, from, role, fight);
  };
  if (passive.findType === WHOLE_SIDE) RoleWorld.instance.iteratorEntitiesByGroup(OWN, give);
  else give(to);
}

function carryOut(passive: Skill, [cause, target, changed, hp]: NonNullable<Change>): void {
  if (battlefield.kind.judge !== 'service') changed.hp += hp;
  const data = HurtData.get();
  data.fromRole = cause;
  data.targetRole = target;
  data.skill = passive;
  data.hp = hp;
  report(data);
  showHurt(data);
  HurtData.restore(data);
}

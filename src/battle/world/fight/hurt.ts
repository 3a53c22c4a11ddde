import { type Entity, NOBODY } from '../../../core/ecs/Entity';
import { EntityEvent, EType } from '../../../defs/enums/world';
import { t_talismanSkill_effect, t_talismanSkill_type } from '../../../defs/tables/columns';
import { TAP_SKILL } from '../../../defs/consts/world';
import { battlefield } from '../battlefield';
import { SMovement } from '../move/SMovement';
import { looksLikeBoss } from '../render/looksLikeBoss';
import { SAnimRender } from '../render/SAnimRender';
import type { CRole } from '../role/CRole';
import { isOwnHero } from '../role/sideOf';
import { useBuff } from './buffs';
import type { CFight } from './CFight';
import { fightOf, roleOf, shownOf } from './componentsOf';
import { calcPartDamage, calcTotalDamage, useFirstBuffSkill } from './damage';
import { COUNTER, showArm } from './devilArms';
import { isOneOfMany } from './echoes';
import { HurtData } from './HurtData';
import { setOff } from './nesting';
import { useBuffSkills } from './passives';
import { report } from './report';
import { showHit } from './showHit';
import { showHurt } from './showHurt';
import type { Skill } from './Skill';

/** The hit points that a skill takes that kills outright, as it is shown. */
const EVERYTHING = -9_999_999_999;
/** On a supporting skill's list this buff makes it hurt. */
const HURTS = 4;
/** The devil arm that answers hits. */
const COUNTER_ARM = '4';

/** The types of skills that act on their own then. */
const SET_OFF = { byHurt: [3, 5, 9], byHealing: [4, 6], byDodge: [8] } as const;

/** What a cast does to each of its targets who are still there. */
export function doHurtLater(skill: Skill, from: Entity, targets: readonly Entity[]): void {
  let isFirst = true;
  for (const to of targets) {
    const fromRole = roleOf(from);
    const toRole = roleOf(to);
    const fight = fightOf(to);
    if (!from.actived || !to.actived || !fromRole || !toRole || !fight) continue;
    useBuff(skill, fromRole, toRole, fight);
    if (skill.effect !== 1 || skill.buffIds.includes(HURTS)) doHurtOne(skill, from, to, false, targets);
    if (skill.targetEffect) showHit(skill, from, to, isFirst);
    isFirst = false;
  }
}

/** One hurt or heal, with all that it sets off. */
export function doHurtOne(
  skill: Skill,
  from: Entity,
  to: Entity,
  isDevilArm: boolean,
  targets: readonly Entity[] = NOBODY,
): void {
  const fromRole = roleOf(from);
  const toRole = roleOf(to);
  if (!fromRole || !toRole || !fightOf(to)) return;
  const data = HurtData.get();
  data.fromRole = fromRole;
  data.targetRole = toRole;
  data.skill = skill;
  data.targets = targets;
  if (skill.special === 1) {
    toRole.hp = 0;
    data.hp = EVERYTHING;
  } else if (!land(data, skill, from, to, isDevilArm)) {
    HurtData.restore(data);
    return;
  }
  if (data.hp < 0 && (isOwnHero(from) || isOwnHero(to)) && !looksLikeBoss(to))
    shownOf(to)?.sprite.flash(isOwnHero(to), isOneOfMany(data));
  showHurt(data);
  HurtData.restore(data);
}

/** False when the target answered the hit instead of taking it. */
function land(data: HurtData, skill: Skill, from: Entity, to: Entity, isDevilArm: boolean): boolean {
  const fromRole = data.fromRole!;
  const toRole = data.targetRole!;
  const target = fightOf(to)!;
  const coefficient = isDevilArm ? skill.mwHpCoefficient : skill.hpCoefficient;
  let amount = fromRole.attackFight;
  if (coefficient > 0) {
    amount *= 1 + getGiftEffectValue(fightOf(from), 2) * 0.0001;
  } else if (coefficient < 0) {
    data.invincible = target.isInvincible || target.invincibleTime > 0;
    if (data.invincible) return true;
    if (checkAntiHurt(from, to, target)) return false;
    amount = calcPartDamage(data, fromRole, toRole, amount);
  }
  if (data.miss) dodge(data, from, toRole);
  else calcTotalDamage(data, skill, fromRole, toRole, amount, skill.id === TAP_SKILL);
  report(data);
  if (skill.pushDistance && to.type === EType.hero) pushBack(to, from, skill.pushDistance);
  if (skill.effect !== 1) {
    useBuffSkills(SET_OFF.byHurt, from, to, data.hp);
    useFirstBuffSkill(11, fromRole, toRole, target);
  }
  if (skill.damage > 0) {
    skill.curCD = skill.cd;
    useBuffSkills(SET_OFF.byHealing, from, from, data.hp, skill);
  }
  return true;
}

/** Who dodges may win hit points by it. */
function dodge(data: HurtData, from: Entity, role: CRole): void {
  data.dodgeAddHp = role.dodgeFight * role.dodgeAddHp;
  data.hp = Math.floor(data.dodgeAddHp);
  if (battlefield.kind.judge !== 'service') role.hp += data.dodgeAddHp;
  useBuffSkills(SET_OFF.byDodge, from, from);
}

function pushBack(target: Entity, from: Entity, way: number): void {
  if (!target.transform) return;
  SAnimRender.aspectToEntity(target, from);
  const end = SMovement.pushTo(target, way, false, 1);
  if (isOwnHero(target)) target.emit(EntityEvent.move, target, end);
}

/** A devil arm may strike back in place of the hit. */
export function checkAntiHurt(from: Entity, to: Entity, target: CFight): boolean {
  for (const skill of target.skills) {
    if (skill.id === COUNTER && skill.curCD <= 0 && startsCounter(skill, target))
      return strikeBack(skill, from, to);
  }
  return false;
}

function strikeBack(counter: Skill, from: Entity, to: Entity): boolean {
  const answered = setOff(() => doHurtOne(counter, to, from, true));
  if (answered) showArm(counter, to, from, COUNTER_ARM);
  return answered;
}

/** The chance alone starts the cool-down. */
function startsCounter(skill: Skill, fight: CFight): boolean {
  if (!skill.isSkillSucc) return false;
  skill.curCD = skill.cd;
  return fight.skills.some(({ isNormalSkill }) => isNormalSkill);
}

/** What the gifts of a pet add: all heals together, of other kinds the greatest. */
export function getGiftEffectValue(fight: CFight | undefined, type: number): number {
  const values = (fight?.giftSkills ?? [])
    .filter((gift) => gift[t_talismanSkill_type] === type)
    .map((gift) => parseInt(String(gift[t_talismanSkill_effect]), 10) || 0);
  if (type === 2) return values.reduce((sum, value) => sum + value, 0);
  return type === 5 ? Math.max(0, ...values) : 0;
}

import { battlefield } from '../battlefield';
import type { CRole } from '../role/CRole';
import { useBuff } from './buffs';
import type { CFight } from './CFight';
import { fightOf } from './componentsOf';
import type { HurtData } from './HurtData';
import { getCanExeBuffSkills, useBuffSkills } from './passives';
import type { Skill } from './Skill';

/** What a shield takes of a hit, and what still reaches the hit points. */
const SHIELD_SHARE = 0.6;
const HP_SHARE = 0.4;
/** In scripted battles monsters hurt this much less than it looks. */
const TAMED = 50;

/** Between heroes, who have as much attack as monsters have life, damage shrinks; more so with their levels. */
const HERO_SHARE = 6;
const HERO_LEVEL = 120;

/** What an attack becomes by fortune and defence, before its skill counts. Notes in the record what happened. */
export function calcPartDamage(data: HurtData, from: CRole, to: CRole, attack: number): number {
  const fight = fightOf(from.entity);
  const target = fightOf(to.entity)!;
  data.miss = !from.isHitSucc(to.dodgeFight);
  if (data.miss) return 0;
  const defence = fight?.isIgnoreDef ? 0 : to.getDefence(from.attackType, from.level, from.attackFight);
  let amount = attack * (1 - defence);
  if (amount <= 0) amount = 1;
  if (from.isCritical(to.disCriticalFight)) amount *= strikeCritically(data, from, to);
  if (from.isDeathBlow()) {
    data.deathBlow = true;
    amount *= from.getDeathBlowDamage();
  }
  amount *= 1 + from.damageIncreaseFight - to.damageDecreaseFight;
  if (from.isBenumbProSucc(to.disBenumbProFight)) {
    target.benumbTime = from.benumbProSpanFight * 10;
    data.mb = true;
  }
  useFirstBuffSkill(10, from, to, target);
  return amount;
}

function strikeCritically(data: HurtData, from: CRole, to: CRole): number {
  data.crit = true;
  const damage = from.getCritDamage(to.disCriticalFight);
  const softened = to.criticalDecreaseTemp;
  const counts = damage > softened;
  data.criticalHurt = counts ? from.criticalHurt - softened : 0;
  useBuffSkills([7], from.entity!, from.entity!);
  return counts ? 1 + damage - softened : 1;
}

/** The first of the attacker's skills that fires puts its buffs on the one who was hit. */
export function useFirstBuffSkill(type: number, from: CRole, to: CRole, target: CFight): void {
  const fight = fightOf(from.entity);
  const first = fight && getCanExeBuffSkills(fight, [type])[0];
  if (first) useBuff(first, from, to, target);
}

/** Changes hit points and shield by what the skill makes of an amount, and notes it in the record. */
export function calcTotalDamage(
  data: HurtData,
  skill: Skill,
  from: CRole,
  to: CRole,
  amount: number,
  isTap: boolean,
): void {
  const { hpCoefficient } = skill;
  let total = amount;
  if (hpCoefficient < 0 && from.heroInfo && to.heroInfo && !battlefield.kind.isStaged) {
    total = total / HERO_SHARE / (levelOf(from, to) / HERO_LEVEL) ** 0.7;
  }
  total *= hpCoefficient;
  if (isTap) total += skill.damageScaleC + skill.damageScaleB * skill.level;
  total = Math.floor(to.calculateMagicDamage(total, from));
  data.isHp2 = to.hp2 > 0 && hpCoefficient <= 0;
  data.hp = data.isHp2 ? hitShield(to, total) : changeHp(from, to, total);
}

const levelOf = (one: CRole, other: CRole): number =>
  Math.max(HERO_LEVEL, one.level + one.magicLevel, other.level + other.magicLevel);

function changeHp(from: CRole, to: CRole, total: number): number {
  if (battlefield.kind.judge !== 'world') return total;
  to.hp += battlefield.kind.isStaged && from.monsterInfo ? total / TAMED : total;
  return total;
}

/** What goes beyond the shield is lost. */
function hitShield(to: CRole, total: number): number {
  const hp = Math.floor(total * HP_SHARE);
  to.hp2 = Math.max(0, to.hp2 + Math.floor(total * SHIELD_SHARE));
  if (battlefield.kind.judge !== 'service') to.hp += hp;
  return hp;
}

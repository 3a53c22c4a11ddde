/*
 * Turns what a role has decided, kept as `curSkill` and `targets` on its CFight, into a cast, and
 * keeps the timers of fighting going. Control takes two paths: `execute` uses up a decision, while
 * a clock loop calls `prepare` every 200 ms for the system's components, whether or not they cast.
 * Both work on the same CFight, so the cool-down that a cast starts is counted down by the loop.
 * The static fields pass on functions of the neighbouring modules, and two getters show the
 * present labels and timelines by their number.
 */
import { clock } from '../../../platform/clock/Clock';
import { type Entity, NOBODY } from '../../../core/ecs/Entity';
import { System } from '../../../core/ecs/System';
import { CellSize } from '../../../defs/consts/world';
import { CpType, FightEvent, RoleEvent, State } from '../../../defs/enums/world';
import { gap } from '../geometry';
import type { CState } from '../state/CState';
import { addBuff, checkBuffs, getBuff, removeBuff, updateBuffProp, useBuff } from './buffs';
import { doAttack, doHurt, useSkill, useTapSkill } from './cast';
import type { CFight } from './CFight';
import { useAffixSkill } from './chains';
import { roleOf } from './componentsOf';
import { calcPartDamage, calcTotalDamage } from './damage';
import { getMowangArmId, useMowangSkill } from './devilArms';
import { createFlyLabel, type FlyLabel, flyLabels, restore, restoreFlyLabel } from './flyLabels';
import { FlyTimeline, getGuide } from './FlyTimeline';
import { checkAntiHurt, doHurtLater, doHurtOne, getGiftEffectValue } from './hurt';
import { formatNum, getHurtLabels, getMoWangLabels } from './hurtLabels';
import { getCanExeBuffSkills, useBuffSkills } from './passives';
import { getAttackDistance, getDamageRange } from './reach';
import { playLabelAnimation, showHurt, showRevive } from './showHurt';
import type { Skill } from './Skill';
import { getCanExeSkills, getMonsterSkillList, getRoleSkillList } from './skillLists';

/**
 * Milliseconds between two countdowns and also what each one takes off, so an end may be noticed
 * late: a stun of 300 ms needs two ticks, going from 300 to 100 to -100.
 */
const TICK = 200;
/** How far a target may have gone out of reach since it was chosen, in pixels. */
const SLACK = 10 + CellSize / 2;
/** Whoever was found around a first target stays one. */
const AROUND = 3;

/**
 * Carries out the casts that the roles decided on, and counts down what they wait for. All rules of fighting
 * can be called from here; they are declared functions, because rules and systems know each other and some
 * are named before they are loaded.
 */
export class SFight extends System<CFight> {
  /**
   * These fields are filled as soon as the class is evaluated. Within an import cycle a declared
   * function is already bound by then, while a `const` arrow would throw a ReferenceError, so a
   * rule that becomes a `const` can break loading.
   */
  static readonly getRoleSkillList = getRoleSkillList;
  static readonly getMonsterSkillList = getMonsterSkillList;
  static readonly getCanExeSkills = getCanExeSkills;
  static readonly getAttackDistance = getAttackDistance;
  static readonly getDamageRange = getDamageRange;

  static readonly useSkill = useSkill;
  static readonly useTapSkill = useTapSkill;
  static readonly doAttack = doAttack;
  static readonly doHurt = doHurt;

  static readonly doHurtLater = doHurtLater;
  static readonly doHurtOne = doHurtOne;
  static readonly checkAntiHurt = checkAntiHurt;
  static readonly calcPartDamage = calcPartDamage;
  static readonly calcTotalDamage = calcTotalDamage;
  static readonly getGiftEffectValue = getGiftEffectValue;

  static readonly useBuff = useBuff;
  static readonly addBuff = addBuff;
  static readonly removeBuff = removeBuff;
  static readonly getBuff = getBuff;
  static readonly checkBuffs = checkBuffs;
  static readonly updateBuffProp = updateBuffProp;

  static readonly getCanExeBuffSkills = getCanExeBuffSkills;
  static readonly useBuffSkills = useBuffSkills;
  static readonly useAffixSkill = useAffixSkill;
  static readonly useMowangSkill = useMowangSkill;
  static readonly getMowangArmId = getMowangArmId;

  static readonly getGuide = getGuide;
  static readonly createFlyLabel = createFlyLabel;
  static readonly restoreFlyLabel = restoreFlyLabel;
  static readonly restore = restore;
  static readonly showHurt = showHurt;
  static readonly getHurtLabels = getHurtLabels;
  static readonly getMoWangLabels = getMoWangLabels;
  static readonly playLabelAnimation = playLabelAnimation;
  static readonly showRevive = showRevive;
  static readonly formatNum = formatNum;

  protected override interval = 0;

  constructor() {
    super(CpType.Fight, 2);
    clock.timers.loop(TICK, this, this.countDown);
  }

  static get s_flyLabels(): ReadonlyMap<number, FlyLabel> {
    return byGuide(flyLabels.values());
  }
  static get s_flyTimeLines(): ReadonlyMap<number, FlyTimeline> {
    return byGuide(FlyTimeline.running.values());
  }

  /** Lets time pass for cool-downs, stun, invincibility and buffs. */
  static prepare(fight: CFight, ms: number): void {
    // The setter of `curCD` stops at 0, so 100 ms less a tick of 200 leave 0 and no debt for the
    // next cast.
    for (const skill of fight.skills) skill.curCD -= ms;
    if (fight.benumbTime > 0) fight.benumbTime -= ms;
    // Asked on every tick without stun time, not just when the time runs out, so that a stun
    // lifted between two ticks gets its end announced too.
    if (fight.benumbTime <= 0) endStun(fight.entity);
    if (fight.invincibleTime > 0) fight.invincibleTime -= ms;
    checkBuffs(fight, ms);
  }

  /**
   * `dtor` clears all timers of this system, so a restart has to set the loop up again; without it
   * cool-downs, stuns and buffs would stand still.
   */
  override restart(): void {
    super.restart();
    clock.timers.loop(TICK, this, this.countDown);
  }

  private countDown(): void {
    for (const fight of this.components) SFight.prepare(fight, TICK);
  }

  override execute(fight: CFight): void {
    const { entity, curSkill, targets } = fight;
    if (!entity || !curSkill || targets.length === 0) return;
    // A role that is busy takes the mark away.
    System.broadcast(fight, FightEvent.pro);
    // Read after the broadcast, because its listeners may clear the mark; read earlier, it would
    // let a busy role cast.
    const isFree = fight.dirty;
    // Emptied before the cast and also for a busy role: a decision gets one try and does not wait.
    // If the cast itself leads to a new decision, that one is not wiped out here.
    fight.targets = NOBODY;
    fight.curSkill = undefined;
    if (!isFree) return;
    const reached = stillReached(curSkill, entity, targets);
    if (reached.length > 0) useSkill(curSkill, entity, reached);
  }

  override dtor(): void {
    clock.timers.clearAll(this);
    super.dtor();
  }
}

/**
 * Each read builds a new map, so one that is kept does not follow later starts and ends. Of two
 * entries with the same guide only the last would show.
 */
const byGuide = <T extends { guide: number }>(all: readonly T[]) =>
  new Map(all.map((one) => [one.guide, one]));

/** However a stun went, its end is announced here. */
function endStun(entity: Entity | undefined): void {
  // `prepare` comes here on each tick for everybody who has no stun time left, so the state
  // decides whether there is an end to announce.
  const role = roleOf(entity);
  const state = entity?.getComponent<CState>(CpType.State);
  if (role && state?.isInState(State.stun)) System.broadcast(role, RoleEvent.anti_stun);
}

/** Mostly these are all of them, and need no new list. */
function stillReached(skill: Skill, from: Entity, targets: readonly Entity[]): readonly Entity[] {
  // One miss is enough to need a filtered list, which is then worked out from the first target
  // again. Otherwise the caller's own array goes on to the cast.
  for (const target of targets) if (!isReached(skill, from, target)) return allReached(skill, from, targets);
  return targets;
}

const allReached = (skill: Skill, from: Entity, targets: readonly Entity[]): Entity[] =>
  targets.filter((target) => isReached(skill, from, target));

function isReached(skill: Skill, from: Entity, to: Entity): boolean {
  // Stands before the exception for area skills: a target that is no longer active is dropped from
  // those too.
  if (!to.actived) return false;
  if (skill.findType === AROUND) return true;
  // Without a role there is no reach, and without both transforms no gap to measure, so the target
  // counts as out of reach.
  const role = roleOf(from);
  if (!role || !from.transform || !to.transform) return false;
  return gap(from, to) <= getAttackDistance(role, skill, roleOf(to)) + SLACK;
}

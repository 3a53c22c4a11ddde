import type { Entity } from '../../../core/ecs/Entity';
import { System } from '../../../core/ecs/System';
import { Direction, EType, RoleEvent, State } from '../../../defs/enums/world';
import { tm } from '../../../rules/time/TimeManager';
import type { StageNode } from '../../../platform/node/StageNode';
import { Effect } from '../../../widgets/anim/Effect';
import { noteDash } from '../bars/taken';
import { battlefield } from '../battlefield';
import { createFlyEffect } from '../effect/createFlyEffect';
import { createTargetEffect } from '../effect/createTargetEffect';
import { SMovement } from '../move/SMovement';
import { looksLikeBoss } from '../render/looksLikeBoss';
import { fellowAt } from '../render/room/crowd';
import { openSideOf } from '../render/room/formation';
import { ARM, drawnX, drawnY, RoleSprite, standsX, standsY } from '../render/RoleSprite';
import { facingTo, SAnimRender } from '../render/SAnimRender';
import { strengthOf } from '../render/strangers';
import { RoleWorld } from '../RoleWorld';
import { useAffixSkill } from './chains';
import { roleOf, shownOf } from './componentsOf';
import { useMowangSkill } from './devilArms';
import { doHurtLater } from './hurt';
import { useBuffSkills } from './passives';
import { strikesNearBy } from './reach';
import { AT_FEET } from './showHit';
import type { Skill } from './Skill';

type Entities = readonly Entity[];

/** The blade of whoever stands before a boss crosses his face. */
const BEFORE_BOSS = 0.7;
/** Wherever else a blade swings, its arc would cross the name over the head. */
const DOWNWARDS: ReadonlySet<Direction | undefined> = new Set([
  Direction.down,
  Direction.down_left,
  Direction.down_right,
]);
/**
 * In a duel, whoever strikes somebody behind a first row gets this near to his side. In the first row he gets right
 * before him and covers none of his neighbours, unless they stand nearly face to face anyway.
 */
const BESIDE = 90;
const BEFORE = 140;
const FACE_TO_FACE = 260;
/** Who gets to the same foe as another of his team stands so far from him. In a duel foes may be at the view's edge. */
const ABREAST = { beside: 80, below: 40 };
const ABREAST_IN_DUEL = { beside: 0, below: 115 };
/** Between one role and the next. */
const HALF_A_DEPTH = 0.0005;
/** Drawn for one facing only and turned from there. */
const TURNED_EFFECT = 303;

const isThere = (target: Entity): boolean => target.actived;

/** Casts a skill with all that belongs to it. */
export function useSkill(skill: Skill, from: Entity, to: Entities): void {
  if (skill.affixSkillIds.length === 0) skill.curCD = skill.cd;
  const targets = to.every(isThere) ? to : to.filter(isThere);
  if (targets.length === 0) return;
  const delay = doAttack(skill, from, targets[0]);
  if (skill.effect !== 1) {
    useBuffSkills([2], from, from);
    if (from.type === EType.hero) useMowangSkill(from);
  }
  doHurt(skill, from, targets, delay);
  if (skill.affixSkillIds.length > 0) useAffixSkill(skill, from, to);
  if (skill.casterPositionType !== 0 && from.transform) {
    SMovement.pushTo(from, skill.casterPositionType, true, 1);
  }
  if (skill.shake !== 0 && !battlefield.kind.isStaged) battlefield.map?.shake(skill.shake);
}

/** The hurt of the tap skill, at once and without any show. */
export function useTapSkill(skill: Skill, from: Entity, to: Entities): void {
  doHurt(skill, from, to);
}

/** Plays the attack; answers how many milliseconds later it hurts. */
export function doAttack(skill: Skill, from: Entity, target: Entity): number {
  const role = roleOf(from);
  const sprite = from.transform;
  const goal = target.transform;
  if (!role || !sprite || !goal) return 0;
  const state = skill.castAction === 1 ? State.magic : State.attack;
  const aspect = facingTo(sprite, goal);
  System.broadcast(role, RoleEvent.attack, state, aspect, role.spr_atkSpeed);
  const isBlow = state === State.attack && !skill.flyEffect && strikesNearBy(role);
  const leaps = isBlow && sprite instanceof RoleSprite;
  if (leaps) leapAt(sprite, goal, looksLikeBoss(from) || looksLikeBoss(target));
  SAnimRender.keepEyesOn(from, target);
  const render = shownOf(from);
  if (skill.casterEffect && render) {
    const isTurned = skill.casterEffect === TURNED_EFFECT;
    const roleAspect = render.drawnAspect;
    const arcDepth = sprite.zOrder + (DOWNWARDS.has(roleAspect) ? HALF_A_DEPTH : -HALF_A_DEPTH);
    createTargetEffect({
      id: skill.casterEffect,
      x: drawnX(sprite) + (leaps ? sprite.leapX : 0),
      y: drawnY(sprite) + AT_FEET + (leaps ? sprite.leapY : 0),
      aspect: isTurned ? Direction.down : Direction.up,
      depth: isTurned ? arcDepth : Effect.BELOW,
      scale: role.casterEffectScale,
      roleAspect,
      bearer: sprite,
      strength: strengthOf(from) * (looksLikeBoss(target) ? BEFORE_BOSS : 1),
    });
  }
  if (!skill.flyEffect) return 0;
  const { x, y } = sprite;
  return createFlyEffect(skill.flyEffect, x, y, goal.x, goal.y, from, target, shotDepth(sprite, goal));
}

function leapAt(sprite: RoleSprite, goal: StageNode, isAtBoss: boolean): void {
  const { formation, hasWaves, isLedByGoddess } = battlefield.kind;
  const right = drawnX(goal) - standsX(sprite);
  const down = drawnY(goal) - standsY(sprite);
  if (formation === 'rows') {
    const side = openSideOf(goal);
    const isAway = goal instanceof RoleSprite && goal.isAway;
    if (side !== 0) dashTo(sprite, goal, right + side * BESIDE, down, 0);
    else if (isAway || Math.hypot(right, down) < FACE_TO_FACE) dashTo(sprite, goal, right, down, ARM);
    else dashTo(sprite, goal, right, down - Math.sign(down) * BEFORE, 0);
  } else if (hasWaves && !isLedByGoddess && !isAtBoss) {
    dashTo(sprite, goal, right, down, ARM);
  } else {
    // Whoever guards the goddess stays at his post, however far away the foe is drawn.
    sprite.leap(right, down);
  }
  noteDash(sprite);
}

/** Dashes this far, less the length of an arm. Where one of his team is already, he stops beside that one. */
function dashTo(sprite: RoleSprite, goal: StageNode, right: number, down: number, arm: number): void {
  const share = 1 - arm / Math.hypot(right, down);
  const [x, y] = [standsX(sprite), standsY(sprite)];
  const fellow = share > 0 ? fellowAt(x + right * share, y + down * share, sprite) : undefined;
  if (!fellow) return sprite.leap(right, down, arm);
  const side = drawnX(fellow) < drawnX(goal) ? -1 : 1;
  const { beside, below } = battlefield.kind.formation === 'rows' ? ABREAST_IN_DUEL : ABREAST;
  sprite.leap(drawnX(fellow) + side * beside - x, drawnY(fellow) + below - y, 0);
}

/** Shots fly over whom they are meant for, but not across the names of the shooter and the player's leader. */
function shotDepth(from: StageNode, goal: StageNode): number {
  const leader = RoleWorld.instance.getMainRole()?.transform;
  if (!leader) return Effect.ABOVE;
  const behind = Math.min(leader.zOrder, from.zOrder) - HALF_A_DEPTH;
  return goal === leader ? behind : Math.max(behind, goal.zOrder + HALF_A_DEPTH);
}

/** Hurts the targets at once, or when the projectile has arrived and the caster is still there. */
export function doHurt(skill: Skill, from: Entity, to: Entities, delay = 0): void {
  if (delay === 0) land(skill, from, to);
  else tm.later(land, null, delay, [skill, from, to]);
}

function land(skill: Skill, from: Entity, to: Entities): void {
  if (!from.destroyed) doHurtLater(skill, from, to);
}

import type { Entity } from '../../../core/ecs/Entity';
import type { Skill } from './Skill';

type Entities = readonly Entity[];

/** Casts a skill with all that belongs to it. */
export function useSkill(_skill: Skill, _from: Entity, _to: Entities): void {}

/** The hurt of the tap skill, at once and without any show. */
export function useTapSkill(_skill: Skill, _from: Entity, _to: Entities): void {}

/** Plays the attack; answers how many milliseconds later it hurts. */
export function doAttack(_skill: Skill, _from: Entity, _target: Entity): number {
  return 0;
}

export function doHurt(_skill: Skill, _from: Entity, _to: Entities, _delay = 0): void {}

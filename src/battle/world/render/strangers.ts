import type { Entity } from '../../../core/ecs/Entity';
import { EGroup } from '../../../defs/enums/world';
import { battlefield } from '../battlefield';
import { roleOf } from '../fight/componentsOf';
import { sideOf } from '../role/sideOf';

/**
 * Players of whom there may be dozens. In a crowd one looks for the own team, so they step back; team mates do not,
 * nor the own guild where guilds fight each other.
 */
export const isStranger = (entity: Entity | undefined): boolean =>
  entity?.group === EGroup.other &&
  !battlefield.isCity &&
  !battlefield.isGuidedFieldBoss &&
  !battlefield.isCooperateBattle &&
  !isComrade(entity);

function isComrade(entity: Entity): boolean {
  const role = battlefield.isWarOfGuilds ? roleOf(entity) : undefined;
  return role !== undefined && sideOf(role) === 'fellow';
}

/** How strong the effects are that somebody causes or wears. */
export const strengthOf = (entity: Entity | undefined): number => (isStranger(entity) ? 0.2 : 1);

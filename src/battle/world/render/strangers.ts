import type { Entity } from '../../../core/ecs/Entity';
import { EGroup } from '../../../defs/enums/world';
import { battlefield } from '../battlefield';
import { roleOf } from '../fight/componentsOf';
import { isGuildMate } from '../role/sideOf';

/** Another player who fights on the own side: a team mate, or one of the guild where guilds fight or compete. */
export function isFriend(entity: Entity): boolean {
  if (entity.group !== EGroup.other) return false;
  const role = roleOf(entity);
  return battlefield.kind.others === 'friends' || (role !== undefined && isGuildMate(role));
}

/** Players of whom there may be dozens. In a crowd one looks for the own team and for friends, so they step back. */
export const isStranger = (entity: Entity | undefined): boolean =>
  entity?.group === EGroup.other &&
  battlefield.kind.others !== 'townsfolk' &&
  battlefield.kind.others !== 'rival' &&
  !isFriend(entity);

/** How strong the effects are that somebody causes or wears. */
export const strengthOf = (entity: Entity | undefined): number => (isStranger(entity) ? 0.2 : 1);

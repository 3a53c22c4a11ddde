import type { Entity } from '../../../core/ecs/Entity';
import { EGroup } from '../../../defs/enums/world';
import { battlefield } from '../battlefield';

/** Players of whom there may be dozens. In a crowd one looks for the own team, so they step back. */
export const isStranger = (entity: Entity | undefined): boolean =>
  entity?.group === EGroup.other && !battlefield.isCity && !battlefield.isGuidedFieldBoss;

/** How strong the effects are that somebody causes or wears. */
export const strengthOf = (entity: Entity | undefined): number => (isStranger(entity) ? 0.2 : 1);

import type { Entity } from '../../../core/ecs/Entity';
import { CpType } from '../../../defs/enums/world';
import { CPath } from './CPath';

const FIRST_WITH_OBSTACLES = 100;

/** On large maps things stand in the way, so whoever goes there has to look for one. */
export function findWays(mapId: number, entity: Entity | undefined): void {
  if (mapId < FIRST_WITH_OBSTACLES || !entity || entity.getComponent(CpType.Path)) return;
  entity.addComponent(new CPath({}, entity));
}

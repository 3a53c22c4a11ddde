/*
 * Helpers that send an entity over the city map, halt it, or make a node answer taps. walkTo and
 * stand share the entity's path component: one stores a fresh route in it, the other empties it.
 * pathOf adds that component on first use, so callers need not prepare the entity.
 */
import type { PointerNotice } from '../../platform/input/PointerNotice';
import type { Point } from '../../platform/node/geometry';
import type { StageNode } from '../../platform/node/StageNode';
import type { Entity } from '../../core/ecs/Entity';
import { CpType } from '../../defs/enums/world';
import { MapView } from '../MapView';
import type { CMovement } from '../world/move/CMovement';
import { CPath } from '../world/path/CPath';
import { SPathFinder } from '../world/path/SPathFinder';

export const CITY = 1000;

export const pathOf = (role: Entity): CPath =>
  role.getComponent<CPath>(CpType.Path) ?? role.addComponent(new CPath({}, role));

/** Sends somebody on his way, around whatever stands in it. */
export function walkTo(role: Entity, goal: Readonly<Point>): void {
  // The map must be loaded by now, as the search is given its size.
  const { width, height } = MapView.instance!;
  pathOf(role).path = SPathFinder.find(role.transform!, goal, CITY, width, height);
}

export function stand(role: Entity): void {
  pathOf(role).path = undefined;
  role.getComponent<CMovement>(CpType.Movement)?.pos(null, null);
}

/** Lets something on the map be tapped, and the map below it not. */
export function onTap(node: StageNode, owner: object, answer = (): void => {}): void {
  node.mouseEnabled = true;
  node.on('click', owner, (notice: PointerNotice) => {
    notice.stop();
    answer();
  });
}

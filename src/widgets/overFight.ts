import type { Point } from '../platform/node/geometry';
import type { StageNode } from '../platform/node/StageNode';
import { stage } from '../platform/stage/Stage';
import { Scene } from '../core/screen/Scene';

/** Puts something at a point of the stage, above the fight: what covers the fight covers it as well. */
export function showOverFight<T extends StageNode>(node: T, { x, y }: Readonly<Point>): T {
  const root = Scene.rootView ?? stage;
  const place = root.fromStage({ x, y });
  node.moveTo(place.x, place.y);
  return root.add(node);
}

import type { Point } from '../platform/node/geometry';
import type { StageNode } from '../platform/node/StageNode';
import { stage } from '../platform/stage/Stage';
import { Scene } from '../core/screen/Scene';

/** How high on the stage the camera shows whom it follows; tall screens show more of the map above. */
export const middleOfMap = (): number => stage.designHeight - stage.height / 2;

/** Puts something at a point of the stage, above the map, and below its cover and all buttons. */
export function showOverFight<T extends StageNode>(node: T, { x, y }: Readonly<Point>): T {
  // The first child of the main scene holds the map.
  const place = Scene.rootView?.children[0] ?? stage;
  const { x: left, y: top } = place.fromStage({ x, y });
  node.moveTo(left, top);
  return place.add(node);
}

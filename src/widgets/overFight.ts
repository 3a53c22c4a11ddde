import type { Point } from '../platform/node/geometry';
import type { StageNode } from '../platform/node/StageNode';
import { stage } from '../platform/stage/Stage';
import { Scene } from '../core/screen/Scene';

/** The map is the first child of the main scene. */
const ABOVE_MAP = 1;

/** How high on the stage the camera shows whom it follows; tall screens show more of the map above. */
export const middleOfMap = (): number => stage.designHeight - stage.height / 2;

/** Puts something at a point of the stage, above the map and below all buttons. */
export function showOverFight<T extends StageNode>(node: T, { x, y }: Readonly<Point>): T {
  const root = Scene.rootView ?? stage;
  const place = root.fromStage({ x, y });
  node.moveTo(place.x, place.y);
  return root === stage ? root.add(node) : root.insert(node, ABOVE_MAP);
}

import { Matrix, type Point } from '../node/geometry';
import type { StageNode } from '../node/StageNode';

export interface Hit {
  /** The innermost node that takes clicks. */
  target: StageNode | undefined;
  /** The scrolling area under the finger, where it does not hold the target itself. */
  area: StageNode | undefined;
}

/** What is lower or narrower takes taps beside it as well, where nobody else wants them. */
const LEAST_ROOM = 64;

/** The small control nearest to the point, among those that it just misses. */
interface Near {
  node: StageNode | undefined;
  distance: number;
}

const matrix = new Matrix();
const point: Point = { x: 0, y: 0 };

function covers(node: StageNode, x: number, y: number): boolean {
  if (node.hitArea) return node.hitArea.contains(x, y);
  return x >= 0 && y >= 0 && x < node.width && y < node.height;
}

/** How far the point lies beside one side of a control, in the parent's measure; endless beyond its room. */
function missed(at: number, size: number, scale: number): number {
  const distance = Math.max(-at, at - size, 0) * scale;
  return distance <= Math.max(0, LEAST_ROOM - size * scale) / 2 ? distance : Infinity;
}

function approach(node: StageNode, x: number, y: number, near: Near): void {
  const { width, height, scaleX, scaleY } = node;
  if (node.hitArea || width === 0 || height === 0) return;
  const distance = Math.max(missed(x, width, Math.abs(scaleX)), missed(y, height, Math.abs(scaleY)));
  if (distance >= near.distance) return;
  near.node = node;
  near.distance = distance;
}

/** Takes the point in the parent's measure. */
function search(node: StageNode, x: number, y: number, hit: Hit, near: Near): void {
  if (!node.visible || node.disabled || node.mouseEnabled === false) return;
  point.x = x;
  point.y = y;
  node.readMatrix(matrix).undo(point);
  const ownX = point.x;
  const ownY = point.y;
  if (node.clips && !covers(node, ownX, ownY)) return;
  const { children } = node;
  for (let i = children.length - 1; i >= 0 && !hit.target; i--) search(children[i], ownX, ownY, hit, near);
  if (hit.target) return;
  if (node.takesClicks() && covers(node, ownX, ownY)) hit.target = node;
  else if (node.clips) hit.area ??= node;
  else if (node.isAimedAt()) approach(node, ownX, ownY, near);
}

/** Whether a control lies on a ground, wherever both stand in the tree. */
function liesOn(ground: StageNode, node: StageNode): boolean {
  const { x, y } = ground.fromStage(node.toStage({ x: node.width / 2, y: node.height / 2 }));
  return covers(ground, x, y);
}

/**
 * Finds what lies under a screen point, from the top down. A tap that hits only the ground around a small control
 * is meant for that.
 */
export function hitTest(root: StageNode, x: number, y: number): Hit {
  const hit: Hit = { target: undefined, area: undefined };
  const near: Near = { node: undefined, distance: Infinity };
  search(root, x, y, hit, near);
  const ground = hit.target ?? root;
  if (near.node && !ground.isAimedAt() && liesOn(ground, near.node)) hit.target = near.node;
  return hit;
}

/** Whether the node itself lies under a screen point, whatever covers it. */
export function liesUnder(node: StageNode, x: number, y: number): boolean {
  point.x = x;
  point.y = y;
  toOwn(node);
  return covers(node, point.x, point.y);
}

function toOwn(node: StageNode): void {
  if (node.parent) toOwn(node.parent);
  node.readMatrix(matrix).undo(point);
}

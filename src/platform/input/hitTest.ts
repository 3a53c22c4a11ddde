import { Matrix, type Point } from '../node/geometry';
import type { StageNode } from '../node/StageNode';

export interface Hit {
  /** The innermost node that takes clicks. */
  target: StageNode | undefined;
  /** The scrolling area under the finger, where it does not hold the target itself. */
  area: StageNode | undefined;
}

const matrix = new Matrix();
const point: Point = { x: 0, y: 0 };

function covers(node: StageNode, x: number, y: number): boolean {
  if (node.hitArea) return node.hitArea.contains(x, y);
  return x >= 0 && y >= 0 && x < node.width && y < node.height;
}

/** Takes the point in the parent's measure. */
function search(node: StageNode, x: number, y: number, hit: Hit): void {
  if (!node.visible || node.disabled || node.mouseEnabled === false) return;
  point.x = x;
  point.y = y;
  node.readMatrix(matrix).undo(point);
  const ownX = point.x;
  const ownY = point.y;
  if (node.clips && !covers(node, ownX, ownY)) return;
  const { children } = node;
  for (let i = children.length - 1; i >= 0 && !hit.target; i--) search(children[i], ownX, ownY, hit);
  if (hit.target) return;
  if (node.takesClicks() && covers(node, ownX, ownY)) hit.target = node;
  else if (node.clips) hit.area ??= node;
}

/** Finds what lies under a screen point, from the top down. */
export function hitTest(root: StageNode, x: number, y: number): Hit {
  const hit: Hit = { target: undefined, area: undefined };
  search(root, x, y, hit);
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

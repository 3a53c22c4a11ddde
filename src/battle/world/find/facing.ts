import type { Point } from '../../../platform/node/geometry';
import { Direction } from '../../../defs/enums/world';

const SLANT = Math.SQRT1_2;
/** The way of each facing. */
const WAYS: Readonly<Record<Direction, Readonly<Point>>> = {
  [Direction.up]: { x: 0, y: -1 },
  [Direction.up_right]: { x: SLANT, y: -SLANT },
  [Direction.right]: { x: 1, y: 0 },
  [Direction.down_right]: { x: SLANT, y: SLANT },
  [Direction.down]: { x: 0, y: 1 },
  [Direction.up_left]: { x: -SLANT, y: -SLANT },
  [Direction.left]: { x: -1, y: 0 },
  [Direction.down_left]: { x: -SLANT, y: SLANT },
};

/** True for exactly opposite facings; up and down never face anybody. */
export function isFace2Face(one: Direction | undefined, other: Direction | undefined): boolean {
  if (one === undefined || other === undefined) return false;
  if ((one <= 4 && other <= 4) || (one >= 4 && other >= 4)) return false;
  return (one > 4 ? one - 4 : one) + (other > 4 ? other - 4 : other) === 4;
}

/** True for a point less than 60 degrees off a facing. */
export function isInSector(
  from: Readonly<Point>,
  aspect: Direction | undefined,
  to: Readonly<Point>,
): boolean {
  if (aspect === undefined) return false;
  const way = WAYS[aspect];
  const x = to.x - from.x;
  const y = to.y - from.y;
  return x * way.x + y * way.y > Math.sqrt(x * x + y * y) / 2;
}

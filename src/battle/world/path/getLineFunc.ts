import type { Point } from '../../../platform/node/geometry';

/** Which coordinate a line answers: y for an x, or x for a y. */
export const LineKind = { yOfX: 0, xOfY: 1 } as const;
export type LineKind = (typeof LineKind)[keyof typeof LineKind];

type Line = (value: number) => number;

/** The line through two points. An upright one has no y for an x, a level one no x for a y. */
export function getLineFunc(
  from: Readonly<Point>,
  to: Readonly<Point>,
  kind: LineKind = LineKind.yOfX,
): Line | undefined {
  if (from.x === to.x) return kind === LineKind.xOfY ? () => from.x : undefined;
  if (from.y === to.y) return kind === LineKind.yOfX ? () => from.y : undefined;
  const slope = (from.y - to.y) / (from.x - to.x);
  const offset = from.y - slope * from.x;
  return kind === LineKind.yOfX ? (x) => slope * x + offset : (y) => (y - offset) / slope;
}

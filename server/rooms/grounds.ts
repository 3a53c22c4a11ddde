import type { Random } from '../../src/platform/clock/random';

/** In map pixels. */
export interface Point {
  readonly x: number;
  readonly y: number;
}

/** Where a fight takes place on a map. */
export interface Ground {
  /** Where the boss stands. */
  readonly middle: Point;
  /** Where teams arrive and come back to life. */
  readonly entrance: Point;
}

/** A team sees the boss from its first step: above it, and a little at its right. */
const seenFrom = ({ x, y }: Point): Point => ({ x: x - 30, y: y + 230 });

const groundAt = (middle: Point): Ground => ({ middle, entrance: seenFrom(middle) });

/** The small maps are all one clearing of the same size. */
export const CLEARING = groundAt({ x: 675, y: 820 });

export const CITY_SQUARE = groundAt({ x: 920, y: 1080 });

export const distance = (a: Point, b: Point): number => Math.hypot(a.x - b.x, a.y - b.y);

/** A point on a ring around another; the ring is flat, as the ground is seen from the side. */
export const around = ({ x, y }: Point, radius: number, turn: number): Point => ({
  x: Math.round(x + Math.cos(turn * 2 * Math.PI) * radius),
  y: Math.round(y + Math.sin(turn * 2 * Math.PI) * radius * 0.75),
});

export const near = (point: Point, reach: number, random: Random): Point =>
  around(point, reach * Math.sqrt(random.next()), random.next());

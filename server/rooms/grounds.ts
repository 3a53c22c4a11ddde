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

/** The small maps are all one clearing of the same size. */
export const CLEARING: Ground = { middle: { x: 675, y: 820 }, entrance: { x: 675, y: 1200 } };

export const CITY_SQUARE: Ground = { middle: { x: 920, y: 1080 }, entrance: { x: 920, y: 1460 } };

export const distance = (a: Point, b: Point): number => Math.hypot(a.x - b.x, a.y - b.y);

/** A point on a ring around another; the ring is flat, as the ground is seen from the side. */
export const around = ({ x, y }: Point, radius: number, turn: number): Point => ({
  x: Math.round(x + Math.cos(turn * 2 * Math.PI) * radius),
  y: Math.round(y + Math.sin(turn * 2 * Math.PI) * radius * 0.75),
});

export const near = (point: Point, reach: number, random: Random): Point =>
  around(point, reach * Math.sqrt(random.next()), random.next());

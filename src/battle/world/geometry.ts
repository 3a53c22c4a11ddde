import type { Entity } from '../../core/ecs/Entity';
import { random } from '../../platform/clock/random';
import { MovingPoint, type Point } from '../../platform/node/geometry';

/** A place that looks somewhere; without a facing it looks up. */
export interface Facing extends Readonly<Point> {
  readonly aspect?: number | undefined;
}

/** Eighth of a full turn. Positions are compared between players, so this is not the exact number. */
const EIGHTH = (2 * 3.14) / 8;

/** A facing as the number of eighth turns from down towards the right, for itself or its opposite. */
export function getRealAspect(aspect: number, isForward = true): number {
  const index = aspect < 5 ? 4 - aspect : aspect;
  if (isForward) return index;
  return index < 4 ? index + 4 : index - 4;
}

/** Radians from down towards the right: the way is (sin, cos). */
export function angleOf(aspect: number, isForward = true): number {
  return EIGHTH * getRealAspect(aspect, isForward);
}

/** The point at a distance before or behind a place. */
export function getPosByAspect(from: Facing, range: number, isForward = true): Point {
  const angle = angleOf(from.aspect ?? 0, isForward);
  return { x: from.x + range * Math.sin(angle), y: from.y + range * Math.cos(angle) };
}

export function distance(a: Readonly<Point>, b: Readonly<Point>): number {
  const x = a.x - b.x;
  const y = a.y - b.y;
  return Math.sqrt(x * x + y * y);
}

/**
 * The distance of two entities that have sprites. Searches ask for it all the time, and `distance`, which meets
 * points of every kind, allocates a box for each coordinate.
 */
export function gap({ transform: one }: Entity, { transform: other }: Entity): number {
  const x = one!.x - other!.x;
  const y = one!.y - other!.y;
  return Math.sqrt(x * x + y * y);
}

const near = new MovingPoint();

/**
 * Where to walk to stand half the range before a target; nothing when it is in range already. `round`
 * scatters the point. Who walks asks for it again and again, so it is filled anew for the next one.
 */
export function getNearPosition(
  source: Readonly<Point>,
  target: Readonly<Point>,
  range: number,
  round = 0,
): Readonly<Point> | undefined {
  const way = distance(source, target);
  if (way < range || way === 0) return undefined;
  const share = (way - range / 2) / way;
  near.x = source.x + share * (target.x - source.x);
  near.y = source.y + share * (target.y - source.y);
  if (round) {
    near.x += random.whole(-round, round);
    near.y += random.whole(-round, round);
  }
  return near;
}

import { Direction } from '../../../defs/enums/world';
import { RADIANS } from '../../../platform/node/geometry';
import { tween } from '../../../platform/clock/Tween';
import type { Point } from '../../../platform/node/geometry';
import type { StageNode } from '../../../platform/node/StageNode';
import type { Effect } from '../../../widgets/anim/Effect';
import { drawnX, drawnY } from '../render/RoleSprite';
import { createEffect } from './createEffect';

/** Pixels before the caster where it begins. */
const START = 60;
/** From the middle of a sprite down to where shots leave a body and meet it, or they would cover faces. */
export const TORSO = 18;
/** Milliseconds per pixel. */
const PACE = 1.5;

/** Milliseconds that a shot takes. */
export const flightTime = (from: Readonly<Point>, to: Readonly<Point>): number =>
  Math.hypot(to.x - from.x, to.y - from.y) * PACE;

/**
 * Sends a projectile from a caster to a place; answers how many milliseconds it flies. It follows whoever stands there
 * and walks on.
 */
export function createFlyEffect(
  id: number,
  x: number,
  y: number,
  tx: number,
  ty: number,
  ms = Math.hypot(tx - x, ty - y) * PACE,
  target?: StageNode,
  depth?: number,
): number {
  const way = Math.hypot(tx - x, ty - y);
  if (way === 0 || ms === 0) return ms;
  const effect = createEffect({
    id,
    x: x + ((tx - x) / way) * START,
    y: y + ((ty - y) / way) * START,
    aspect: Direction.up,
    loop: true,
    depth,
  });
  effect.rotation = Math.atan2(ty - y, tx - x) / RADIANS;
  const done = (): void => {
    flight.release();
    effect.close();
  };
  const { x: firstX, y: firstY } = effect;
  effect.way = 0;
  effect.goalX = tx;
  effect.goalY = ty;
  const step = (): void => {
    if (target && !target.destroyed) {
      effect.goalX = drawnX(target);
      effect.goalY = drawnY(target) + TORSO;
    }
    const { way: share, goalX, goalY } = effect;
    effect.moveTo(firstX + (goalX - firstX) * share, firstY + (goalY - firstY) * share);
  };
  const flight = tween<Effect>(effect, { way: 1 }, { ms, step, done });
  return ms;
}

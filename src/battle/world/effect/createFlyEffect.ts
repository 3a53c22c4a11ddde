import { get, restore } from '../../../core/base/pool';
import { Direction } from '../../../defs/enums/world';
import { RADIANS } from '../../../platform/node/geometry';
import { type Lead, Tween, type TweenOptions } from '../../../platform/clock/Tween';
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

const SIGN = 'Shot';
const WHOLE_WAY = { way: 1 };

/** Milliseconds that a shot takes. */
export const flightTime = (from: Readonly<Point>, to: Readonly<Point>): number =>
  Math.hypot(to.x - from.x, to.y - from.y) * PACE;

/** A projectile on its way. They fly all the time, so these are used again. */
class Shot {
  effect: Effect | undefined = undefined;
  /** Whom it follows. */
  target: StageNode | undefined = undefined;
  /** The share of its way that it has flown, and that it had flown before. */
  way = NaN;
  private flown = NaN;
  goalX = NaN;
  goalY = NaN;
  private readonly options: TweenOptions = {
    ms: 0,
    step: () => this.move(),
    done: () => this.effect!.close(),
  };
  private progress: Tween | undefined;

  /** For the tween, which ends without a word when this is gone. */
  get destroyed(): boolean {
    return this.effect?.destroyed === true;
  }

  fly(ms: number): void {
    this.way = this.flown = 0;
    this.options.ms = ms;
    this.effect!.flight = this;
    this.progress = (
      this.progress?.aim(this, WHOLE_WAY, this.options) ?? new Tween(this, WHOLE_WAY, this.options)
    ).start();
  }

  followLeads([{ value }]: readonly Lead[]): void {
    this.way = value;
  }

  private move(): void {
    const { effect, target, way, flown } = this;
    if (target && !target.destroyed) {
      this.goalX = drawnX(target);
      this.goalY = drawnY(target) + TORSO;
    }
    // From where it is: when its target dashes aside, it turns and does not leap.
    const share = flown < 1 ? (way - flown) / (1 - flown) : 1;
    const { x, y } = effect!;
    effect!.moveTo(x + (this.goalX - x) * share, y + (this.goalY - y) * share);
    this.flown = way;
  }

  /** For the effect, which is closed when it arrives, or with its fight. */
  end(): void {
    this.progress?.stop();
    this.effect = this.target = undefined;
    restore(SIGN, this);
  }
}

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
  const shot = get(SIGN, Shot);
  shot.target = target;
  shot.goalX = tx;
  shot.goalY = ty;
  shot.effect = createEffect({
    id,
    x: x + ((tx - x) / way) * START,
    y: y + ((ty - y) / way) * START,
    aspect: Direction.up,
    loop: true,
    depth,
  });
  shot.effect.rotation = Math.atan2(ty - y, tx - x) / RADIANS;
  shot.fly(ms);
  return ms;
}

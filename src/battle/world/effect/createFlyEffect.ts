import { get, restore } from '../../../core/base/pool';
import type { Entity } from '../../../core/ecs/Entity';
import { Direction } from '../../../defs/enums/world';
import { clock } from '../../../platform/clock/Clock';
import { guard } from '../../../platform/clock/guard';
import { MovingPoint, RADIANS } from '../../../platform/node/geometry';
import type { StageNode } from '../../../platform/node/StageNode';
import { type Member, Roster } from '../../../platform/Roster';
import type { Effect } from '../../../widgets/anim/Effect';
import { drawnX, drawnY } from '../render/RoleSprite';
import { createEffect } from './createEffect';

/** Pixels before the caster where it begins. */
const START = 60;
/** From the middle of a sprite down to where shots leave a body and meet it, or they would cover faces. */
export const TORSO = 18;
const MS_A_PIXEL = 1.5;
/** How long a target that has fallen meanwhile can still be seen. */
const FADES = 260;

const SIGN = 'Shot';
const flying = new Roster<Shot>();

/** Finds where shots leave somebody and meet him. It fills a record, since returned fractions get a box each. */
function findTorso(sprite: StageNode, place: MovingPoint): void {
  place.x = drawnX(sprite);
  place.y = drawnY(sprite) + TORSO;
}

/** A projectile that waits or is on its way. They fly all the time, so these are used again. */
class Shot implements Member {
  rosterPlace = -1;
  private effect: Effect | undefined = undefined;
  private id = 0;
  private from: Entity | undefined = undefined;
  private target: Entity | undefined = undefined;
  private depth: number | undefined = undefined;
  private readonly start = new MovingPoint();
  private readonly goal = new MovingPoint();
  /** Pixels per millisecond with which it left. */
  private pace = NaN;
  private movedAt = NaN;
  private landsAt = NaN;

  begin(
    id: number,
    x: number,
    y: number,
    tx: number,
    ty: number,
    ms: number,
    from?: Entity,
    target?: Entity,
    depth?: number,
  ): void {
    this.id = id;
    this.start.x = x;
    this.start.y = y;
    this.goal.x = tx;
    this.goal.y = ty;
    this.landsAt = clock.now + ms;
    this.from = from;
    this.target = target;
    this.depth = depth;
    flying.add(this);
    this.move();
  }

  /** For the clock. */
  move(): void {
    const { effect, target } = this;
    if (target?.transform) findTorso(target.transform, this.goal);
    if (target?.actived === false) this.landsAt = Math.min(this.landsAt, clock.now + FADES);
    if (!effect) this.wait();
    else if (effect.destroyed || clock.now >= this.landsAt) effect.close();
    else this.fly(effect);
  }

  /** Until it arrives in time at its own pace: figures are drawn nearer to each other than they are. */
  private wait(): void {
    const { from, target, start, goal } = this;
    // Who has fallen hurts nobody any more.
    if (from?.actived === false || target?.destroyed) return this.end();
    const shooter = from?.transform;
    if (shooter) findTorso(shooter, start);
    const right = goal.x - start.x;
    const down = goal.y - start.y;
    const way = Math.sqrt(right * right + down * down);
    const left = this.landsAt - clock.now;
    if (shooter && left > Math.max(0, way - START) * MS_A_PIXEL) return;
    // From so near nobody would see it.
    if (left <= 0 || way <= START) return this.end();
    const before = START / way;
    const effect = createEffect({
      id: this.id,
      x: start.x + right * before,
      y: start.y + down * before,
      aspect: Direction.up,
      loop: true,
      depth: this.depth,
    });
    // Its picture is missing.
    if (effect.destroyed) return this.end();
    this.effect = effect;
    effect.flight = this;
    this.movedAt = clock.now;
    this.pace = (way * (1 - before)) / left;
    this.turn(right, down);
  }

  /** From where it is: when its target dashes aside, it turns and does not leap. Whoever comes nearer is hit sooner. */
  private fly(effect: Effect): void {
    const right = this.goal.x - effect.x;
    const down = this.goal.y - effect.y;
    const way = Math.sqrt(right * right + down * down);
    const ms = clock.now - this.movedAt;
    if (this.pace * ms >= way) return effect.close();
    const share = Math.max(ms / (this.landsAt - this.movedAt), (this.pace * ms) / way);
    effect.moveTo(effect.x + right * share, effect.y + down * share);
    this.movedAt = clock.now;
    this.turn(right, down);
  }

  private turn(right: number, down: number): void {
    this.effect!.rotation = Math.atan2(down, right) / RADIANS;
  }

  /** For the effect, which is closed when it arrives, or with its fight. */
  end(): void {
    flying.delete(this);
    this.effect = this.from = this.target = undefined;
    restore(SIGN, this);
  }
}

const move = (shot: Shot): void => guard(shot, shot.move);
clock.onMove(() => flying.walk(move));

/**
 * Sends a projectile from the place of a caster to that of a target; answers how many milliseconds later it arrives.
 * When both are known it flies between where they are drawn, and follows the target.
 */
export function createFlyEffect(
  id: number,
  x: number,
  y: number,
  tx: number,
  ty: number,
  from?: Entity,
  target?: Entity,
  depth?: number,
): number {
  const ms = Math.hypot(tx - x, ty - y) * MS_A_PIXEL;
  if (ms > 0) get(SIGN, Shot).begin(id, x, y, tx, ty, ms, from, target, depth);
  return ms;
}

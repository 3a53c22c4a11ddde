import type { PlainRecord } from '../../../core/base/values';
import { Component } from '../../../core/ecs/Component';
import type { Entity } from '../../../core/ecs/Entity';
import { System } from '../../../core/ecs/System';
import { CpType, MoveEvent } from '../../../defs/enums/world';
import type { Tween } from '../../../platform/clock/Tween';
import { distance } from '../geometry';
import { facingTo } from '../render/SAnimRender';
import { SMovement } from './SMovement';

const MAX_SPEED = 0.4;

const target = { x: 0, y: 0 };

/** Where an entity walks to, in map pixels, and how fast. */
export class CMovement extends Component {
  override type = CpType.Movement;
  /** The walk that is under way. */
  tween: Tween | undefined = undefined;
  /** The last push; a walk waits until it is over. */
  push: Tween | undefined = undefined;

  /** The first values are no order to move. */
  constructor(values: PlainRecord & { x?: number; y?: number; speed?: number }, entity?: Entity) {
    super(values, entity);
    this.dirty = false;
  }

  get x(): number | null {
    return this.get<number>('x') ?? null;
  }
  get y(): number | null {
    return this.get<number>('y') ?? null;
  }

  /** Pixels per millisecond. */
  get speed(): number {
    return Math.min(this.get<number>('speed') ?? 0, MAX_SPEED);
  }
  set speed(speed: number) {
    this.set('speed', speed);
  }

  /** A move was ordered and has not arrived yet. */
  get isUnderWay(): boolean {
    return this.x !== null && (this.dirty || this.tween !== undefined);
  }

  /** Orders a move, or with an empty coordinate a stop. */
  pos(x: number | null, y: number | null): void {
    if (x === null || y === null) return this.stop();
    const sprite = this.transform;
    if (!sprite) return;
    target.x = Math.round(x);
    target.y = Math.round(y);
    if (distance(sprite, target) <= SMovement.MinDistance) return;
    this.markDirty('x', target.x);
    this.markDirty('y', target.y);
    System.broadcast(this, MoveEvent.pro, facingTo(sprite, target));
  }

  /** Leaves the sprite where the walk has brought it. */
  dropTween(): void {
    this.tween?.release();
    this.tween = undefined;
  }

  private stop(): void {
    this.dropTween();
    this.set('x', null);
    this.set('y', null);
    System.broadcast(this, MoveEvent.skip);
  }

  override dtor(): void {
    if (!this.destroyed) this.stop();
    super.dtor();
  }
}

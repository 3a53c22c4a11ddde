import type { PlainRecord } from '../../../core/base/values';
import { Component } from '../../../core/ecs/Component';
import type { Entity } from '../../../core/ecs/Entity';
import { CpType } from '../../../defs/enums/world';
import type { Tween } from '../../../platform/clock/Tween';

const MAX_SPEED = 0.4;

/** Where an entity walks to, in map pixels, and how fast. */
export class CMovement extends Component {
  override type = CpType.Movement;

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

  get tween(): Tween | undefined {
    return this.get('tween');
  }
  set tween(tween: Tween | undefined) {
    this.set('tween', tween);
  }

  /** Orders a move, or with an empty coordinate a stop. */
  pos(_x: number | null, _y: number | null): void {}
}

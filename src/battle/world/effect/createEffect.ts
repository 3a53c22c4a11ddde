import type { Entity } from '../../../core/ecs/Entity';
import type { Direction } from '../../../defs/enums/world';
import type { StageNode } from '../../../platform/node/StageNode';
import type { Effect } from '../../../widgets/anim/Effect';

export interface EffectOptions {
  id: number;
  x?: number;
  y?: number;
  /** Picks the picture and mirrors it; effects of screens have none. */
  aspect?: Direction;
  /** Until somebody closes it. */
  loop?: boolean;
  /** The map without one. */
  parent?: StageNode | undefined;
  scale?: number;
  isMedal?: boolean;
  /** Milliseconds per frame. */
  interval?: number;
  /** The pivot as a share of the first frame. */
  pix?: number;
  piy?: number;
  /** Where the role looks that causes the effect. */
  roleAspect?: Direction | undefined;
}

export interface TargetEffectOptions extends EffectOptions {
  /** The entity that is hit. */
  target?: Entity | undefined;
}

/** Plays an effect on the map or on a parent. */
export function createEffect(_options: EffectOptions): Effect {
  throw new Error('to come');
}

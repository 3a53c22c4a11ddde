import type { Effect } from '../../../widgets/anim/Effect';
import { createEffect, type TargetEffectOptions } from './createEffect';

/** Plays an effect with the pace, size and place that its row gives, on a target at the height of the hit. */
export function createTargetEffect(options: TargetEffectOptions): Effect {
  return createEffect(options);
}

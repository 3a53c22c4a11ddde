import type { Entity } from '../../../core/ecs/Entity';
import { Scale_Num } from '../../../defs/consts/scale';
import { CpType, EType } from '../../../defs/enums/world';
import { getItemById, type Row } from '../../../defs/tables/access';
import {
  cfg_t_effect,
  t_effect_centerX,
  t_effect_centerY,
  t_effect_hitPos,
  t_effect_interval,
  t_effect_scale,
  t_monster_effectOffset,
} from '../../../defs/tables/columns';
import type { Effect } from '../../../widgets/anim/Effect';
import { giveBearer } from './bearers';
import { createEffect, type EffectOptions, playEffect } from './createEffect';

const INTERVAL = 80;

export interface TargetEffectOptions extends EffectOptions {
  /** The entity that is hit. */
  target?: Entity | undefined;
}

/** Plays an effect with the pace, size and place that its row gives, on a target at the height of the hit. */
export function createTargetEffect(options: TargetEffectOptions): Effect {
  const row = getItemById(cfg_t_effect, options.id);
  if (!row) return createEffect(options);
  const { x = 0, y = 0, scale = 1, target } = options;
  const height = target ? hitHeight(target, row[t_effect_hitPos] ?? 0) : 0;
  const effect = playEffect(
    options,
    x + (row[t_effect_centerX] ?? 0),
    y + (row[t_effect_centerY] ?? 0) + height,
    scale * (row[t_effect_scale] || 1),
    row[t_effect_interval] || INTERVAL,
  );
  // A blow stays on whom it hits.
  if (target?.transform && !options.parent) giveBearer(effect, target.transform);
  return effect;
}

/** How far from its middle a target is hit, in pixels. Monsters of odd shapes have factors of their own. */
function hitHeight(target: Entity, share: number): number {
  const sprite = target.transform;
  if (!sprite) return 0;
  const height = ((sprite.height * share) / Scale_Num) * Math.abs(sprite.scaleX);
  if (target.type === EType.hero) return height;
  const monster = target.getComponent(CpType.Role)?.get<Row<'t_monster'>>('monsterInfo');
  const [up, down] = monster?.[t_monster_effectOffset] ?? [1, 1];
  return height * ((height > 0 ? down : up) || 1);
}

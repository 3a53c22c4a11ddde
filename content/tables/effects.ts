import { type EffectKind, EFFECTS } from '../../art/cast';
import type { Tables } from './table';

/**
 * A shield is drawn for bosses; heroes need a bubble that ends where their neighbours begin. A strike hides nobody whom
 * it hits.
 */
const SCALES: Partial<Record<EffectKind, number>> = { shield: 0.72, hit: 0.5 };

/** A strike sits a little below the middle of a sprite, where low monsters have their bodies. */
export const effects: Tables = {
  t_effect: EFFECTS.map(({ id, kind, ground, use }) => ({
    id,
    interval: kind === 'hit' ? 45 : 70,
    hitPos: use === 'hit' && !ground ? 1500 : undefined,
    centerY: use !== 'hit' && !ground ? -45 : undefined,
    scale: SCALES[kind],
  })),
};

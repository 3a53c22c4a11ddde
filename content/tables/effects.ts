import { EFFECTS } from '../../art/cast';
import type { Tables } from './table';

/** A strike sits a little below the middle of a sprite, where low monsters have their bodies. */
export const effects: Tables = {
  t_effect: EFFECTS.map(({ id, kind, ground, use }) => ({
    id,
    interval: 70,
    hitPos: use === 'hit' && !ground ? 1500 : undefined,
    centerY: use !== 'hit' && !ground ? -45 : undefined,
    // It is drawn for bosses; heroes need a bubble that ends where their neighbours begin.
    scale: kind === 'shield' ? 0.72 : undefined,
  })),
};

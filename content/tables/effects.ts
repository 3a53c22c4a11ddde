import { EFFECTS } from '../../art/cast';
import type { Tables } from './table';

/** A strike sits at half the height of whoever it meets; what rises from the ground stands at the feet. */
export const effects: Tables = {
  t_effect: EFFECTS.map(({ id, ground, use }) => ({
    id,
    interval: 70,
    hitPos: use === 'hit' && !ground ? -5000 : undefined,
    centerY: use !== 'hit' && !ground ? -45 : undefined,
  })),
};

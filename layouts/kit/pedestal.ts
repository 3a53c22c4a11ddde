import { FEET } from '../../art/world/figures';

/** The middle of its plate, as a share of its height. */
const PLATE = 0.38;

/** Where a figure's animation stands to have its feet on a pedestal, by the pedestal's upper edge. */
export const onPedestal = (top: number, scale = 1, height = 56): number =>
  Math.round(top + height * PLATE - FEET * scale);

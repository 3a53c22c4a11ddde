import { img } from './controls';
import type { Piece } from './Piece';

const SIZE = { w: 240, h: 260 };
/** From his feet to the lower edge of his picture. */
const SHADOW = 11;

/** Who minds a page stands at its right edge, on the hills or on a card. The screen shows him with `welcomeBy`. */
export const host = (
  name: 'mail' | 'guild' | 'inherit' | 'starSign' | 'activity' | 'halidom',
  feet = 1092,
): Piece =>
  img('m_img_Host', `ui_hero/host_${name}.png`, {
    x: 640 - SIZE.w,
    y: feet + SHADOW - SIZE.h,
    ...SIZE,
    hidden: true,
  });

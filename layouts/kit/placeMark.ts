import { img, txt } from './controls';
import type { Piece } from './Piece';
import { oneOf, shown } from './samples';

const SIZE = { w: 54, h: 60 };
const BADGES = oneOf(...[1, 2, 3].map((place) => `ui_comm2/rank_ico${place}.png`), '');
const NUMBERS = oneOf('', '', '', '128');

/**
 * A place in a ranking. The first ones have a badge; it covers the plain one, which all others share and on
 * which their number stands.
 */
export const placeMark = (
  x: number,
  y: number,
  hidden = false,
  font = 'num_1',
): Record<'plain' | 'badge' | 'number', Piece> => ({
  plain: img('', 'rankPlace', { x, y, ...SIZE }),
  badge: img('m_img_Rank', '', { x, y, ...SIZE, hidden, sample: hidden ? shown(BADGES) : BADGES }),
  number: txt('m_txt_Rank', '', {
    x: x + 4,
    y: y + 5,
    w: SIZE.w - 8,
    h: 38,
    font,
    text: 'center',
    hidden,
    sample: hidden ? shown(NUMBERS) : NUMBERS,
  }),
});

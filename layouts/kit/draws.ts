/*
 * Puts controls together into the parts of a screen that offers draws for a price. Where a caller
 * may pass options for the list, they are spread last and so win over the defaults.
 */
import { coin, img, item, txt } from './controls';
import { box, hbox, list, type ListOptions } from './groups';
import type { Piece } from './Piece';

interface Grid {
  x: number;
  y: number;
  columns: number;
  scale?: number;
  gap?: readonly [across: number, down: number];
}

/** Numbered item icons in lines. */
export function itemGrid(stem: string, first: number, count: number, grid: Grid): Piece[] {
  // The scale shrinks the 100 wide cell but not the gap. With the defaults, cells follow each
  // other by 106 across and 104 down, so in three columns the fifth icon, place 4, stands at x +
  // 106 and y + 104.
  const { columns, scale = 0.9, gap = [16, 14] } = grid;
  return Array.from({ length: count }, (_, place) =>
    item(`${stem}${first + place}`, {
      scale,
      x: Math.round(grid.x + (place % columns) * (100 * scale + gap[0])),
      y: Math.round(grid.y + Math.floor(place / columns) * (100 * scale + gap[1])),
    }),
  );
}

/** What a draw costs, over the middle of its button. */
export const drawCost = (
  icon: string,
  number: string,
  sample: string,
  x: number,
  y: number,
  w = 200,
): Piece =>
  box(
    '',
    { x, y, w, h: 32, props: { mouseThrough: true } },
    hbox(
      '',
      { y: 0, h: 32, gap: 6, props: { centerX: 0 } },
      txt('', '消耗', { look: 'note' }),
      coin(icon, 'diamond'),
      txt(number, '', { look: 'value', sample }),
    ),
  );

/** Who won what. */
export const history = (options: ListOptions = {}): Piece =>
  list('m_list_History', 'RewardHistoryItem', { gap: 6, cell: [540, 28], ...options });

export const ground = (
  x: number,
  y: number,
  w: number,
  h: number,
  skin: 'night' | 'well' | 'paper' = 'night',
) => img('', skin, { x, y, w, h });

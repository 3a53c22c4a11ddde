/*
 * Sets two counters side by side in a row, where both grow to share its width; the caller's
 * options come last and so replace the defaults.
 */
import { coin, img, txt } from './controls';
import { type GroupOptions, pile, row } from './groups';
import type { Piece } from './Piece';

/**
 * The strip's left padding of 20 starts it under the middle of the 40 wide coin.
 */
const owned = (member: string, kind: 'gold' | 'diamond', sample: string): Piece =>
  pile(
    { grow: 1, h: 40, across: 'stretch' },
    row({ pad: [2, 0, 2, 20] }, img('', 'money', { grow: 1 })),
    row(
      { gap: 4 },
      coin('', kind, { w: 40, h: 40 }),
      txt(member, '', { grow: 1, h: 36, colour: '#ffffff', text: 'center', surface: 'night', sample }),
    ),
  );

/** The player's gold and diamonds. */
export const purse = (options: GroupOptions = {}): Piece =>
  row(
    { gap: 24, h: 40, w: 440, ...options },
    owned('m_txt_Gold', 'gold', '12865400'),
    owned('m_txt_Diamond', 'diamond', '23580'),
  );

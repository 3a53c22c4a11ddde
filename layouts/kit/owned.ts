/*
 * Builds one counter out of three layers: the money strip, the picture over its left end, and the
 * amount as text that starts past the picture.
 */
import { img, txt } from './controls';
import { pile } from './groups';
import type { Piece } from './Piece';

type Picture = `${string}/${string}`;

interface Purse {
  member: string;
  sample: string;
  x: number;
  y: number;
  /**
   * The default 180 gives a strip of 166 and a text of 128, which ends 10 before the right edge
   * (42 + 128 = 170).
   */
  w?: number;
}

/** What the player has of something, beside its small picture. */
export const owned = (picture: Picture, { member, sample, x, y, w = 180 }: Purse): Piece =>
  pile(
    { x, y, w, h: 40, across: 'stretch' },
    img('', 'money', { x: x + 14, y: y + 2, w: w - 14 }),
    img('', picture, { x, y, w: 40, h: 40 }),
    txt(member, '', {
      x: x + 42,
      y: y + 2,
      w: w - 52,
      h: 36,
      colour: '#ffffff',
      text: 'center',
      surface: 'night',
      sample,
    }),
  );

/**
 * `as const` keeps the paths as literals, which lets them pass as `Picture`; plain strings would
 * not.
 */
export const MONEY = {
  gold: 'ui_comm1/ico_gold.png',
  diamond: 'ui_comm1/ico_diamond.png',
  tear: 'ui_comm2/ico_feather.png',
} as const;

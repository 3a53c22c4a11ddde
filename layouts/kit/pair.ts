import { txt, type TextOptions } from './controls';
import { type GroupOptions, row } from './groups';
import type { Piece } from './Piece';

interface PairOptions extends GroupOptions {
  /** Room for the caption, so that the values of several pairs begin on one line. */
  caption?: number;
  value?: TextOptions;
}

/** A value after its caption; together they are as wide as told. */
export const pair = (caption: string, member: string, sample: string, options: PairOptions = {}): Piece => {
  const { caption: w, value, ...rest } = options;
  return row(
    { gap: 6, h: 30, ...rest },
    txt('', caption, { look: 'note', ...(w && { w }) }),
    txt(member, '', { look: 'subHead', size: 20, h: 30, grow: 1, sample, ...value }),
  );
};

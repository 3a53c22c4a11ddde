import { img, type Options } from './controls';
import type { Piece } from './Piece';

/** Light around the chosen cell of a list; taps go through it. */
export const chosenFrame = (member: string, w: number, h: number, options: Options = {}): Piece =>
  img(member, 'heroSlotChosen', {
    x: 0,
    y: 0,
    w,
    h,
    hidden: true,
    ...options,
    props: { sizeGrid: '24,24,24,24', mouseEnabled: false },
  });

/*
 * Lays a masked head into a frame; the caller's options place the frame, while the head keeps its
 * spot inside.
 */
import { img, type Options } from './controls';
import { carrying, cutOut } from './groups';
import type { Piece } from './Piece';
import { SAMPLE } from './samples';

/** A head in a brass frame. */
export const portrait = (member: string, size: number, options: Options = {}): Piece => {
  const { sample = SAMPLE.head, ...place } = options;
  // Leaves 5 on either side: size 90 gives a head of 80.
  const inner = size - 10;
  return carrying(
    img('', 'ui_comm1/s9_po0.png', { w: size, h: size, ...place }),
    cutOut(img(member, '', { x: 5, y: 5, w: inner, h: inner, sample }), 'maskSquare'),
  );
};

import { img, type Options } from './controls';
import { carrying, cutOut } from './groups';
import type { Piece } from './Piece';
import { SAMPLE } from './samples';

/** A head in a brass frame. */
export const portrait = (member: string, size: number, options: Options = {}): Piece => {
  const { sample = SAMPLE.head, ...place } = options;
  const inner = size - 10;
  return carrying(
    img('', 'ui_comm1/s9_po0.png', { w: size, h: size, ...place }),
    cutOut(img(member, '', { x: 5, y: 5, w: inner, h: inner, sample }), 'maskSquare'),
  );
};

/** The part of a large whole figure, 400 x 460, in which every head lies. */
const FACE = { x: 90, y: 58, size: 220 } as const;

/** The same where screens put whole figures: only the head shows. */
export const portraitOfFigure = (member: string, size: number, options: Options = {}): Piece => {
  const { sample = SAMPLE.hero, ...place } = options;
  const inner = size - 10;
  const scale = inner / FACE.size;
  const [left, top] = [FACE.x * scale, FACE.y * scale];
  return carrying(
    img('', 'ui_comm1/s9_po0.png', { w: size, h: size, ...place }),
    carrying(
      img(member, '', { x: 5 - left, y: 5 - top, w: 400 * scale, h: 460 * scale, sample }),
      img('', 'maskSquare', { x: left, y: top, w: inner, h: inner, props: { renderType: 'mask' } }),
    ),
  );
};

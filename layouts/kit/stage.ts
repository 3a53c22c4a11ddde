import { img, item } from './controls';
import type { Piece } from './Piece';

/** How far below the pedestal's upper edge things stand, and how high it is, as shares of its breadth. */
const PLATE = 0.115;
const HEIGHT = 0.23;

/** Where a page shows what it is about: a pedestal in light. Pictures drawn for it end at `floor`. */
export const stage = (middle: number, floor: number, light = 380, breadth = 244): Piece[] => [
  img('', 'glow', { x: middle - light / 2, y: floor - Math.round(light * 0.8), w: light, h: light }),
  img('', 'pedestal', {
    x: middle - breadth / 2,
    y: Math.round(floor - breadth * PLATE),
    w: breadth,
    h: Math.round(breadth * HEIGHT),
  }),
];

/** What stands there, in the size that it is drawn for. */
export const onStage = (
  member: string,
  picture: `${string}/${string}` | '',
  middle: number,
  floor: number,
  [w, h]: readonly [number, number],
  sample?: string,
): Piece => img(member, picture, { x: middle - w / 2, y: floor - h, w, h, ...(sample ? { sample } : {}) });

/** The cell of a crystal shows nothing but its picture: it is as large here as that is drawn. */
const CRYSTAL = 2.375;
export const crystalOnStage = (member: string, middle: number, floor: number): Piece =>
  item(member, { x: middle - 50 * CRYSTAL, y: floor - 88 * CRYSTAL, scale: CRYSTAL });

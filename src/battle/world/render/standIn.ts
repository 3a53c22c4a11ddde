import type { Outline, ShapePiece } from '../../../platform/draw/pieces';

const BODY = { fill: { colour: 0xb9aee8 }, line: { colour: 0x3a2140, width: 2 } };
const SHADOW = { fill: { colour: 0x1e2246, alpha: 0.3 } };

const piece = (outline: Outline, look: Pick<ShapePiece, 'fill' | 'line'>): ShapePiece => ({
  kind: 'shape',
  x: 0,
  y: 0,
  outline,
  ...look,
});

/** Where its head begins. */
export const STAND_IN_TOP = 14;

/** A plain figure that needs no file, in a role's sprite of 100 by 100. */
export const STAND_IN: readonly ShapePiece[] = [
  piece({ form: 'rectangle', x: 24, y: 92, width: 52, height: 16, radius: 8 }, SHADOW),
  piece({ form: 'rectangle', x: 33, y: 54, width: 34, height: 46, radius: 13 }, BODY),
  piece({ form: 'circle', x: 50, y: 38, radius: 22 }, BODY),
];

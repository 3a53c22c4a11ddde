import type { Texture } from '../files/Texture';
import type { TextStyle } from '../text/TextStyle';
import type { BitmapFont } from '../text/BitmapFont';

/** Insets of the corners that keep their size when a picture is stretched: top, right, bottom, left. */
export type SizeGrid = readonly [top: number, right: number, bottom: number, left: number];

interface Place {
  x: number;
  y: number;
  /** Drawn above the node's children instead of below them. */
  above?: boolean;
}

/** Part of a picture, stretched to a size. */
export interface PicturePiece extends Place {
  kind: 'picture';
  texture: Texture | undefined;
  width: number;
  height: number;
  grid?: SizeGrid | undefined;
  tint?: number;
  alpha?: number;
  /** While it is late, a faint crescent keeps its place. */
  keepsPlace?: boolean;
  /** It shows only together with this one, on which it lies. */
  upon?: Texture | undefined;
}

/** One line or block of text that already has its line breaks. */
export interface TextPiece extends Place {
  kind: 'text';
  text: string;
  style: TextStyle;
  /** Room in which the lines are aligned. */
  width: number;
}

export interface GlyphPiece extends Place {
  kind: 'glyphs';
  text: string;
  font: BitmapFont;
  scale: number;
  tint?: number;
}

export interface Fill {
  colour: number;
  alpha?: number;
}

export interface Line extends Fill {
  width: number;
}

export type Outline =
  | { form: 'rectangle'; x: number; y: number; width: number; height: number; radius?: number }
  | { form: 'circle'; x: number; y: number; radius: number }
  | { form: 'pie'; x: number; y: number; radius: number; start: number; end: number }
  | { form: 'polygon'; points: readonly number[] };

/** Drawn by code: one outline, with an optional hole in it. */
export interface ShapePiece extends Place {
  kind: 'shape';
  outline: Outline;
  hole?: Outline;
  fill?: Fill;
  line?: Line;
}

export type Piece = PicturePiece | TextPiece | GlyphPiece | ShapePiece;

import type { Texture } from '../files/Texture';

/** One character of a bitmap font. Lengths are design pixels at the font's own size. */
export interface Glyph {
  readonly texture: Texture;
  readonly x: number;
  readonly y: number;
  readonly advance: number;
}

/** Characters cut from a picture, drawn as they are or tinted. */
export interface BitmapFont {
  readonly name: string;
  readonly size: number;
  readonly lineHeight: number;
  readonly glyphs: ReadonlyMap<string, Glyph>;
}

import type { BitmapFont, Glyph } from '../text/BitmapFont';
import type { Atlas, AtlasFrame, Page, Texture } from './Texture';

type Box = readonly [x: number, y: number, width: number, height: number];

/** A frame animation as its file describes it. Lengths are design pixels, `frame` picture pixels. */
export interface AtlasFile {
  picture: string;
  density: number;
  frames: { frame: Box; offset?: readonly [number, number]; source?: readonly [number, number] }[];
}

export interface FontFile {
  picture: string;
  density: number;
  size: number;
  lineHeight: number;
  chars: Record<string, { frame: Box; advance: number; offset: readonly [number, number] }>;
}

/** Which pictures share a page, and how large every known picture is, so that nothing must load to be placed. */
export interface FileConfig {
  density: number;
  pages: Record<string, Record<string, Box>>;
  sizes: Record<string, readonly [width: number, height: number]>;
}

export function cut(page: Page, frame: Box, density: number): Texture {
  return { page, frame, width: frame[2] / density, height: frame[3] / density };
}

/** Pictures with more pixels than this for each design pixel are made for one large showing among small ones. */
const USUAL_DENSITY = 2;

export function readAtlas(path: string, file: AtlasFile, page: Page): Atlas {
  if (file.density > USUAL_DENSITY) page.isFine = true;
  const frames = file.frames.map(({ frame, offset, source }): AtlasFrame => ({
    texture: cut(page, frame, file.density),
    x: offset?.[0] ?? 0,
    y: offset?.[1] ?? 0,
    width: source?.[0],
    height: source?.[1],
  }));
  return { path, frames };
}

export function readFont(path: string, file: FontFile, page: Page): BitmapFont {
  const glyphs = new Map<string, Glyph>();
  for (const [char, { frame, advance, offset }] of Object.entries(file.chars)) {
    glyphs.set(char, { texture: cut(page, frame, file.density), x: offset[0], y: offset[1], advance });
  }
  const name = path.replace(/^.*\/|\.fnt$/g, '');
  return { name, size: file.size, lineHeight: file.lineHeight, glyphs };
}

/** The path of a file named beside another one. */
export function beside(path: string, name: string): string {
  return path.slice(0, path.lastIndexOf('/') + 1) + name;
}

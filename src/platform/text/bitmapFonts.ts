import { remember } from '../remember';
import { files } from '../files/Files';
import type { BitmapFont } from './BitmapFont';

const missing = new Set<string>();

const pathOf = remember((name: string) => `font/${name}.fnt`);

/** The bitmap font of that name, as far as it is loaded. */
export function bitmapFont(name: string): BitmapFont | undefined {
  return files.get<BitmapFont>(pathOf(name));
}

/** Loads a bitmap font; `done` is not called when there is none. */
export function loadBitmapFont(name: string, done: () => void): void {
  if (missing.has(name)) return;
  files.load<BitmapFont>(pathOf(name), (font) => {
    if (font) done();
    else missing.add(name);
  });
}

/** Width of one line at the font's own size. */
export function glyphsWidth(text: string, font: BitmapFont): number {
  let width = 0;
  for (const char of text) width += font.glyphs.get(char)?.advance ?? 0;
  return width;
}

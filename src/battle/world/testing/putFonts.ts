import { files } from '../../../platform/files/Files';
import type { BitmapFont } from '../../../platform/text/BitmapFont';

/** Makes the fonts of fights known, without a letter in them. */
export function putFonts(): void {
  for (const number of [1, 2, 3, 5]) {
    const name = `num_${number}`;
    files.put(`font/${name}.fnt`, { name, size: 26, lineHeight: 31, glyphs: new Map() } satisfies BitmapFont);
  }
}

import type { TextStyle } from './TextStyle';

export interface TextMeter {
  /** Width of one line, without its stroke. */
  width(text: string, style: TextStyle): number;
}

/** Chinese characters and the signs that Chinese fonts draw as wide as them. */
export function isFullWidth(code: number): boolean {
  return code >= 0x2010;
}

/** Distance from one line to the next, the same for measuring and drawing. */
export function lineHeight(style: TextStyle): number {
  return style.size + style.leading;
}

/**
 * Measures texts. Without a browser a full-width character is as wide as the font's size and any other
 * half of that; a browser puts its own `width` in place.
 */
export const textMeter: TextMeter = {
  width(text, style) {
    let halves = 0;
    for (let i = 0; i < text.length; i++) {
      const code = text.charCodeAt(i);
      // The second half of a surrogate pair belongs to the first.
      if (code >= 0xdc00 && code <= 0xdfff) continue;
      halves += isFullWidth(code) ? 2 : 1;
    }
    return (halves * style.size) / 2;
  },
};

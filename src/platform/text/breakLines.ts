import { textMeter } from './TextMeter';
import type { TextStyle } from './TextStyle';

/**
 * One full-width character or word with the marks that may not begin a line, the word also with the blanks behind it,
 * or blanks alone.
 */
const UNIT =
  /[\u{2010}-\u{10ffff}][，。！？：；、）】》」』”’]*|[^\s\u{2010}-\u{10ffff}]+[，。！？：；、）】》」』”’]*[^\S\n]*|[^\S\n]+/gu;

/** Cuts one line into the units that stay whole when it is broken. */
export function splitUnits(line: string): readonly string[] {
  return line.match(UNIT) ?? [];
}

/**
 * Breaks a text to fit into a width: between any two full-width characters, and between words. Only a word
 * that is wider than the whole line is cut.
 */
export function breakLines(text: string, style: TextStyle, room: number): string[] {
  const lines: string[] = [];
  for (const paragraph of text.split('\n')) {
    let line = '';
    let used = 0;
    const add = (unit: string, width: number): void => {
      line += unit;
      used += width;
    };
    const next = (): void => {
      lines.push(line.trimEnd());
      line = '';
      used = 0;
    };
    for (const unit of splitUnits(paragraph)) {
      const width = textMeter.width(unit, style);
      if (used + width <= room) {
        add(unit, width);
        continue;
      }
      // Blanks may hang over the edge.
      const ink = unit.trimEnd();
      const inkWidth = ink === unit ? width : textMeter.width(ink, style);
      if (line && used + inkWidth > room) next();
      if (inkWidth <= room) {
        add(unit, width);
        continue;
      }
      for (const char of unit) {
        const charWidth = textMeter.width(char, style);
        if (line && used + charWidth > room) next();
        add(char, charWidth);
      }
    }
    next();
  }
  return lines;
}

import { breakLines } from './breakLines';
import { lineHeight, textMeter } from './TextMeter';
import type { TextStyle } from './TextStyle';

/** A text with its line breaks and the room that it takes. */
export interface TextBlock {
  readonly text: string;
  readonly style: TextStyle;
  readonly width: number;
  readonly height: number;
}

/** Smallest size of a text that shrinks to fit its place. */
export const LEAST_SCALE = 0.8;

function measured(lines: readonly string[], style: TextStyle): TextBlock {
  let width = 0;
  for (const line of lines) width = Math.max(width, textMeter.width(line, style));
  return { text: lines.join('\n'), style, width, height: lines.length * lineHeight(style) - style.leading };
}

/** A text with no other breaks than its own. */
export function plainText(text: string, style: TextStyle): TextBlock {
  return measured(text.split('\n'), style);
}

/** A text broken to fit into a width. */
export function wrappedText(text: string, style: TextStyle, room: number): TextBlock {
  return measured(breakLines(text, style, room), style);
}

/** A text that shrinks by up to a fifth when it is too wide, and then ends in an ellipsis. */
export function fittedText(text: string, style: TextStyle, room: number): TextBlock {
  const plain = plainText(text, style);
  if (plain.width <= room || room <= 0) return plain;
  const scale = Math.max(LEAST_SCALE, room / plain.width);
  const smaller = { ...style, size: Math.floor(style.size * scale) };
  return measured(
    text.split('\n').map((line) => cutLine(line, smaller, room)),
    smaller,
  );
}

function cutLine(line: string, style: TextStyle, room: number): string {
  if (textMeter.width(line, style) <= room) return line;
  const chars = Array.from(line);
  let least = 0;
  let most = chars.length - 1;
  while (least < most) {
    const middle = (least + most + 1) >> 1;
    if (textMeter.width(chars.slice(0, middle).join('') + '…', style) <= room) least = middle;
    else most = middle - 1;
  }
  return chars.slice(0, least).join('').trimEnd() + '…';
}

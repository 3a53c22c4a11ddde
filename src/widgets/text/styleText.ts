import type { RichText } from '../../platform/controls/RichText';
import { getStyle } from '../../defs/util/display';

/** Gives rich texts one of the shared styles. */
export function styleText(style: number, ...texts: readonly RichText[]): void {
  for (const text of texts) Object.assign(text.style, getStyle(style));
}

/** Writes a text in one line, which gets smaller when it is longer than its room. */
export function writeLine(text: RichText, markup: string): void {
  text.style.wordWrap = false;
  text.innerHTML = markup;
  text.scale = Math.min(1, text.width / text.contentWidth);
}

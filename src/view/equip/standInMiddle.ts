import type { RichText } from '../../platform/controls/RichText';

/** Room above the first line of a long text. */
const TOP = 18;

/** Puts the words of a row into its middle, beside the picture and the button there. */
export function standInMiddle(words: RichText, height: number): void {
  words.y = Math.max(TOP, Math.round((height - words.contentHeight) / 2));
}

import { readColour } from '../../platform/text/colour';
import { escapeMarkup } from '../../platform/text/markup';
import { color } from '../../defs/consts/colors';

/** A colour as a text, or its number in the table of colours. */
export type Colour = string | number;

export const colourOf = (colour: Colour): string | undefined =>
  typeof colour === 'number' ? color[colour] : readColour(colour);

/**
 * Rich text in a colour. The text is escaped, so players and servers may have written it; a colour that is none
 * leaves that of the text around. Lines end with `<br>`.
 */
export function span(text: string | number, colour: Colour): string {
  const escaped = escapeMarkup(String(text));
  const known = colourOf(colour);
  return known ? `<span color="${known}">${escaped}</span>` : escaped;
}

/** Rich text that opens something when it is tapped. */
export const link = (text: string | number, href: string, colour: Colour): string =>
  `<a href="${escapeMarkup(href)}">${span(text, colour)}</a>`;

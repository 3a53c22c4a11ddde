import { color } from '../../defs/consts/colors';
import * as Lang from '../../defs/lang';
import type { Pairs } from '../../defs/tables/cells';
import { getLang } from '../../defs/util/lang';
import { propName } from '../../rules/text/properties';
import { type Colour, colourOf } from '../../rules/text/spans';

/** One line of rich text with a name and its value. */
export const valueLine = (
  name: string,
  value: string | number,
  ink: Colour,
  nameInk: Colour = color[353],
): string => `${getLang(Lang.tintedProperty, colourOf(nameInk), name, colourOf(ink), value)}<br>`;

/** A line for each property. */
export const propertyLines = (properties: Pairs = [], ink: Colour, nameInk?: Colour): string =>
  properties.map(([id, value]) => valueLine(propName(id), value, ink, nameInk)).join('');

import { heroProp } from '../../defs/enums/labels/heroes';
import type { Pairs } from '../../defs/tables/cells';
import { isPercentProp } from '../../defs/util/display';
import { ratePercent } from '../../defs/util/texts';
import { type Colour, span } from './spans';

const labels: Readonly<Record<number, string | undefined>> = heroProp;

export const propName = (propertyId: number): string => labels[propertyId] ?? '';

/** The value of a property as screens show it: some are percentages. */
export const propValue = (propertyId: number, value: number): string =>
  isPercentProp(propertyId) ? ratePercent(value) : String(value);

/** Rich text with a line for each property: its name and its value, with a plus sign where something is gained. */
export const getPropHtmlString = (
  properties: Pairs | null | undefined,
  plus = false,
  nameColour: Colour = 354,
  valueColour: Colour = 303,
): string =>
  (properties ?? [])
    .map(([id, value]) => {
      const name = span(`${propName(id)}：`, nameColour);
      return `${name}${span((plus ? '+' : '') + propValue(id, value), valueColour)}<br>`;
    })
    .join('');

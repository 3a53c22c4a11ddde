import type { Row } from '../../../defs/tables/access';
import { itemColour, itemName } from '../../../rules/text/cellText';

/** An item for a text that takes a colour and then a name. */
export const tinted = (item: Row<'t_item'>): [colour: string, name: string] => [
  itemColour(item),
  itemName(item),
];

/*
 * Fills three controls from one cost record, taking the picture from the same choice between coin
 * and item icon as the plain cost line.
 */
import type { Label } from '../../platform/controls/Label';
import type { Picture } from '../../platform/controls/Picture';
import { color } from '../../defs/consts/colors';
import type { NeedItem } from '../../defs/util/items';
import { itemColour, itemName } from '../../rules/text/cellText';
import { formatByWan } from '../../rules/text/numbers';
import { resetImgScale } from '../text/pictures';
import { costPicture } from './costLine';

const Ink = { enough: color[1], short: color[202] };

/** A cost as picture, name in the item's colour, and what is held of how much. */
export function showNamedCost(
  [picture, name, count]: readonly [Picture, Label, Label],
  { itemCfg, num, needNum }: NeedItem,
  size = 40,
): void {
  resetImgScale(picture, costPicture({ itemCfg }), size, size);
  name.text = itemName(itemCfg);
  name.color = itemColour(itemCfg);
  count.text = `${formatByWan(num)}/${formatByWan(needNum)}`;
  // Compares the raw numbers, since two different amounts may look alike once shortened. Holding
  // exactly what is needed is enough: 300 of 300 gets the colour for enough, 299 the one for
  // short.
  count.color = num < needNum ? Ink.short : Ink.enough;
}

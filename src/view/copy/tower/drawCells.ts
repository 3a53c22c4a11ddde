/*
 * Helpers for showing tower draws: one turns a reward into an item cell, the other shows the price
 * of a draw as a picture and a number.
 */
import { spItemIdKey as item } from '../../../defs/enums/items';
import { t_item_id } from '../../../defs/tables/columns';
import { needOf } from '../../../model/check';
import type { TowerReward, TreasuryInfo } from '../../../model/copy/treasury';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import type { ItemData } from '../../../rules/item/ItemData';
import { costPicture } from '../../../widgets/controls/costLine';
import { rewardCell } from '../../../widgets/controls/rewardCells';

export const towerCell = ({ itemInfo, count }: TowerReward): ItemData =>
  rewardCell({ id: itemInfo[t_item_id], num: count });

/** A ticket takes the place of the diamonds. */
export function showDrawPrice(
  picture: Picture,
  label: Label,
  { ticketCount, diamondCost }: TreasuryInfo,
): void {
  // One ticket is enough, whatever the diamond cost. With 3 tickets and a cost of 50 the label
  // reads 1 beside the ticket picture; with 0 tickets it reads 50 beside the diamond.
  const hasTicket = ticketCount > 0;
  picture.skin = costPicture(needOf(hasTicket ? item.paTaTreasuryTessera : item.diamond));
  label.text = hasTicket ? 1 : diamondCost;
}

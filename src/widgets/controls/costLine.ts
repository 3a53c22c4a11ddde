import type { Label } from '../../platform/controls/Label';
import type { Picture } from '../../platform/controls/Picture';
import { ResType } from '../../defs/consts/resources';
import { spItemIdKey } from '../../defs/enums/items';
import { t_item_iconId, t_item_id } from '../../defs/tables/columns';
import type { NeedItem } from '../../defs/util/items';
import { getResPath } from '../../defs/util/resPath';
import { showNeed } from '../text/needs';
import { resetImgScale } from '../text/pictures';

const MONEY: ReadonlySet<number> = new Set([
  spItemIdKey.gold,
  spItemIdKey.diamond,
  spItemIdKey.prestige,
  spItemIdKey.dScore,
]);

/** The small picture of what something costs: a coin for money, else the item. */
export function costPicture({ itemCfg }: Pick<NeedItem, 'itemCfg'>): string {
  const itemId = itemCfg[t_item_id];
  return MONEY.has(itemId)
    ? getResPath(ResType.rt_coinIcon, itemId)
    : getResPath(ResType.rt_itemIcon, itemCfg[t_item_iconId] ?? 0);
}

/**
 * Shows what something costs: its picture, how much the player holds, red when that is too little, and how much
 * is needed.
 */
export function showCost(
  picture: Picture,
  held: Label,
  needed: Label | undefined,
  need: NeedItem,
  size = 28,
): void {
  resetImgScale(picture, costPicture(need), size, size);
  showNeed(held, needed, need);
}

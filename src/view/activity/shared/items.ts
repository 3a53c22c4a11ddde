import { Scene } from '../../../core/screen/Scene';
import { cmdID } from '../../../defs/models/activityEntity';
import { screens } from '../../../defs/screens/screens';
import type { Row } from '../../../defs/tables/access';
import type { Counts } from '../../../defs/tables/cells';
import { t_item_note, t_item_note_para } from '../../../defs/tables/columns';
import { getItemCfg } from '../../../defs/util/items';
import type { Claim } from '../../../model/activity/claims';
import type { PointerNotice } from '../../../platform/input/PointerNotice';
import type { StageNode } from '../../../platform/node/StageNode';
import type { Good, Goods } from '../../../rules/activity/forms';
import { getItemData, ItemData } from '../../../rules/item/ItemData';
import { createRewardItems } from '../../../rules/item/rewards';
import { cellText, itemName } from '../../../rules/text/cellText';
import { formatByWan } from '../../../rules/text/numbers';
import { costPicture } from '../../../widgets/controls/costLine';
import { ItemDetail } from '../../../widgets/item/ItemDetail';
import { ItemIcon } from '../../../widgets/item/ItemIcon';

/** Ids of items, or pairs of an id and a count. */
type Listed = readonly (number | readonly [item: number, count: number | string, ...rest: unknown[]])[];

export function itemCell(itemId: number, count?: number | string): ItemData {
  const cell = getItemData(itemId) ?? new ItemData();
  cell.m_des2 = typeof count === 'number' ? formatByWan(count) : (count ?? null);
  return cell;
}

export const itemCells = (items: Listed = []): ItemData[] =>
  items.map((one) => (typeof one === 'number' ? itemCell(one) : itemCell(one[0], one[1])));

/** Fills a cell that stands by itself; a tap on it opens the item's tip. */
export function showItem(icon: ItemIcon, cell: ItemData): void {
  icon.mouseEnabled = true;
  icon.dataChanged(null, cell);
}

/** Cells beyond the items stay as they are. */
export function showPool(icons: readonly ItemIcon[], items: Listed): void {
  itemCells(items.slice(0, icons.length)).forEach((cell, i) => showItem(icons[i], cell));
}

/** Every item cell within a screen opens its tip. */
export function tipItems(screen: StageNode): void {
  screen.on('click', screen, (notice: PointerNotice) => ItemDetail.showDetail(notice));
}

export const iconOf = (itemId: number): string =>
  costPicture({ itemCfg: getItemCfg(itemId) as Row<'t_item'> });

export const nameOf = (itemId: number): string => itemName(getItemCfg(itemId));

export function noteOf(itemId: number): string {
  const row = getItemCfg(itemId);
  return cellText(row[t_item_note], row[t_item_note_para]);
}

/** The prizes of a draw, or what came on top of them. */
export const wonGoods = (maps: readonly Counts[] = []): Goods =>
  maps.flatMap((map) => Object.entries(map).map(([id, count]): Good => [Number(id), count]));

/** Shows what a box holds, with the button that claims it once that is possible. */
export function openBox(
  items: Goods,
  state: number,
  params: Claim,
  exeId: typeof cmdID.receive | typeof cmdID.getLotteryChest = cmdID.receive,
): void {
  Scene.loadDialog(screens.BoxReward.url, false, { reward: createRewardItems(items), state, exeId, params });
}

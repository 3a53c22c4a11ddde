import { bindClickEvent } from '../../core/screen/binding';
import { Scene } from '../../core/screen/Scene';
import type { List } from '../../platform/controls/List';
import type { PointerNotice } from '../../platform/input/PointerNotice';
import type { StageNode } from '../../platform/node/StageNode';
import { ItemData } from '../../rules/item/ItemData';
import type { RewardItem } from '../../rules/item/rewards';
import { itemName } from '../../rules/text/cellText';
import { ItemDetail } from '../../widgets/item/ItemDetail';

/** Makes a tap on an item in a box open its tip. */
export function tipOnTap(box: StageNode, screen: StageNode): void {
  bindClickEvent(box, screen, (notice: PointerNotice) => ItemDetail.showDetail(notice));
}

/** The cell of a reward. Counts below `least` are left out. */
export function bareCell({ itemCfg, num }: RewardItem, least = 2): ItemData {
  const cell = new ItemData(itemCfg);
  cell.m_des2 = (num ?? 0) >= least ? num : '';
  return cell;
}

export function namedCell(reward: RewardItem, least = 2): ItemData {
  const cell = bareCell(reward, least);
  cell.m_des3 = itemName(reward.itemCfg);
  return cell;
}

export const namedCells = (rewards: readonly RewardItem[], least = 2): ItemData[] => rewards.map((reward) => namedCell(reward, least));

/** For the selection in a list of items, which can then be made again. */
export function showSelectedItem(list: List, index: number): void {
  Scene.loadDialog(ItemDetail.url, false, list.recordAt(index) as ItemData);
  list.selectedIndex = -1;
}

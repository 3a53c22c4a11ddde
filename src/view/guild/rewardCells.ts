import { Scene } from '../../core/screen/Scene';
import type { List } from '../../platform/controls/List';
import { ItemData } from '../../rules/item/ItemData';
import type { RewardItem } from '../../rules/item/rewards';
import { itemName } from '../../rules/text/cellText';
import { ItemDetail } from '../../widgets/item/ItemDetail';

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

export const namedCells = (rewards: readonly RewardItem[], least = 2): ItemData[] =>
  rewards.map((reward) => namedCell(reward, least));

/** For the selection in a list of items, which can then be made again. */
export function showSelectedItem(list: List, index: number): void {
  Scene.loadDialog(ItemDetail.url, false, list.recordAt(index) as ItemData);
  list.selectedIndex = -1;
}

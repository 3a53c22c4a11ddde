import { Scene } from '../../core/screen/Scene';
import type { List } from '../../platform/controls/List';
import type { ItemData } from '../../rules/item/ItemData';
import type { RewardItem } from '../../rules/item/rewards';
import { rewardCell } from '../../widgets/controls/rewardCells';
import { ItemDetail } from '../../widgets/item/ItemDetail';

/** Most screens of the guild show a count only where there are several. */
export const plainCell = ({ id, num }: RewardItem, isNamed = true): ItemData =>
  rewardCell({ id, num: num && num > 1 ? num : 0 }, isNamed);

export const namedCells = (rewards: readonly RewardItem[]): ItemData[] =>
  rewards.map((reward) => plainCell(reward));

/** For the selection in a list of items, which can then be made again. */
export function showSelectedItem(list: List, index: number): void {
  Scene.loadDialog(ItemDetail.url, false, list.recordAt(index) as ItemData);
  list.selectedIndex = -1;
}

import { HBox } from '../../platform/controls/HBox';
import type { PointerNotice } from '../../platform/input/PointerNotice';
import type { StageNode } from '../../platform/node/StageNode';
import { getItemData, type ItemData } from '../../rules/item/ItemData';
import type { RewardItem } from '../../rules/item/rewards';
import { itemName } from '../../rules/text/cellText';
import { formatByWan } from '../../rules/text/numbers';
import { ItemDetail } from '../item/ItemDetail';
import { showItems } from './itemStrip';

/** From one cell to the next. */
const PITCH = 118;

type Reward = Pick<RewardItem, 'id' | 'num'>;

/** The cell of a reward with its count, and with its name unless there is no room for that. */
export function rewardCell({ id, num }: Reward, isNamed = true): ItemData {
  const cell = getItemData(id)!;
  cell.m_des2 = num ? formatByWan(num) : null;
  if (isNamed) cell.m_des3 = itemName(cell.m_itemCfg!);
  return cell;
}

/** Rewards side by side in a box; a tap on one tells about it. */
export function showRewards(box: StageNode, rewards: readonly Reward[], scale = 1, isNamed = false): void {
  showCells(
    box,
    rewards.map((reward) => rewardCell(reward, isNamed)),
    scale,
  );
}

export function showCells(box: StageNode, cells: readonly ItemData[], scale = 1): void {
  showItems(box, cells, scale);
  // An `HBox` arranges its children itself; in a plain box they are placed here.
  if (!(box instanceof HBox))
    for (const [place, cell] of box.children.entries()) cell.x = place * PITCH * scale;
  explainItems(box);
}

/** Opens the item's tip when a cell in the box is tapped. */
export function explainItems(box: StageNode): void {
  box.mouseEnabled = true;
  box.off('click', ItemDetail, showDetail);
  box.on('click', ItemDetail, showDetail);
}

const showDetail = (notice: PointerNotice): void => ItemDetail.showDetail(notice);

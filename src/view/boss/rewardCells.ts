import type { PointerNotice } from '../../platform/input/PointerNotice';
import type { StageNode } from '../../platform/node/StageNode';
import { callHook } from '../../core/bridge/platform';
import { bindClickEvent } from '../../core/screen/binding';
import { itemTypeKey } from '../../defs/enums/items';
import { t_item_itemLvl, t_item_magicLvl, t_item_type } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { ItemData } from '../../rules/item/ItemData';
import { countedItem } from '../../rules/item/lootLists';
import type { RewardItem } from '../../rules/item/rewards';
import { itemName } from '../../rules/text/cellText';
import { showItems } from '../../widgets/controls/itemStrip';
import { ItemDetail } from '../../widgets/item/ItemDetail';

const LANG = { magicLvl: 3204, level: 32 };
/** From one cell to the next under a boss's figure. */
const STEP = 116;

export const isPiece = ({ itemCfg }: RewardItem): boolean => itemCfg[t_item_type] === itemTypeKey.equip;
const severalOf = ({ num }: RewardItem): string => (num && num > 1 ? String(num) : '');

/** A cell with the item's name. */
export function namedCell({ itemCfg }: RewardItem): ItemData {
  const cell = new ItemData(itemCfg);
  cell.m_des3 = itemName(itemCfg);
  return cell;
}

/** A cell with the name, and with the count where there are several. */
export function countedCell(reward: RewardItem): ItemData {
  const cell = namedCell(reward);
  cell.m_des2 = severalOf(reward);
  return cell;
}

/** A cell with the name and the count. */
export const fullCell = ({ itemCfg, num }: RewardItem): ItemData =>
  countedItem(new ItemData(itemCfg), num ?? '');

/** The shell may take texts off a cell. */
export function asShellLikes(cell: ItemData): ItemData {
  callHook('fixed_Hidedes', cell);
  return cell;
}

/** A small cell without a name: pieces show their level, other items their count. */
export function briefCell(reward: RewardItem): ItemData {
  const { [t_item_magicLvl]: magicLvl, [t_item_itemLvl]: level = 0 } = reward.itemCfg;
  const cell = new ItemData(reward.itemCfg);
  if (!isPiece(reward)) cell.m_des2 = severalOf(reward);
  else cell.m_des2 = magicLvl ? getLang(LANG.magicLvl, magicLvl) : getLang(LANG.level, level);
  return cell;
}

/** What the chosen boss drops, in a box that does not arrange its children. */
export function showDrops(box: StageNode, rewards: readonly RewardItem[]): void {
  showItems(box, rewards.map(namedCell));
  for (const [place, cell] of box.children.entries()) cell.x = place * STEP;
}

/** Lets a tap on any item in a box open its tip. */
export function explainItems(box: StageNode): void {
  bindClickEvent(box, box, (notice: PointerNotice) => ItemDetail.showDetail(notice));
}

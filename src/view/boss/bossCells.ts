import { callHook } from '../../core/bridge/platform';
import { itemTypeKey } from '../../defs/enums/items';
import * as Lang from '../../defs/lang';
import { t_item_itemLvl, t_item_magicLvl, t_item_type } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import type { ItemData } from '../../rules/item/ItemData';
import type { RewardItem } from '../../rules/item/rewards';
import { rewardCell } from '../../widgets/controls/rewardCells';

export const isPiece = ({ itemCfg }: RewardItem): boolean => itemCfg[t_item_type] === itemTypeKey.equip;
const severalOnly = ({ id, num }: RewardItem) => ({ id, num: num === 1 ? 0 : num });

/** A cell with the item's name alone. */
export const namedCell = ({ id }: RewardItem): ItemData => rewardCell({ id, num: 0 });

/** A cell with the name, and with the count where there are several. */
export const countedCell = (reward: RewardItem): ItemData => rewardCell(severalOnly(reward));

/** A small cell without a name: pieces show their level, other items their count. */
export function briefCell(reward: RewardItem): ItemData {
  const { [t_item_magicLvl]: magicLvl, [t_item_itemLvl]: level = 0 } = reward.itemCfg;
  const cell = rewardCell(severalOnly(reward), false);
  if (isPiece(reward))
    cell.m_des2 = magicLvl ? getLang(Lang.pieceMagicLevel, magicLvl) : getLang(Lang.level, level);
  return cell;
}

/** The shell may take texts off a cell. */
export function asShellLikes(cell: ItemData): ItemData {
  callHook('fixed_Hidedes', cell);
  return cell;
}

import type { NeedItem } from '../../defs/util/items';
import { lacking } from '../../rules/item/costs';
import { ItemData } from '../../rules/item/ItemData';

/** The cell of a material, with what the player holds and what he needs; a plus shows where that is too little. */
export function needCell(need: NeedItem): ItemData {
  const cell = new ItemData(need.itemCfg);
  cell.m_des3 = `${need.num}/${need.needNum}`;
  cell.m_showAdd = lacking(need) > 0;
  return cell;
}

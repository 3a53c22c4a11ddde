import * as Lang from '../../defs/lang';
import type { Row } from '../../defs/tables/access';
import { t_item_itemLvl, t_item_magicLvl } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { ItemData } from '../../rules/item/ItemData';

/** The level of a piece as cells show it. */
export const pieceLevel = ({
  [t_item_magicLvl]: magic,
  [t_item_itemLvl]: level = 0,
}: Row<'t_item'>): string => (magic ? getLang(Lang.pieceMagicLevel, magic) : getLang(Lang.level, level));

interface PieceRows {
  itemCfg: Row<'t_item'>;
  equipCfg?: Row<'t_itemEquip'> | null;
  spiritCfg?: Row<'t_itemEquipSpirit'> | null;
}

/** The cell of a piece of equipment, with its level. */
export function pieceCell({ itemCfg, equipCfg, spiritCfg }: PieceRows): ItemData {
  const cell = new ItemData(itemCfg);
  cell.setEquipCfg(equipCfg);
  cell.setSpiritCfg(spiritCfg);
  cell.m_des3 = pieceLevel(itemCfg);
  return cell;
}

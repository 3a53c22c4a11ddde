import { getStyle } from '../../defs/util/display';
import { EquipChooseItemUI } from '../../ui/zel';
import type { ItemData } from '../../rules/item/ItemData';
import { standInMiddle } from './standInMiddle';

const STYLE = 21;
const WIDTH = 400;
/** Room for the cell with its level. */
export const LEAST_HEIGHT = 152;

/** A row of a dialog that offers something to wear or to smelt. It is as high as its text needs. */
export abstract class PieceRow extends EquipChooseItemUI {
  protected showPiece(cell: ItemData, text: string, margin: number, style = STYLE): void {
    this.m_item_Icon.dataChanged(null, cell);
    const { m_div_Info: info } = this;
    Object.assign(info.style, getStyle(style), { width: WIDTH });
    info.innerHTML = text;
    this.height = Math.max(LEAST_HEIGHT, info.contentHeight + margin);
    standInMiddle(info, this.height);
  }
}

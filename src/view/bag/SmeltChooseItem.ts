/*
 * Shows one piece with a checkbox and reports each change of it with the piece's id. The row
 * stores no choice itself: it reads the first state from its data, and whoever hears the event
 * writes the new one.
 */
import { quietly } from '../../core/screen/binding';
import { CommonState } from '../../defs/consts/states';
import { SmeltChoose as event } from '../../defs/screens/statics';
import type { SmeltChoice } from '../../model/equip/smelting';
import { pieceCell } from '../../widgets/item/pieceCell';
import { pieceText } from '../../rules/text/pieceText';
import { PieceRow } from '../equip/PieceRow';

const MARGIN = 30;

/** A piece that can be put into the furnace. Its event tells of every tick. */
export class SmeltChooseItem extends PieceRow {
  declare dataSource: SmeltChoice;

  override onAwake(): void {
    this.m_btn_Choose.visible = this.m_img_Choose.visible = false;
    this.m_ckb_Choose.visible = true;
    const isChosen = this.dataSource.state === CommonState.smelt_selected;
    // The box is only brought in line with a state the list already holds, which must not count as
    // a tick.
    quietly(() => (this.m_ckb_Choose.selected = isChosen));
    this.showPiece(pieceCell(this.dataSource), pieceText(this.dataSource), MARGIN);
  }

  onSelectChoose(): void {
    const { equipId } = this.dataSource;
    this.emit(event.EQUIP_CHOOSE, { isSelect: this.m_ckb_Choose.selected, equipId });
  }
}

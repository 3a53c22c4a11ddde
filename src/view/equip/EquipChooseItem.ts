import { pieceText } from '../../rules/text/pieceText';
import type { WearablePiece } from '../../model/equip/pieces';
import { pieceCell } from '../../widgets/item/pieceCell';
import { OfferRow } from './OfferRow';

const MARGIN = 35;

/** A piece that can be put on a part of the selected hero. */
export class EquipChooseItem extends OfferRow {
  declare dataSource: { part: number; equipObj: WearablePiece };

  override onAwake(): void {
    const { equipObj } = this.dataSource;
    super.onAwake();
    this.showPiece(pieceCell(equipObj), pieceText(equipObj), MARGIN);
  }

  onClickChoose(): void {
    this.wear(this.dataSource.part, this.dataSource.equipObj);
  }
}

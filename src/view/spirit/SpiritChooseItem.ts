import type { BagPiece } from '../../model/equip/bags';
import { pieceCell } from '../../widgets/item/pieceCell';
import { OfferRow } from '../equip/OfferRow';
import { SPIRIT_STYLE, spiritText } from './spiritTexts';

const MARGIN = 35;

/** A spirit that can be put into a slot of the selected hero. */
export class SpiritChooseItem extends OfferRow {
  declare dataSource: { part: number; equipData: BagPiece };

  override onAwake(): void {
    super.onAwake();
    const { equipData: piece } = this.dataSource;
    this.showPiece(pieceCell(piece), spiritText(piece), MARGIN, SPIRIT_STYLE);
  }

  onClickChoose(): void {
    this.wear(this.dataSource.part, this.dataSource.equipData);
  }
}

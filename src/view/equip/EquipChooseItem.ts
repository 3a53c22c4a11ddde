import { dialogs } from '../../platform/screen/dialogs';
import { exeCmd } from '../../core/model/commands';
import { cmdID } from '../../defs/models/heroManagerEntity';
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
    const { part, equipObj } = this.dataSource;
    exeCmd(cmdID.equipChange, { part, equipId: equipObj.equipId }, this);
  }

  on_cmd_heroManager_equipChange(): void {
    dialogs.closeAll();
  }
}

import { dialogs } from '../../platform/screen/dialogs';
import { exeCmd } from '../../core/model/commands';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { prop_PointEntity } from '../../defs/models/pointEntity';
import type { WearablePiece } from '../../model/equip/pieces';
import { pieceCell } from '../../widgets/item/pieceCell';
import { pieceText } from '../../rules/text/pieceText';
import { PieceRow } from './PieceRow';

const MARGIN = 35;

/** A piece that can be put on a part of the selected hero. */
export class EquipChooseItem extends PieceRow {
  declare dataSource: { part: number; equipObj: WearablePiece };

  override onAwake(): void {
    const { equipObj } = this.dataSource;
    this.setupRedMap([{ key: prop_PointEntity.rd_default1, pos: [110, -5], parent: this.m_btn_Choose }]);
    this.showPiece(pieceCell(equipObj), pieceText(equipObj), MARGIN);
  }

  showRed(show: boolean): void {
    this.setupRedPoint(prop_PointEntity.rd_default1, show);
  }

  onClickChoose(): void {
    const { part, equipObj } = this.dataSource;
    exeCmd(cmdID.equipChange, { part, equipId: equipObj.equipId }, this);
  }

  on_cmd_heroManager_equipChange(): void {
    dialogs.closeAll();
  }
}

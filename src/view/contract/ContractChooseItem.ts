import { type Answer, isUnanswered } from '../../core/model/answers';
import { dialogs } from '../../platform/screen/dialogs';
import { exeCmd } from '../../core/model/commands';
import { cmdID } from '../../defs/models/heroManagerEntity';
import type { ContractOffer } from '../../model/contract/contracts';
import { pieceCell } from '../../widgets/item/pieceCell';
import { OfferRow } from '../equip/OfferRow';
import { OFFER_STYLE, offerText } from './contractFacts';

/** The group of the dialogs that close when a contract has been chosen. */
export const CHOOSING = 'ContractChoose';

const MARGIN = 30;

/** A contract of the bag that the selected hero can sign. */
export class ContractChooseItem extends OfferRow {
  declare dataSource: { part: number; equipObj: ContractOffer };

  override onAwake(): void {
    super.onAwake();
    const { equipObj } = this.dataSource;
    this.showPiece(pieceCell(equipObj), offerText(equipObj), MARGIN, OFFER_STYLE);
  }

  onClickChoose(): void {
    const { part, equipObj } = this.dataSource;
    exeCmd(cmdID.contractChange, { part, itemId: equipObj.itemId }, this);
  }

  on_cmd_heroManager_contractChange(answer: Answer): void {
    if (!isUnanswered(answer)) dialogs.closeGroup(CHOOSING);
  }
}

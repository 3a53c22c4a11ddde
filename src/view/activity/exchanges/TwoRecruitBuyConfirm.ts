/*
 * Asks how many of one good to exchange for, and sends the order. Opening gives the shared dialog
 * the good, its first cost and the number left, from which the quantity gets its limit. Confirming
 * closes the dialog whether or not the total could be paid.
 */
import { exeCmd } from '../../../core/model/commands';
import { cmdID } from '../../../defs/models/activityEntity';
import { screens } from '../../../defs/screens/screens';
import type { RecruitGoods } from '../../../model/activity/kinds/turntables';
import { TwoRecruitBuyConfirmUI } from '../../../ui/activity';
import { itemCell } from '../shared/items';
import { canPay } from '../shared/paying';
import { countDialog } from './countDialog';

export class TwoRecruitBuyConfirm extends countDialog(TwoRecruitBuyConfirmUI) {
  static url = screens.TwoRecruitBuyConfirm.url;

  declare private m_data: RecruitGoods;

  override onOpened(data: RecruitGoods): void {
    this.m_data = data;
    const [{ itemId, needNum }] = data.costCfg;
    this.showGoods(itemCell(data.itemId), [itemId, needNum], data.limitNum - data.buyNum);
    this.m_txt_Info.visible = false;
  }

  onClickSure(): void {
    const { actId, index } = this.m_data;
    // Two pieces of the good with index 3 are ordered as 1_3_2.
    if (canPay(this.total)) exeCmd(cmdID.receive, { id: actId, index: `1_${index}_${this.quantity.count}` });
    this.closeTapped();
  }
}

/*
 * A reward row run by claimRow, with a button to the store.
 */
import { exeCmd } from '../../../core/model/commands';
import { cmdID } from '../../../defs/models/activityEntity';
import { RechargeItemUI } from '../../../ui/activity';
import { claimRow } from '../shared/claimRow';
import { goToStore } from '../shared/paying';

export class RechargeItem extends claimRow(RechargeItemUI, (cell) => ({
  title: cell.m_txt_Desc,
  rewards: cell.m_list_Rewards,
  get: cell.m_btn_Get,
  go: cell.m_btn_GoTo,
  done: cell.m_img_HasGet,
})) {
  onClickGet(): void {
    // This row sends the receive command itself instead of calling claim, with the index turned
    // into text.
    exeCmd(cmdID.receive, { id: this.dataSource.activityId, index: String(this.dataSource.index) });
  }
  onClickGoTo(): void {
    goToStore();
  }
}

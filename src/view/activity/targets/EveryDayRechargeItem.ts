/*
 * A reward row for today's payments, run by claimRow, with one button that claims the reward and
 * one that leads to the store.
 */
import { EveryDayRechargeItemUI } from '../../../ui/activity';
import { claimRow } from '../shared/claimRow';
import { goToStore } from '../shared/paying';

export class EveryDayRechargeItem extends claimRow(EveryDayRechargeItemUI, (cell) => ({
  title: cell.m_txt_Name,
  progress: cell.m_txt_Num,
  rewards: cell.m_list_Reward,
  get: cell.m_btn_Get,
  go: cell.m_btn_Go,
  done: cell.m_img_Done,
})) {
  onClickGet(): void {
    this.claim();
  }
  onClickGo(): void {
    goToStore();
  }
}

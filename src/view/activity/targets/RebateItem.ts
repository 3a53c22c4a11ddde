/*
 * A reward row with progress, run by claimRow; it has no button that leads elsewhere.
 */
import { RebateItemUI } from '../../../ui/zel';
import { claimRow } from '../shared/claimRow';

export class RebateItem extends claimRow(RebateItemUI, (cell) => ({
  title: cell.m_txt_Desc,
  progress: cell.m_txt_Num,
  rewards: cell.m_list_Rewards,
  get: cell.m_btn_Get,
  done: cell.m_img_HasGet,
})) {
  onClickGet(): void {
    this.claim();
  }
}

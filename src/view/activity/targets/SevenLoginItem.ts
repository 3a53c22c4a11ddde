/*
 * A reward row for one login day, run by claimRow, with a claim button but no link.
 */
import { SevenLoginItemUI } from '../../../ui/activity';
import { claimRow } from '../shared/claimRow';

export class SevenLoginItem extends claimRow(SevenLoginItemUI, (cell) => ({
  title: cell.m_txt_Title,
  rewards: cell.m_list_Rewards,
  get: cell.m_btn_Get,
  done: cell.m_img_Done,
})) {
  onClickGet(): void {
    this.claim();
  }
}

/*
 * Binds the cell's controls to the shared claim row, which fills them and does the claiming when
 * the button is clicked.
 */
import { CarnivalChallengeItemUI } from '../../../ui/activity';
import { claimRow } from '../shared/claimRow';

export class CarnivalChallengeItem extends claimRow(CarnivalChallengeItemUI, (cell) => ({
  title: cell.m_txt_Name,
  progress: cell.m_txt_Num,
  rewards: cell.m_list_Reward,
  get: cell.m_btn_Achieve,
  done: cell.m_img_Done,
})) {
  onClickAchieve(): void {
    this.claim();
  }
}

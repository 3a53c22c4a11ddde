/*
 * Maps this layout's controls onto the shared claim row, which fills them and sends the claim.
 */
import { callHook } from '../../../core/bridge/platform';
import { SevenTargetRewardItemUI } from '../../../ui/activity';
import { claimRow } from '../shared/claimRow';

export class SevenTargetRewardItem extends claimRow(SevenTargetRewardItemUI, (cell) => ({
  title: cell.m_txt_Title,
  progress: cell.m_txt_Grade,
  rewards: cell.m_list_Rewards,
  get: cell.m_btn_Achieve,
  done: cell.m_img_Done,
})) {
  override dataChanged(): void {
    super.dataChanged();
    // Runs after the shared part has filled the progress label that it hands over.
    callHook('fixed_setVisible', this.m_txt_Grade, !this.dataSource.hasGet);
  }

  onClickAchieve(): void {
    this.claim();
  }
}

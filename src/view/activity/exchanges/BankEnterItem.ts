import { BankEnterItemUI } from '../../../ui/activity';
import { claimRow } from '../shared/claimRow';

/** A day's dividend. Its button waits, greyed, until the day has come. */
export class BankEnterItem extends claimRow(BankEnterItemUI, (cell) => ({
  title: cell.m_txt_Title,
  rewards: cell.m_list_Rewards,
  get: cell.m_btn_Get,
  done: cell.m_img_HasGet,
})) {
  override dataChanged(): void {
    super.dataChanged();
    this.m_btn_Get.visible = !this.dataSource.hasGet;
    this.m_btn_Get.disabled = !this.dataSource.isReached;
  }

  onClickGet(): void {
    this.claim();
  }
}

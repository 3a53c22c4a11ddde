/*
 * Draws one row of the mail list and, on a click, marks the mail as read and opens it by its id.
 */
import { exeCmd } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { cmdID } from '../../defs/models/mailEntity';
import { screens } from '../../defs/screens/screens';
import type { MailData } from '../../model/mail/MailData';
import { MailItemUI } from '../../ui/zel';

/** A mail in the list. */
export class MailItem extends MailItemUI {
  declare dataSource: MailData;

  dataChanged(): void {
    const { m_title, m_sendTime, m_isRead, m_isGet, m_items } = this.dataSource;
    this.m_txt_Title.text = m_title;
    this.m_txt_Time.text = m_sendTime;
    this.m_grp_Unread.visible = !m_isRead;
    this.m_grp_Read.visible = m_isRead;
    // A mail without items shows neither of these two marks; one with items shows exactly one,
    // depending on whether it has been emptied.
    this.m_img_Unget.visible = m_items.length > 0 && !m_isGet;
    this.m_img_Get.visible = m_items.length > 0 && m_isGet;
  }

  onClickContent(): void {
    const { m_id: id } = this.dataSource;
    exeCmd(cmdID.setRead, { id });
    Scene.loadView(screens.MailInfo.url, screens.MailInfo.info, id);
  }
}

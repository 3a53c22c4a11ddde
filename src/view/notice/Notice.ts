/*
 * Offers two buttons that ask the server for the announcements of one kind, and opens the content
 * dialog when a list arrives. The buttons open nothing themselves: the cp_typeNotice setter does
 * so once the entity has the records.
 */
import { exeCmd } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import type { Notice as NoticeRecord } from '../../core/login/NoticeEntity';
import { noticeIconTypeKey as kind } from '../../defs/enums/mail';
import { cmdID, prop_NoticeEntity } from '../../defs/models/noticeEntity';
import { screens } from '../../defs/screens/screens';
import { NoticeUI } from '../../ui/zel';

/** The board with the server's announcements, one picture for each kind. */
export class Notice extends NoticeUI {
  static url = screens.Notice.url;

  override onAwake(): void {
    this.watch('noticeEntity', prop_NoticeEntity);
    exeCmd(cmdID.getList);
    exeCmd(cmdID.getNewOne);
  }

  set cp_typeNotice(notices: readonly NoticeRecord[]) {
    // With an empty list no dialog opens, so a tap may have no visible effect.
    if (notices.length > 0) Scene.loadDialog(screens.NoticeContent.url, false, notices);
  }

  onClickNotice(): void {
    exeCmd(cmdID.getTypeNotice, { type: kind.logon });
  }
  onClickActivityinfo(): void {
    exeCmd(cmdID.getTypeNotice, { type: kind.activity });
  }
}

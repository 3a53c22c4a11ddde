/*
 * Shows the announcements it is given on opening, with title and picture chosen by the kind of the
 * first one. The records are expected to be of one kind, as the others are not looked at for this.
 */
import type { Notice } from '../../core/login/NoticeEntity';
import { noticeIconTypeKey as kind } from '../../defs/enums/mail';
import * as Lang from '../../defs/lang';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { NoticeContentUI } from '../../ui/zel';

const field = dsConsts.NoticeEntity;

const PICTURES: Readonly<Record<number, string | undefined>> = {
  [kind.logon]: 'ui_bg/ico_notice_t_1.png',
  [kind.activity]: 'ui_bg/ico_notice_t_2.png',
};

/** The announcements of one kind: those between servers all together, else the first. */
export class NoticeContent extends NoticeContentUI {
  static url = screens.NoticeContent.url;

  override onOpened(notices: readonly Notice[]): void {
    const [first] = notices;
    // Without a first record there is no kind to read, so title and picture are left alone.
    if (!first) {
      this.m_txt_Notice.text = '';
      return;
    }
    const type = first[field.iconType];
    // Kinds other than logon all take the activity title.
    this.m_txt_Title.text = getLang(type === kind.logon ? Lang.systemNotice : Lang.activityNotice);
    this.m_img_Title.skin = PICTURES[type] ?? '';
    // Cross-server notices are joined in the order given, with a blank line after each; of other
    // kinds only the first is shown, even if more were passed.
    this.m_txt_Notice.text =
      type === kind.crossClo
        ? notices.map((notice) => `${notice[field.content]}\n\n`).join('')
        : first[field.content];
  }
}

/*
 * Lists the player's mails and empties them in a chain. Each enable or refresh asks for the list,
 * which comes back through cp_mailList. A claim names no mail and gives this screen as receiver;
 * its answer shows the gains, and confirming them sends the next claim. The chain ends when room
 * runs out, an answer is refused, the gains are closed in another way or the screen is destroyed.
 */
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityPoint } from '../../core/model/commands';
import { prop_EquipEntity } from '../../defs/models/equipEntity';
import { cmdID, prop_MailEntity } from '../../defs/models/mailEntity';
import { screens } from '../../defs/screens/screens';
import type { MailData } from '../../model/mail/MailData';
import { MailSystemUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { welcomeBy } from '../../widgets/controls/welcomeBy';
import { hasRoomForMail } from './roomForMail';
import { showGains } from './showGains';

/** The mailbox. */
export class MailSystem extends MailSystemUI {
  static url = screens.MailSystem.url;
  static info = screens.MailSystem.info;

  private equipBagSurplusGrid = 0;

  override onAwake(): void {
    welcomeBy(this.m_list_Mail, this.m_img_Host, this.m_img_Castle);
    hangDots(this, { rd_mailReceive: this.m_btn_Get });
    this.follow('equipEntity', prop_EquipEntity, 'cp_equipBagSurplusGrid');
    this.watch('mailEntity', prop_MailEntity);
  }

  /** Also when the player comes back from a mail. */
  override onEnable(): void {
    this.onRefresh();
  }
  override onRefresh(): void {
    super.onRefresh();
    exeCmd(cmdID.getList);
  }

  set cp_mailList(mails: MailData[]) {
    this.m_list_Mail.array = mails;
    this.m_btn_Get.visible = mails.length > 0;
    this.m_txt_Empty.visible = mails.length === 0;
    getEntityPoint(['rd_mailReceive']);
  }
  set cp_equipBagSurplusGrid(room: number) {
    this.equipBagSurplusGrid = room;
  }

  /** Empties one mail after the other, as long as the player confirms what he gets. */
  onClickGet(): void {
    // Checked anew in every round, as the room may have shrunk with the last gains.
    if (hasRoomForMail(this.equipBagSurplusGrid)) exeCmd(cmdID.pickItems, {}, this);
  }

  on_cmd_mail_pickItems(gains: AnswerTo<'cmd_mail_pickItems'>): void {
    // For a refused answer showGains returns early, so this callback does not run and no further
    // claim follows.
    showGains(gains, (kind: string) => {
      if (kind === 'sure' && !this.destroyed) this.onClickGet();
    });
  }
}

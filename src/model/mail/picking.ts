/*
 * Asks the server for the items of one mail or of all, and marks the mails as read and emptied
 * once it answers. As the answer for a single mail is not matched by an id, `mails.picking` keeps
 * the ids in the order of the requests.
 */
import type { Feature } from '../../core/model/Feature';
import { cmdID } from '../../defs/models/mailEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import type { MailEntity } from './MailEntity';

/** What the server gives out of a mail. */
export interface MailGains {
  readonly [dsConsts.BagItemChange.bagItems]?: Readonly<Record<string, number>>;
}

/** Taking the items out of mails. */
export const picking = {
  commands: {
    /** Without an id, the first mail that has something. */
    [cmdID.pickItems]: (mails: MailEntity, wish: { id?: number }) => {
      // The chosen id is also written into `wish`, so the caller's object holds it afterwards. It
      // is 0 if no mail holds anything, and then nothing is sent.
      const id = (wish.id ||= mails.canGetRewardsMaxId());
      if (id && mails.tryAsk(cmdID.pickItems, 'a_mail_pickItems', { mailId: id })) mails.picking.push(id);
    },
    [cmdID.pickAllItems]: (mails: MailEntity) => {
      if (mails.canGetRewards()) mails.ask(cmdID.pickAllItems, 'a_mail_pickAllItems');
    },
  },

  answers: {
    [cmdID.pickItems]: (mails: MailEntity, gained: MailGains | null | undefined): MailGains => {
      const id = mails.picking.shift();
      const mail = mails.getMailById(id)?.[1];
      if (mail) mail.m_isRead = mail.m_isGet = true;
      mails.setMailList(mails.mailList);
      // Comes after the list is set, because `cp_mailInfo` looks the mail up in that list.
      mails.publish('cp_mailInfo', { id });
      return gained ?? {};
    },
    [cmdID.pickAllItems]: (mails: MailEntity) => {
      // Marks mails without items too, so all of them end in the last group and sort by id alone.
      for (const mail of mails.mailList) mail.m_isRead = mail.m_isGet = true;
      mails.setMailList(mails.mailList);
    },
  },
} satisfies Feature<'mailEntity'>;

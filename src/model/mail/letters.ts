/*
 * Fetches the list of mails, marks mails as read and keeps the flag for new ones. Answers go
 * through `setMailList`, which drops ended mails and sorts the rest, whenever they touch the list.
 * The answer to `setRead` does not say which mail it means, so the ids wait in `mails.reading` and
 * are taken off in the order of the requests.
 */
import { type Feature, type Later, told } from '../../core/model/Feature';
import { itemTypeKey } from '../../defs/enums/items';
import { cmdID } from '../../defs/models/mailEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import { cfg_t_itemEquip, cfg_t_itemEquipSpirit, t_item_type } from '../../defs/tables/columns';
import { createRewardItems, type RewardItem } from '../../rules/item/rewards';
import { MailData, type MailRecord } from './MailData';
import type { MailEntity } from './MailEntity';

export interface MailReward extends RewardItem {
  equipCfg?: Row<'t_itemEquip'> | null;
  equipSpiritCfg?: Row<'t_itemEquipSpirit'> | null;
}

/** A mail with what is in it. */
export interface MailInfoRecord {
  info: MailData;
  rewards: readonly MailReward[];
}

/**
 * Equipment and spirits get their own table row added, looked up by the item's id. Other rewards
 * pass through unchanged.
 */
const rewardsOf = ({ m_items }: MailData): MailReward[] =>
  createRewardItems(m_items).map((reward) => {
    const type = reward.itemCfg[t_item_type];
    if (type === itemTypeKey.equip) return { ...reward, equipCfg: getItemById(cfg_t_itemEquip, reward.id) };
    if (type !== itemTypeKey.spirit) return reward;
    return { ...reward, equipSpiritCfg: getItemById(cfg_t_itemEquipSpirit, reward.id) };
  });

/** The list of mails, and reading them. */
export const letters = {
  values: {
    cp_mailFlag: told<boolean>(),
    /** Comes with the server's answer. */
    cp_mailList: (mails: MailEntity): Later<MailData[]> => mails.ask(cmdID.getList, 'a_mail_getList'),
    // Gives undefined if the id is not in the list, for instance because the mail has ended and
    // was dropped.
    cp_mailInfo: (mails: MailEntity, { id }: { id: number | undefined }): MailInfoRecord | undefined => {
      const info = mails.getMailById(id)?.[1];
      return info && { info, rewards: rewardsOf(info) };
    },
  },

  commands: {
    [cmdID.getList]: (mails: MailEntity) => mails.ask(cmdID.getList, 'a_mail_getList'),
    [cmdID.setRead]: (mails: MailEntity, { id }: { id: number }) => {
      const mail = mails.getMailById(id)?.[1];
      if (!mail || mail.m_isRead) return;
      // The id is queued only if the request went out. An id without a coming answer would shift
      // all later answers to the wrong mails.
      if (mails.tryAsk(cmdID.setRead, 'a_mail_setRead', { mailId: id })) mails.reading.push(id);
    },
  },

  answers: {
    // Only a flag of exactly 1 means new mail. An answer without data clears the flag.
    [cmdID.flag]: (mails: MailEntity, { flag }: { flag?: number } = {}) => {
      mails.tell('cp_mailFlag', flag === 1);
      if (flag === 1) mails.tellNews();
    },
    [cmdID.getList]: (mails: MailEntity, records: readonly MailRecord[] | null | undefined) =>
      mails.setMailList((records ?? []).map((record) => new MailData(record))),
    [cmdID.setRead]: (mails: MailEntity) => {
      // The id leaves the queue before the mail is looked up, so the queue keeps step even if the
      // mail is gone.
      const mail = mails.getMailById(mails.reading.shift())?.[1];
      if (!mail) return;
      // Changes the mail in place. Setting the list again then moves it behind the unread ones.
      mail.m_isRead = true;
      mails.setMailList(mails.mailList);
    },
  },
} satisfies Feature<'mailEntity'>;

import { newDate } from '../../core/base/serverClock';
import { FeatureModel } from '../../core/model/FeatureModel';
import { SocketEvent, type WsClient } from '../../core/net/WsClient';
import { cmdID, prop_MailEntity as key } from '../../defs/models/mailEntity';
import * as features from './features';
import type { MailData } from './MailData';

declare module '../../core/model/Models' {
  interface Models {
    mailEntity: MailEntity;
  }
}

/** New mails first, then read ones, and last those whose items were taken. */
const groupOf = ({ m_isRead, m_isGet }: MailData): number => (m_isRead ? (m_isGet ? 2 : 1) : 0);

/** The player's mailbox. */
export class MailEntity extends FeatureModel('mailEntity', key, features) {
  /** Ids of the mails whose requests are unanswered. The server answers in the order of the requests. */
  readonly reading: number[] = [];
  readonly picking: number[] = [];

  constructor() {
    super();
    this.client.on(SocketEvent.error, this.onRefused, this);
  }

  override init(): void {
    this.reading.length = this.picking.length = 0;
    this.publish('cp_mailList');
  }

  private onRefused(_client: WsClient, command: string): void {
    if (command === cmdID.setRead) this.reading.shift();
    else if (command === cmdID.pickItems) this.picking.shift();
    else return;
    // The local copy of that mail is out of date, so the list is fetched again.
    this.publish('cp_mailList');
  }

  get mailList(): readonly MailData[] {
    return this.get<MailData[]>(key.cp_mailList) ?? [];
  }
  checkNewMail(): boolean {
    return this.get<boolean>(key.cp_mailFlag) ?? false;
  }

  /** The mail with its place in the list. */
  getMailById(id: number | undefined): [place: number, mail: MailData] | undefined {
    const place = this.mailList.findIndex((mail) => mail.m_id === id);
    return place < 0 ? undefined : [place, this.mailList[place]];
  }

  canGetRewards(): boolean {
    return this.canGetRewardsMaxId() !== 0;
  }
  /** The first mail of the list that holds something, or 0. */
  canGetRewardsMaxId(): number {
    return this.mailList.find((mail) => mail.hasRewards)?.m_id ?? 0;
  }

  isExpire({ m_expireTime, m_delTime }: MailData): boolean {
    const now = newDate();
    return [m_expireTime, m_delTime].some((end) => !!end && newDate(end) <= now);
  }

  sortMailList(mails: readonly MailData[]): MailData[] {
    return mails
      .filter((mail) => !this.isExpire(mail))
      .sort((a, b) => groupOf(a) - groupOf(b) || b.m_id - a.m_id);
  }

  setMailList(mails: readonly MailData[]): void {
    this.tell('cp_mailList', this.sortMailList(mails));
  }
}

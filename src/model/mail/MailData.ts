/*
 * Turns a mail record of the server into the object that the screens and the mailbox use. The
 * constructor does all the work: the record's type decides whether the texts come from the mail
 * table or from the record itself, and missing fields get their defaults there. Afterwards only
 * `m_isRead` and `m_isGet` can change. The mailbox sets them when the server has answered, and its
 * sorting and `hasRewards` depend on them.
 */
import { getServerTime, newDate, type Time } from '../../core/base/serverClock';
import * as Lang from '../../defs/lang';
import { prop_MailEntity as key } from '../../defs/models/mailEntity';
import { getItemById } from '../../defs/tables/access';
import { c_mail_content, c_mail_fromName, c_mail_title, cfg_c_mail } from '../../defs/tables/columns';
import { type ItemCount, itemObj2ObjArr } from '../../defs/util/items';
import { getLang } from '../../defs/util/lang';
import { cellText } from '../../rules/text/cellText';
import { stringFormat } from '../../rules/text/parameters';
import { toFormat } from '../../rules/time/formatDate';

/** A mail as the server keeps it. */
export interface MailRecord {
  readonly [key.id]: number;
  readonly [key.userId]?: number;
  /** As in `mailTypeKey`. Most kinds take their texts from a table; the others carry them in the record. */
  readonly [key.type]: number;
  readonly [key.fromName]?: string;
  readonly [key.title]?: string;
  readonly [key.content]?: string;
  /**
   * Values for the placeholders in the table's content. They are not used for texts that the
   * record carries.
   */
  readonly [key.replaceArgs]?: readonly unknown[];
  readonly [key.items]?: Readonly<Record<string, number>>;
  readonly [key.isPicked]?: unknown;
  readonly [key.isRead]?: unknown;
  readonly [key.delTime]?: Time;
  readonly [key.expireTime]?: Time;
  readonly [key.addTime]?: Time;
}

const SENT_AT = 'YYYY-MM-DD HH24:MI:SS';

/** A mail as it is shown. */
export class MailData {
  /**
   * The record as it came. Later changes of `m_isRead` and `m_isGet` are not written back to it.
   */
  readonly m_data: MailRecord;
  readonly m_id: number;
  readonly m_userId: number | undefined;
  m_isRead: boolean;
  /** Its items were taken. */
  m_isGet: boolean;
  readonly m_title: string;
  readonly m_fromName: string;
  readonly m_content: string;
  readonly m_items: readonly ItemCount[];
  readonly m_addTime: Time | undefined;
  readonly m_delTime: Time | undefined;
  readonly m_expireTime: Time | undefined;
  readonly m_sendTime: string;

  constructor(record: MailRecord) {
    const row = getItemById(cfg_c_mail, record[key.type]);
    this.m_data = record;
    this.m_id = record[key.id];
    this.m_userId = record[key.userId];
    this.m_isRead = Boolean(record[key.isRead]);
    this.m_isGet = Boolean(record[key.isPicked]);
    if (row) {
      // Without arguments the content skips `stringFormat` and keeps any placeholders as they are.
      // With too few, the rest become empty: 'Rank %s, %s' with [4] reads 'Rank 4, '.
      const args = record[key.replaceArgs] ?? [];
      const content = cellText(row[c_mail_content]);
      this.m_title = cellText(row[c_mail_title]);
      this.m_fromName = cellText(row[c_mail_fromName]);
      this.m_content = args.length > 0 ? stringFormat(content, args) : content;
    } else {
      // `||` gives an empty title the standard one too, whereas an empty sender or content stays
      // empty.
      this.m_title = record[key.title] || getLang(Lang.systemMail);
      this.m_fromName = record[key.fromName] ?? '';
      this.m_content = record[key.content] ?? '';
    }
    this.m_items = itemObj2ObjArr(record[key.items] ?? {});
    this.m_addTime = record[key.addTime];
    this.m_delTime = record[key.delTime];
    this.m_expireTime = record[key.expireTime];
    this.m_sendTime = toFormat(getServerTime(newDate(this.m_addTime)), SENT_AT);
  }

  /**
   * Worked out at each reading, so it turns false as soon as `m_isGet` is set.
   */
  get hasRewards(): boolean {
    return this.m_items.length > 0 && !this.m_isGet;
  }
}

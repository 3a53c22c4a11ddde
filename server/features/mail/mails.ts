import { mailTypeKey, type MailType } from '../../../src/defs/enums/mail';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { entrustTaskTypeKey as entrust } from '../../../src/defs/enums/tasks';
import { cmdID } from '../../../src/defs/models/mailEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { rowOf } from '../../../content/data';
import { wordsOf } from '../../../content/tables/mail';
import type { Pairs } from '../../../src/defs/tables/cells';
import { asGoods, countsOf } from '../../players/goods';
import type { Player } from '../../players/Player';
import type { ById } from '../../players/records';
import { idAbove } from '../../saves/idAbove';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { daysLater } from '../../services/serverDay';
import { type Call, type Feature, keepsake } from '../Feature';

const user = dsConsts.UserEntity;
const field = dsConsts.MailEntity;
const { bagItems } = dsConsts.BagItemChange;

/** What a mail says and brings. Kinds that have a row bring only the values of its text. */
export interface Letter {
  type: MailType;
  fromName?: string;
  title?: string;
  content?: string;
  args?: readonly unknown[];
  items?: ById<number>;
}

interface Mail {
  [field.id]: number;
  [field.userId]: number;
  [field.type]: MailType;
  [field.fromName]: string;
  [field.title]: string;
  [field.content]: string;
  [field.replaceArgs]: readonly unknown[];
  [field.items]: ById<number>;
  [field.isPicked]: 0 | 1;
  [field.isRead]: 0 | 1;
  [field.expireTime]: number;
  [field.addTime]: number;
}

interface Mailbox {
  mails: Mail[];
  lastId: number;
}

/** Goods with the reason for which somebody gets them. */
export interface Gift {
  type: MailType;
  args?: readonly unknown[];
  goods: Pairs;
}

/** One letter for everything that an event has given; the first reason names it. */
export function letterWith(gifts: readonly Gift[]): Letter {
  const items = countsOf(gifts.flatMap(({ goods }) => asGoods(goods)));
  const [{ type, args }] = gifts;
  if (gifts.length === 1) return { type, args, items };
  const letters = gifts.map((gift) => wordsOf(gift.type, gift.args));
  const content = [...new Set(letters.map((letter) => letter.content))].join('\n');
  return { ...letters[0], type: mailTypeKey.admin, content, items };
}

const MOST = 100;
const KEPT_DAYS = 15;
const EXP_BOTTLE = 31;

const boxOf = keepsake<Mailbox>('mailbox', () => ({ mails: [], lastId: 0 }));

export function sendMail(player: Player, letter: Letter, now: number): void {
  const box = boxOf(player);
  const { type, fromName = '', title = '', content = '', args = [], items = {} } = letter;
  box.lastId = idAbove(
    box.lastId,
    box.mails.map((mail) => mail[field.id]),
  );
  box.mails.push({
    [field.id]: box.lastId,
    [field.userId]: player.id,
    [field.type]: type,
    [field.fromName]: fromName,
    [field.title]: title,
    [field.content]: content,
    [field.replaceArgs]: args,
    [field.items]: items,
    [field.isPicked]: 0,
    [field.isRead]: 0,
    [field.expireTime]: daysLater(now, rowOf('c_mail', type)?.expireDays ?? KEPT_DAYS),
    [field.addTime]: now,
  });
  while (box.mails.length > MOST) {
    const spare = spareOf(box.mails.slice(0, -1));
    if (!spare) return;
    box.mails.splice(box.mails.indexOf(spare), 1);
  }
}

const holdsItems = (mail: Mail): boolean =>
  !mail[field.isPicked] && Object.keys(mail[field.items]).length > 0;

/** The mail that goes when there are too many: the oldest read one, or else an unread one. Gifts stay. */
function spareOf(mails: readonly Mail[]): Mail | undefined {
  const spare = mails.filter((mail) => !holdsItems(mail));
  return spare.find((mail) => mail[field.isRead]) ?? spare[0];
}

const WELCOME: Letter = {
  type: mailTypeKey.admin,
  fromName: '余烬城',
  title: '欢迎来到余烬城',
  content:
    '亲爱的冒险者：\n\n城门为你开着，炉火为你留着。行李里放了一点路上用得着的东西，请在出发前收好。\n\n愿月光照亮你的旅途。',
  items: {
    [item.gold]: 2000,
    [item.diamond]: 100,
    [item.intensify]: 20,
    [item.starStone]: 5,
    [item.copperKey]: 4,
    [item.littleHorn]: 3,
    [EXP_BOTTLE]: 3,
  },
};

const LAST_GIFT = 7;

/** The mail of a day of playing: a welcome, and in the first week gifts. */
function lettersOf(day: number): Letter[] {
  if (day === 1) return [WELCOME];
  if (day > LAST_GIFT) return [];
  const gift = { [item.gold]: 1000 * day, [item.intensify]: 5 * day, [item.copperKey]: 1 };
  return [{ type: mailTypeKey.sevenLogin, items: gift }];
}

/** Lights the dot of the mailbox while a letter is unread. */
function tellFlag({ player, push }: Call): void {
  push(cmdID.flag, { flag: boxOf(player).mails.some((mail) => !mail[field.isRead]) ? 1 : 0 });
}

/** Sends a mail during an action, and tells the player of it if he is there. */
export function postMail(call: Call, letter: Letter): void {
  sendMail(call.player, letter, call.now);
  tellFlag(call);
}

/** The same, but the last letter of this title takes it in, as long as nobody has opened that. */
export function postMore(call: Call, letter: Letter & { content: string; items: ById<number> }): void {
  const known = boxOf(call.player).mails.findLast((mail) => mail[field.title] === letter.title);
  if (!known || known[field.isRead] || known[field.isPicked] || known[field.expireTime] <= call.now)
    return postMail(call, letter);
  const lines = [known[field.content], letter.content].flatMap((content) => content.split('\n'));
  known[field.content] = [...new Set(lines)].join('\n');
  known[field.items] = countsOf([known[field.items], letter.items].flatMap(asGoods));
  known[field.addTime] = call.now;
  known[field.expireTime] = daysLater(call.now, KEPT_DAYS);
  tellFlag(call);
}

const mailOf = ({ player }: Call, mailId: unknown): Mail => {
  const id = whole(mailId);
  return boxOf(player).mails.find((mail) => mail[field.id] === id) ?? refuse('noMail');
};

/** Takes out what is in a mail. The answer shows it, so the bag need not. */
function empty({ player, quiet, now }: Call, mail: Mail): void {
  quiet();
  player.give(Object.entries(mail[field.items]).map(([id, count]) => [Number(id), count]));
  mail[field.isPicked] = mail[field.isRead] = 1;
  mail[field.expireTime] = Math.min(mail[field.expireTime], daysLater(now, KEPT_DAYS));
}

/** Letters that are gone count too: nobody can take them any more. */
function lettersTaken(player: Player): number {
  const { mails, lastId } = boxOf(player);
  return lastId - mails.filter((mail) => !mail[field.isPicked]).length;
}

export const mails: Feature = {
  deeds: { mail: { entrust: entrust.getMail, reached: lettersTaken } },

  newDay(call) {
    const { player, now } = call;
    for (const letter of lettersOf(player.user[user.loginDays])) sendMail(player, letter, now);
    tellFlag(call);
  },

  entered: tellFlag,

  answers: {
    a_mail_getList({ player, now }) {
      const box = boxOf(player);
      box.mails = box.mails.filter((mail) => mail[field.expireTime] > now);
      return box.mails;
    },

    a_mail_setRead(call, { mailId }) {
      mailOf(call, mailId)[field.isRead] = 1;
      tellFlag(call);
    },

    a_mail_pickItems(call, { mailId }) {
      const mail = mailOf(call, mailId);
      if (!holdsItems(mail)) refuse('noReceiveMail');
      empty(call, mail);
      tellFlag(call);
      return { [bagItems]: mail[field.items] };
    },

    a_mail_pickAllItems(call) {
      const full = boxOf(call.player).mails.filter(holdsItems);
      if (full.length === 0) refuse('noReceiveMail');
      for (const mail of full) empty(call, mail);
      for (const mail of boxOf(call.player).mails) mail[field.isPicked] = mail[field.isRead] = 1;
      tellFlag(call);
    },
  },
};

import { expect, test } from 'vitest';
import { mailTypeKey } from '../../../src/defs/enums/mail';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { NOVICE } from '../../players/guests';
import { Playground } from '../../testing/Playground';
import { sendMail } from './mails';

const mail = dsConsts.MailEntity;
const GIFT = { 2: 500 };

test('a full mailbox drops what was read, then what was only written, and never a gift', () => {
  const world = new Playground(Date.UTC(2027, 0, 4));
  const guest = world.join(NOVICE);
  const send = (title: string, items = {}): void =>
    sendMail(guest.player, { type: mailTypeKey.admin, title, items }, world.now);
  const titles = (): string[] =>
    (guest.ask('a_mail_getList') as Record<number, string>[]).map((one) => one[mail.title]);

  send('gift', GIFT);
  for (let i = 0; i < 100; i++) send(`news ${i}`);
  expect(titles().slice(0, 2)).toEqual(['gift', 'news 1']);
  for (let i = 0; i < 100; i++) send(`more ${i}`, GIFT);
  send('last news');
  expect([titles().length, titles()[0], titles().at(-1)]).toEqual([102, 'gift', 'last news']);
  guest.ask('a_mail_pickAllItems');
  send('new gift', GIFT);
  expect([titles().length, titles().at(-1)]).toEqual([100, 'new gift']);
});

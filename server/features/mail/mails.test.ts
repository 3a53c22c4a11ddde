/*
 * Tests the limits of the mailbox on a playground without network: which letters give way when it
 * is full, and when letters expire.
 */
import { expect, test } from 'vitest';
import { mailTypeKey } from '../../../src/defs/enums/mail';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { NOVICE } from '../../players/guests';
import { Playground } from '../../testing/Playground';
import { sendMail } from './mails';

const mail = dsConsts.MailEntity;
const GIFT = { 2: 500 };
const DAY = 86_400_000;
const TITLE = { 11_516: 1 };

test('a full mailbox drops what was read, then what was only written, and never a gift', () => {
  const world = new Playground(Date.UTC(2027, 0, 4));
  const guest = world.join(NOVICE);
  const send = (title: string, items = {}): void =>
    sendMail(guest.player, { type: mailTypeKey.admin, title, items }, world.now);
  const titles = (): string[] =>
    (guest.ask('a_mail_getList') as Record<number, string>[]).map((one) => one[mail.title]);

  send('gift', GIFT);
  for (let i = 0; i < 100; i++) send(`news ${i}`);
  // The 101st letter exceeds the limit of 100, and the oldest one without items, 'news 0', goes.
  expect(titles().slice(0, 2)).toEqual(['gift', 'news 1']);
  for (let i = 0; i < 100; i++) send(`more ${i}`, GIFT);
  send('last news');
  // The gifts push out the other 99 news and then stand at 101. The newest letter is never dropped
  // itself, so 'last news' makes 102.
  expect([titles().length, titles()[0], titles().at(-1)]).toEqual([102, 'gift', 'last news']);
  guest.ask('a_mail_pickAllItems');
  send('new gift', GIFT);
  // Once everything is picked and read, one new letter is enough to shrink the box to 100.
  expect([titles().length, titles().at(-1)]).toEqual([100, 'new gift']);
});

test('a title waits until it is taken, and its letter goes some days later', () => {
  const world = new Playground(Date.UTC(2027, 0, 4));
  const guest = world.join(NOVICE);
  const kept = (): number => (guest.ask('a_mail_getList') as unknown[]).length;
  sendMail(guest.player, { type: mailTypeKey.giveMedal, items: TITLE }, world.now);
  sendMail(guest.player, { type: mailTypeKey.coupon, items: GIFT }, world.now);
  world.now += 400 * DAY;
  // The coupon has expired, the untaken title has not.
  expect(kept()).toBe(1);
  guest.ask('a_mail_pickAllItems');
  // Taking the title shortens its remaining time to 15 days.
  world.now += 14 * DAY;
  expect(kept()).toBe(1);
  world.now += DAY;
  expect(kept()).toBe(0);
});

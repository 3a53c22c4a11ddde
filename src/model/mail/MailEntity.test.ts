/*
 * Tests the mailbox from a command to the server's answer, with the connection replaced by a plain
 * emitter. `TestGame` notes the requests in `sent`, and `answer` emits replies on the same
 * emitter, so each test plays the server itself. Before each test the clock, texts, tables and
 * game are set up anew. The tests then load their mails with `fill`, which goes through the normal
 * answer to the list request.
 */
import { beforeEach, expect, test } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { Game } from '../../core/app/Game';
import { Emitter } from '../../core/base/Emitter';
import { setStandard } from '../../core/base/serverClock';
import { cmdDispather } from '../../core/model/CmdDispatcher';
import { doCmd } from '../../core/model/commands';
import { SocketEvent, type WsClient } from '../../core/net/WsClient';
import { cmdID, prop_MailEntity as key } from '../../defs/models/mailEntity';
import { setLangTexts } from '../../defs/util/lang';
import { useTables } from '../../rules/testing/useTables';
import type { MailInfoRecord } from './letters';
import { MailData, type MailRecord } from './MailData';
import type { MailEntity } from './MailEntity';
import { registerModels } from '../models';

class TestGame extends Game {
  sent: unknown[] = [];
  /**
   * Holds just the parts of `WsClient` that these tests need, hence the cast through `unknown`.
   */
  private readonly link = Object.assign(new Emitter(), {
    setTimeoutDuration: () => {},
    request: (command: string, args: object | null) => this.sent.push([command, args]),
  }) as unknown as WsClient;

  override get client(): WsClient {
    return this.link;
  }
}

const NOW = 1_700_000_000_000;
/**
 * A mail type that has a row in `c_mail` below. The type 0 that `letter` uses by default has none.
 */
const OWN_WORDS = 1;

let game: TestGame;
let mails: MailEntity;

/**
 * The keys are the field numbers of a mail record: 1 is the id and 3 the type. `more` is spread
 * last, so it can replace the type.
 */
const letter = (id: number, more: object = {}): MailRecord => ({ 1: id, 3: 0, ...more }) as MailRecord;
/**
 * The command goes in twice: first as the name of the event, then as the first argument that its
 * listeners receive.
 */
const answer = (command: string, value?: unknown): void => game.client.emit(command, command, value);
const fill = (...letters: MailRecord[]): void => answer(cmdID.getList, letters);
const ids = (): number[] => mails.mailList.map(({ m_id }) => m_id);
/**
 * Field 8 holds the items by id, here two of item 20.
 */
const full = { 8: { 20: 2 } };

beforeEach(() => {
  clock.now = NOW;
  setStandard(NOW);
  setLangTexts({ 108: 'mail', 901: 'Prize', 902: 'Rank %s, %s' });
  useTables({
    c_mail: { [OWN_WORDS]: { title: 901, fromName: 901, content: 902 } },
    t_item: { 20: {}, 30: { type: 1 } },
    t_itemEquip: { 30: { job: 2 } },
  });
  cmdDispather.off();
  registerModels();
  game = new TestGame();
  game.run();
  mails = Game.getEntity('mailEntity');
});

test('new mails come first, then full ones, and old ones go', () => {
  const read = { 10: 1 };
  // Mails 7 and 5 are unread and lead with the higher id first. Then come 9 and 8, which are read,
  // again by id and not by what they hold, and then 3, whose items were taken. Mail 1 ends exactly
  // now, which counts as ended, and for mail 2 one of its two end times has passed.
  fill(
    letter(5),
    letter(9, { ...read, ...full }),
    letter(7),
    letter(3, { ...read, 9: 1 }),
    letter(8, read),
    letter(1, { 13: NOW }),
    letter(2, { 13: NOW + 1, 12: NOW - 1 }),
  );
  expect(ids()).toEqual([7, 5, 9, 8, 3]);
});

// The first two have no table row, so their own words count, and an empty title becomes the
// standard one. In the third the table wins over the title 'Hi', and the second placeholder has no
// argument left.
test.each([
  [letter(1, { 5: 'Hi', 6: 'you' }), ['Hi', 'you']],
  [letter(1, { 5: '' }), ['mail', '']],
  [letter(1, { 3: OWN_WORDS, 5: 'Hi', 7: [4] }), ['Prize', 'Rank 4, ']],
])('the words of %j', (record, words) => {
  const { m_title, m_content } = new MailData(record);
  expect([m_title, m_content]).toEqual(words);
});

test('answers belong to the mails in the order in which they were asked for', () => {
  fill(letter(1, full), letter(2, full), letter(3, full));
  game.sent = [];
  // Leaves the ids 1 and 3 in the `picking` queue, in that order. Mail 2 is full as well and must
  // stay untouched.
  for (const id of [1, 3]) doCmd(cmdID.pickItems, { id });
  // The server refuses the first one.
  game.client.emit(SocketEvent.error, game.client, cmdID.pickItems, 929, []);
  // The refusal took 1 off the queue, so this answer belongs to 3.
  answer(cmdID.pickItems, { 1: { 20: 2 } });
  const taken = mails.mailList.filter(({ m_isGet }) => m_isGet).map(({ m_id }) => m_id);
  // The refusal also made the mailbox fetch its list again, which is the last request sent.
  expect([taken, game.sent.at(-1)]).toEqual([[3], [cmdID.getList, null]]);
});

test('without a choice the first full mail is emptied, and its screen hears of it', () => {
  const heard: unknown[] = [];
  const screen = { on_cmd_mail_pickItems: (gains: unknown) => heard.push(gains) };
  // Mail 12 is unread and leads the list but is empty, so the choice falls on 4.
  fill(letter(12), letter(4, { 10: 1, ...full }));
  game.sent = [];
  doCmd(cmdID.pickItems, {}, screen);
  expect(game.sent).toEqual([[cmdID.pickItems, { _0: 4 }]]);
  answer(cmdID.pickItems, { 1: { 20: 2 } });
  expect(heard).toEqual([{ 1: { 20: 2 } }]);
  // Mail 4 was the only full one, so now neither command finds anything to take and the count of
  // requests stays at 1.
  doCmd(cmdID.pickItems, {}, screen);
  doCmd(cmdID.pickAllItems);
  expect(game.sent).toHaveLength(1);
});

test('a mail is read once, and shows what is in it', () => {
  // Item 999 has no row in `t_item`, and the rewards expected below leave it out.
  fill(letter(1, { 8: { 20: 2, 30: 1, 999: 5 } }), letter(2));
  game.sent = [];
  doCmd(cmdID.setRead, { id: 1 });
  answer(cmdID.setRead);
  doCmd(cmdID.setRead, { id: 1 });
  // The second `setRead` sends nothing, because the mail is read by then. Being read also moves
  // mail 1 behind the unread 2.
  expect([game.sent.length, ids()]).toEqual([1, [2, 1]]);
  mails.publish('cp_mailInfo', { id: 1 });
  const { rewards } = mails.get<MailInfoRecord>(key.cp_mailInfo)!;
  expect(rewards).toMatchObject([
    { id: 20, num: 2 },
    { id: 30, num: 1, equipCfg: { A: 30 } },
  ]);
});

/*
 * Plays chat and mail through a running server with headless clients. Each test gets a fresh game
 * with two accounts, and the server reads its time from the shared variable now, so a test lets
 * hours or days pass by raising it. What clients hear is read from their received frames, while
 * the mail test also looks at the client's own models.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Game } from '../../../src/core/app/Game';
import { doCmd } from '../../../src/core/model/commands';
import { GOSSIP } from '../../../content/gossip';
import { chatChannelTypeKey as channel } from '../../../src/defs/enums/chat';
import { mailTypeKey } from '../../../src/defs/enums/mail';
import { cmdID as chatCommand } from '../../../src/defs/models/chatEntity';
import { cmdID as mailCommand } from '../../../src/defs/models/mailEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_msgCode as code } from '../../../src/defs/tables/rowIds';
import { HeadlessClient } from '../../testing/HeadlessClient';
import { MORNING } from '../../testing/morning';
import { type RunningGame, startGame } from '../../testing/startGame';

const DAY = 86_400_000;
const mail = dsConsts.MailEntity;

let game: RunningGame;
let port: number;
let clients: HeadlessClient[];
let now: number;

beforeEach(async () => {
  now = MORNING;
  // The server gets a function, not a number, so later changes of now reach it.
  game = await startGame({ now: () => now }, 'novice:one,master:two');
  ({ port } = game);
  clients = [];
});

afterEach(async () => {
  for (const client of clients) client.close();
  await game.stop();
});

/** The models belong to whoever comes last; the others still hear the server. */
async function enter(name: string, password: string): Promise<HeadlessClient> {
  const client = new HeadlessClient(port);
  // Listed before it logs in, so that afterEach closes it even when the login fails.
  clients.push(client);
  await client.enter('Login', name, password);
  return client;
}

/** What a client has heard in the chat, by channel. */
const heard = ({ frames }: HeadlessClient): string[] =>
  frames
    .filter(({ cmd }) => cmd === chatCommand.update)
    .map(({ res }) => res.v as Record<number, unknown>)
    // Neighbours talk there when they like, and events are announced without words of their own.
    .filter((message) => message[9] !== undefined && !GOSSIP.some(({ text }) => text === message[9]))
    .map((message) => `${message[2] as number}: ${message[9] as string}`);

test('players hear each other, and newcomers what was said', async () => {
  const novice = await enter('novice', 'one');
  const master = await enter('master', 'two');
  const say = (channelType: number, content: string) =>
    master.ask('a_chat_sendData', { channelType, content });
  expect(await say(channel.danmu, 'x')).not.toHaveProperty('m');
  expect(await say(channel.selfServer, 'hi')).not.toHaveProperty('m');
  expect(await say(channel.kefu, 'help')).not.toHaveProperty('m');
  // The clock has not moved since the first message, so this one is refused for haste.
  expect(await say(channel.servers, 'too fast')).toMatchObject({ m: code.wordTooFast });
  // Messages are pushed over the novice's own connection and may arrive after the master has his
  // answers.
  await novice.until(() => heard(novice).length === 2);
  expect(heard(novice)).toEqual(['3: x', '6: hi']);
  // Words to the helpdesk come back to their sender alone; the novice heard two messages.
  expect(heard(master)).toEqual(['3: x', '6: hi', '8: help']);
  // Twenty seconds end the pause between messages, so the next refusal is about the missing guild.
  now += 20_000;
  // By now the helpdesk has answered.
  game.services.game.schedule.runDue();
  expect(await say(channel.guild, 'anybody?')).toMatchObject({ m: code.joinInGildFirst });
  const { v } = await master.ask('a_chat_getNewList');
  // This list has other keys than the numbers in heard: 'help' was heard as 8 and lies under 6,
  // 'hi' was heard as 6 and lies under 2. The empty object stands for the helpdesk's answer, whose
  // words do not matter here.
  expect(v).toMatchObject({ 6: [{ 9: 'help' }, {}] });
  expect((v as Record<number, unknown>)[2]).toContainEqual(expect.objectContaining({ 9: 'hi' }));
});

test('mail waits for the player, brings its gifts once, and goes after some days', async () => {
  await enter('novice', 'one');
  const [client] = clients;
  const mails = Game.getEntity('mailEntity');
  await client.until(() => mails.mailList.length > 0);
  const [welcome] = mails.mailList;
  const gold = Game.getEntity('userEntity').getGold();
  // On the first day the welcome is the only letter, and being unread it lights the dot.
  expect([mails.mailList.length, mails.checkNewMail()]).toEqual([1, true]);
  doCmd(mailCommand.pickItems);
  await client.until(() => mails.mailList[0].m_isGet);
  // The welcome brings 2000 gold, and taking it also marks it read, which puts the dot out.
  expect([Game.getEntity('userEntity').getGold() - gold, mails.checkNewMail()]).toEqual([2000, false]);
  // A picked letter stays in the box, so it is found but refused as holding nothing; id 99 is not
  // found at all.
  const again = await client.ask('a_mail_pickItems', { mailId: welcome.m_id });
  const foreign = await client.ask('a_mail_setRead', { mailId: 99 });
  expect([again.m, foreign.m]).toEqual([code.noReceiveMail, code.noMail]);

  // Letters of a new day come with a login, so each look moves the clock and enters afresh.
  const listAfter = async (days: number): Promise<Record<number, unknown>[]> => {
    now += days * DAY;
    client.close();
    const { v } = await (await enter('novice', 'one')).ask('a_mail_getList');
    return v as Record<number, unknown>[];
  };
  const nextDay = await listAfter(1);
  // The night has brought him to the level of his first title.
  expect(nextDay.slice(1)).toMatchObject([{ [mail.isRead]: 0 }, { [mail.type]: mailTypeKey.giveMedal }]);
  const later = await listAfter(15);
  const stillThere = nextDay.filter((old) => later.some((letter) => letter[mail.id] === old[mail.id]));
  // Of the three earlier letters only the title's is left, beside newer ones; the welcome and the
  // second day's gift have run out.
  expect([later.length > 1, stillThere]).toEqual([true, [nextDay[2]]]);
});

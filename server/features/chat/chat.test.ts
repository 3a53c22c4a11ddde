/*
 * Plays stretches of chat time in a `Playground` and checks what a guest gets, either from the
 * lists he asks for or from the messages pushed to him. `come` sets up the shared `ground` anew,
 * so a test has to call it before it touches the clock. Remarks and answers are drawn at random,
 * so their numbers are held to loose bounds. The last test needs no ground, as it reads the texts
 * alone.
 */
import { expect, onTestFinished, test } from 'vitest';
import { GOSSIP, REPLIES } from '../../../content/gossip';
import { parameters } from '../../../content/data';
import { chatChannelTypeKey as channel } from '../../../src/defs/enums/chat';
import { cmdID } from '../../../src/defs/models/chatEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { getStringLength } from '../../../src/rules/text/strings';
import { HOUR, MINUTE } from '../../../src/rules/time/serverDays';
import { MASTER } from '../../players/guests';
import { serverTime } from '../../services/serverDay';
import { type Guest, Playground } from '../../testing/Playground';
import { chat } from './chat';

const field = dsConsts.ChatData;
type Message = Record<number, unknown>;

let ground: Playground;

/**
 * Runs `chat.entered` for the guest, which sets the timers of the tips and of the neighbours' talk
 * going.
 */
function come(time: string): Guest {
  ground = new Playground(serverTime(time));
  onTestFinished(() => ground.close());
  const guest = ground.join(MASTER);
  ground.game.actFor(guest.player, chat.entered!);
  return guest;
}

/**
 * Asking is not a mere look: the server first lets the neighbours catch up on the remarks that are
 * due.
 */
const listOf = (guest: Guest, list: keyof typeof dsConsts.AllChatData): Message[] =>
  (guest.ask('a_chat_getNewList') as Record<number, Message[]>)[dsConsts.AllChatData[list]];

const timeOf = (message: Message): number => message[field.sendTime] as number;

const heard = (guest: Guest, channelType: number): Message[] =>
  guest.heard.flatMap(([command, message]) =>
    command === cmdID.update && (message as Message)[field.channelType] === channelType
      ? [message as Message]
      : [],
  );

test('neighbours talk all evening, as the hour wants it, and stop when nobody listens', () => {
  const guest = come('2027-01-05T17:00');
  // Nobody has listened so far, so the first request fills in the last 45 minutes, with one or two
  // minutes between remarks.
  for (const list of ['serversMsgList', 'selfServerMsgList'] as const)
    expect(listOf(guest, list).length).toBeGreaterThan(10);
  ground.pass(4 * HOUR);
  const [common, own] = [channel.servers, channel.selfServer].map((place) => heard(guest, place));
  expect(Math.min(common.length, own.length)).toBeGreaterThan(30);
  const lastSaid = new Map<unknown, number>();
  for (const message of [...common, ...own].sort((a, b) => timeOf(a) - timeOf(b))) {
    const { text, from = 0, until = 24 } = GOSSIP.find((one) => one.text === message[field.content])!;
    const hour = 17 + (timeOf(message) - serverTime('2027-01-05T17:00')) / HOUR;
    expect([hour >= from, hour < until]).toEqual([true, true]);
    // The last 80 remarks of both channels together may not be repeated. Each channel makes at
    // most one a minute, so 80 take about 40 minutes. A text heard for the first time is measured
    // from 0 and passes.
    expect(timeOf(message) - (lastSaid.get(text) ?? 0)).toBeGreaterThan(30 * MINUTE);
    lastSaid.set(text, timeOf(message));
  }
  guest.leave();
  ground.pass(MINUTE);
  // The minute before has let the pending timer find nobody online and end, so an hour of silence
  // must not add timers.
  const timers = ground.game.schedule.size;
  ground.pass(HOUR);
  expect(ground.game.schedule.size).toBeLessThanOrEqual(timers);
});

test('what players have said is still there in the morning, however much the neighbours talk', () => {
  const guest = come('2027-01-05T22:00');
  guest.ask('a_chat_sendData', { channelType: channel.servers, content: '明天见' });
  ground.pass(2 * HOUR);
  guest.leave();
  // Sets the clock from midnight to eight in the morning, so the gap has to be made up when
  // somebody asks again.
  ground.now += 8 * HOUR;
  const talk = listOf(ground.join(MASTER), 'serversMsgList');
  expect(talk.map((message) => message[field.content])).toContain('明天见');
  // A pause lasts two minutes at most, so the catching up ends with a remark no older than that.
  expect(ground.now - timeOf(talk.at(-1)!)).toBeLessThan(3 * MINUTE);
});

test('somebody answers now and then where a player speaks', () => {
  const guest = come('2027-01-05T10:00');
  for (let i = 0; i < 8; i++) {
    guest.ask('a_chat_sendData', { channelType: channel.selfServer, content: '有人在吗' });
    ground.pass(MINUTE / 2);
  }
  // What is neither the guest's own nor a line of `GOSSIP` must be an answer. It comes 4 to 12
  // seconds after the question, within the half minute before the next one.
  const answers = heard(guest, channel.selfServer).filter(
    (message) =>
      message[field.userId] !== guest.id && !GOSSIP.some(({ text }) => text === message[field.content]),
  );
  expect(answers.length).toBeGreaterThan(1);
  expect(answers.length).toBeLessThan(8);
  expect(REPLIES[0]).toContain(answers[0][field.content]);
});

test('the world boss is announced until he comes, and what has happened stays in the channel of the system', () => {
  const rows = (guest: Guest): unknown[] =>
    listOf(guest, 'sysMsgList').map((message) => (message[field.sysArgs] as unknown[])[0]);
  const guest = come('2027-01-05T20:59');
  expect(rows(guest)).toContain(7);
  guest.ask('a_guild_establishGuild', { name: '星火' });
  expect(heard(guest, channel.roll).at(-1)![field.sysArgs]).toEqual([6, '星火']);
  ground.pass(MINUTE);
  // At 21:00 row 7, the tip about the boss, is gone. Tips are dated ten minutes back, here 20:50,
  // so the guild founded at 20:59 sorts behind them.
  expect([rows(guest).includes(7), rows(guest).at(-1)]).toEqual([false, 6]);
});

test('neighbours say nothing that a player could not', () => {
  const texts = [...GOSSIP.map(({ text }) => text), ...REPLIES.flatMap(([, ...answers]) => answers)];
  // The neighbours' texts skip the check that a player's message must pass, so its length limit is
  // applied to them here.
  expect(texts.filter((text) => getStringLength(text) > parameters[id_c_game.chatCfg]![3]!)).toEqual([]);
});

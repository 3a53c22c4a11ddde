/*
 * Runs the chat model inside a game whose connection is replaced by an emitter. What the model
 * sends piles up in `sent`, its messages to the player in `messages`, and the values it tells its
 * watchers in `told`. The tests speak for the player through `say` and for the server through
 * `push`, then look at these three. The clock is moved by hand, so the pause between two messages
 * is tested without waiting.
 */
import type { ChatWish } from './sending';
import { beforeEach, expect, test } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { Game } from '../../core/app/Game';
import type { MessageOrder } from '../../core/app/Message';
import { Emitter } from '../../core/base/Emitter';
import { setStandard } from '../../core/base/serverClock';
import type { PlainRecord } from '../../core/base/values';
import { BrowserBridge } from '../../core/bridge/BrowserBridge';
import { usePlatform } from '../../core/bridge/platform';
import { cmdDispather } from '../../core/model/CmdDispatcher';
import { doCmd } from '../../core/model/commands';
import type { WsClient } from '../../core/net/WsClient';
import { prop_AccountEntity } from '../../defs/models/accountEntity';
import { cmdID, prop_ChatEntity as key } from '../../defs/models/chatEntity';
import { cmdID as userCommand, prop_UserEntity } from '../../defs/models/userEntity';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { useTables } from '../../rules/testing/useTables';
import type { ChatEntity } from './ChatEntity';
import type { ChatMessage, ChatRecord } from './messages';
import { registerModels } from '../models';

class TestGame extends Game {
  sent: unknown[] = [];
  messages: MessageOrder[] = [];
  /**
   * An emitter, so that a test can play the server by emitting a command on it; requests are noted
   * and get no answer.
   */
  private readonly link = Object.assign(new Emitter(), {
    setTimeoutDuration: () => {},
    request: (command: string, args: object | null) => this.sent.push([command, args]),
  }) as unknown as WsClient;

  override get client(): WsClient {
    return this.link;
  }
  /**
   * Keeps the whole order with its callback, which lets a test answer a question with 'yes' or
   * 'no'.
   */
  override error(order: string | MessageOrder): void {
    this.messages.push(order as MessageOrder);
  }
}

const [SYS, ROLL, RETIRED, BARRAGE, ALL_SERVERS, OWN_SERVER] = [0, 1, 2, 3, 4, 6];
const PAUSE = 5000;

let game: TestGame;
let chat: ChatEntity;
let told: PlainRecord;

const user = () => Game.getEntity('userEntity');
const line = (channel: number, time: number, more: object = {}): ChatRecord =>
  ({ 1: 2, 2: channel, 3: time, 9: `${channel}/${time}`, ...more }) as ChatRecord;
const push = (record: ChatRecord): void => game.client.emit(cmdID.update, cmdID.update, record);
/**
 * Takes the value out while reading it, so a second call finds something only if it was told again
 * in between.
 */
const heard = (name: keyof typeof key): unknown => {
  const value = told[key[name]];
  delete told[key[name]];
  return value;
};

beforeEach(() => {
  clock.now = 1_700_000_000_000;
  setStandard(clock.now);
  usePlatform(new BrowserBridge());
  // Of the chat's row, the second value is the pause in seconds and the fourth the greatest length
  // of a text.
  useTables({
    c_game: { 38: [0, PAUSE / 1000, 0, 8] },
    c_chatSys: { 5: { text: 900 } },
    c_bossOther: { 30: { cond: [[6, 1], [1, 9], [6, 2]] } }, // prettier-ignore
    t_monster: { 30: { level: 9 } },
    t_rebirth: { 1: { name: 'A' }, 2: { name: 'B' } },
  });
  cmdDispather.off();
  registerModels();
  game = new TestGame();
  game.run();
  chat = Game.getEntity('chatEntity');
  user().init({ 1: 7, 9: 30, 22: {} });
  // Drops what starting the game has sent, such as the chat's own request for its lists.
  game.sent = [];
  told = {};
  chat.watch((values: object) => Object.assign(told, values), undefined);
});

/** The message code that a wish was refused with, or what went to the server. */
function say(wish: object): unknown {
  game.sent = [];
  game.messages = [];
  doCmd(cmdID.sendData, wish as ChatWish);
  return game.messages[0]?.id ?? game.sent[0];
}

test('what players may say, and how often', () => {
  const hello = { content: 'hello', channelType: ALL_SERVERS };
  const sent = [cmdID.sendData, { _0: 'hello', _1: ALL_SERVERS }];
  user().setOne(prop_UserEntity.lvl, 29);
  // The level is checked before the horn, so a barrage message is refused here without the
  // question about horns.
  expect(say({ channelType: BARRAGE })).toBe(code.noLvlToTalk);
  // A trusted account may talk below the least level: the player is still at 29.
  Game.getEntity('accountEntity').setOne(prop_AccountEntity.status, 4);
  expect(say(hello)).toEqual(sent);
  // After 4.9 of the 5 seconds the message is still too early; the next step of 100 ms completes
  // the pause.
  clock.advance(PAUSE - 100);
  expect(say(hello)).toBe(code.wordTooFast);
  clock.advance(100);
  // A Chinese character counts as two: five make 10 and exceed the limit of 8, four make exactly 8
  // and pass. The two refusals do not start a new pause, so the third message goes out at once.
  expect([say({ ...hello, content: '' }), say({ ...hello, content: '勇者斗恶龙' })]).toEqual([
    code.noWord,
    code.wordTooLong,
  ]);
  expect(say({ ...hello, content: '勇者斗龙' })).toEqual([
    cmdID.sendData,
    { _0: '勇者斗龙', _1: ALL_SERVERS },
  ]);
  clock.advance(PAUSE);
  // An invitation needs no text, and the team id 0 is left out of what is sent.
  const invitation = { channelType: ALL_SERVERS, shareFightType: 16, shareBossId: 30, teamId: 0 };
  expect(say(invitation)).toEqual([cmdID.sendData, { _1: ALL_SERVERS, _2: 16, _4: 30 }]);
});

test('barrage messages wait until the player agrees to buy horns', () => {
  const wish = { content: 'hey', channelType: BARRAGE };
  user().setExData({ 44: 1 });
  // The text is empty, yet the question comes first: horns are checked before the content.
  expect(say({ ...wish, content: '' })).toBe(code.noticeAutoBuyLittleHorn);
  const [{ data, cb, target }] = game.messages;
  expect(data).toEqual([90]);
  cb?.call(target, 'no');
  // The dispatcher gets its turn after 'no' as well, so an empty list proves that no command was
  // waiting.
  cmdDispather.update();
  expect(game.sent).toEqual([]);
  cb?.call(target, 'yes');
  cmdDispather.update();
  // Setting 44, which hides barrage messages, goes along unchanged with the consent to buy horns.
  expect(game.sent).toMatchObject([[userCommand.updateSetting, { _1: 1, _5: 1 }]]);
  expect(say(wish)).toEqual([cmdID.sendData, { _0: 'hey', _1: BARRAGE }]);
});

test('the last line is the youngest of all talk, of equals that of the first channel', () => {
  const last = (): unknown => (heard('cp_lastMsg') as { msg: ChatMessage } | undefined)?.msg.chatData;
  const fill = (lists: object): void => game.client.emit(cmdID.initData, cmdID.initData, lists);
  // Time 99 is the youngest, but its channel is not one in which players talk.
  fill({ 6: [line(8, 99)] });
  expect(last()).toBeUndefined();
  // Two lines share time 7. The order of the channel map decides, where 4 comes before 6, not the
  // order in which the lists are filled.
  fill({ 1: [line(SYS, 3), line(SYS, 5)], 2: [line(OWN_SERVER, 7)], 3: [line(ALL_SERVERS, 7)] });
  expect(last()).toEqual(line(ALL_SERVERS, 7));
  // A pushed line becomes the last one without a comparison of times: 6 replaces 7.
  push(line(OWN_SERVER, 6));
  expect(last()).toEqual(line(OWN_SERVER, 6));
  push(line(ROLL, 8));
  expect(last()).toBeUndefined();
});

test('every message reaches those who show its channel, and old ones are forgotten', () => {
  // One more than the channel keeps, so the line of time 1 drops out and the list begins with 2.
  for (let time = 1; time <= 101; time++) push(line(ALL_SERVERS, time));
  doCmd(cmdID.getChatByType, { channelType: ALL_SERVERS });
  const { msgList } = heard('cp_msgList') as { msgList: ChatMessage[] };
  expect([msgList.length, msgList[0].chatData[3]]).toEqual([100, 2]);
  expect(heard('cp_chatUpdate')).toMatchObject({ chatData: line(ALL_SERVERS, 101), myUserId: 7 });

  told = {};
  // Type 1 is a system announcement; its first argument, 5, picks the row of the text.
  push(line(ROLL, 1, { 1: 1, 4: [5] }));
  expect(Object.keys(told)).toEqual([String(key.cp_sysTopNotice)]);
  expect(heard('cp_sysTopNotice')).toMatchObject({ cfg_c_chatSys: { A: 5 } });
  push(line(BARRAGE, 2));
  expect(Object.keys(told)).toEqual([String(key.cp_danmu)]);
  told = {};
  user().setExData({ 44: 1 });
  push(line(BARRAGE, 3));
  push(line(RETIRED, 4));
  expect(told).toEqual({});
  // A hidden barrage line is still stored, and with room for one it has replaced the line of time
  // 2.
  expect(chat.getMsgList(BARRAGE)).toEqual([line(BARRAGE, 3)]);
});

test('an invitation names its boss with the last rating that he asks for', () => {
  // Type 6 occurs twice among the boss's conditions; the last one, [6, 2], leads to row 2 with the
  // name 'B'.
  const invitation = chat.formatChat(line(ALL_SERVERS, 1, { 17: 16, 19: 30 }));
  expect(invitation).toMatchObject({ cfg_t_monster: { A: 30 }, cfg_t_rebirth: { C: 'B' } });
  expect(chat.formatChat(line(ALL_SERVERS, 1, { 17: 3, 19: 30 }))).not.toHaveProperty('cfg_t_monster');
});

/*
 * Tests the user model inside a small game whose connection records requests instead of sending
 * them. The setup fixes the clock, fills the tables and registers the models afresh, so that a
 * test starts from the same player. Tests then push what a server would send, run commands or call
 * the model directly. The outcome is read from three places: `game.sent` for requests,
 * `game.messages` for what the player is told, and `told` for the values that the model publishes.
 */
import type { Feature } from '../../core/model/Feature';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { storage } from '../../platform/store/storage';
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
import { cmdID, prop_UserEntity as key } from '../../defs/models/userEntity';
import { setLangTexts } from '../../defs/util/lang';
import { battle } from '../../rules/battle';
import { useTables } from '../../rules/testing/useTables';
import { DAY, HOUR, MINUTE, SECOND, setServerDate } from '../../rules/time/serverDays';
import { registerModels } from '../models';
import type { UserEntity } from './UserEntity';
import * as features from './features';

type Sent = [command: string, args: object | null];

/**
 * Overrides the ways out of the game, so that requests, errors and message boxes end up in arrays
 * that a test can compare.
 */
class TestGame extends Game {
  readonly sent: Sent[] = [];
  /** Messages by code, with their values. */
  messages: unknown[] = [];
  /**
   * A real emitter, because `push` emits on it to play the server. Requests go the other way and
   * are only noted down.
   */
  private readonly link = Object.assign(new Emitter(), {
    setTimeoutDuration: () => {},
    request: (command: string, args: object | null) => this.sent.push([command, args]),
  }) as unknown as WsClient;

  override get client(): WsClient {
    return this.link;
  }
  /**
   * Flattened to the code followed by its values: code 2001 with the data 1809 and 120 is kept as
   * [2001, 1809, 120].
   */
  override error({ id, data }: MessageOrder): void {
    this.messages.push([id, ...(data ?? [])]);
  }
  override msgBox(text: unknown): void {
    this.messages.push(text);
  }
}

const NOW = 1_700_000_000_000;
/**
 * Midnight of the same UTC day. NOW is 22:13:20, so 6400 seconds are left until the next day,
 * which is what the case "tomorrow" expects.
 */
const TODAY = NOW - (NOW % DAY);
let game: TestGame;
let user: UserEntity;
/**
 * The latest value under each published key. A later value replaces an earlier one, so a test can
 * also see here that a second one did not come.
 */
let told: PlainRecord;

/**
 * The command is passed twice: once as the name of the event and once as the first argument for
 * its listeners.
 */
const push = (command: string, value: unknown): void => game.client.emit(command, command, value);
const change = (fields: object): void => push(cmdID.update, fields);
const exData = (entries: object): void => user.setOne(key.exData, entries);

/** A player of level 20 with one hero, on stage 31 of the second day. */
beforeEach(() => {
  clock.now = NOW;
  setStandard(NOW);
  // The key ends in the player's id, 7. Nothing else in the setup clears storage, and a tip noted
  // as shown would spoil the test of the recharge icon.
  storage.remove('ZEL_FIRST_RECHARGE_TIPS_7');
  // Set again each time, since the test of levels puts a bridge with an extra hook in its place.
  usePlatform(new BrowserBridge());
  setLangTexts({
    143: 'stage %s',
    144: 'copy ',
    145: 'layer %s',
    147: 'rating %s',
    151: '%s enchanted %s',
    900: 'Sea %s',
    1113: 'level %s',
    1118: 'day %s',
  });
  // In row 76 of `c_game`, cells 11 to 14 hold 5, 3600, 3 and 600. For the others `i - 11` lies
  // outside the short array, the lookup gives undefined and '1,2,3' is used. The levels 97 to 99
  // in `c_open` are out of reach for a player of level 20.
  useTables({
    c_game: {
      1: [200],
      76: Array.from({ length: 19 }, (_, i) => [5, 3600, 3, 600][i - 11] ?? '1,2,3'),
      109: [10, '1,20;5,40;10,80'],
      138: ['', '', '18:1;18:2;18:3', '1:18:1;3:18:2;5:18:3', 600],
      151: [300, 120, 0, 0, 30, 7],
    },
    c_guide: { 10003: { condition: 'onCanFight:31' }, 10004: { condition: 'onCanFight:4' } },
    c_lvl: { 20: { reqExp: 500 }, 200: { goldnessExp: 9 } },
    c_open: {
      1: { openRequired: [[1, 99]] },
      5: { openRequired: [[1, 99]] },
      9: { openRequired: [[1, 20]] },
      21: { openRequired: [[1, 98]] },
      34: { openRequired: [[1, 97]] },
    },
    c_bossOther: {
      30: { type: 14, cond: [[1, 22]] },
      4: { type: 24, cond: [[1, 21]] },
      5: { type: 13 },
      6: { type: 16 },
    },
    t_copy: {
      100030: { type: 0 },
      100031: { type: 0 },
      100032: { type: 0 },
      2001: { type: 1, randMonsters: [1, 1, 1, 1, 1, 1, 1, 1, 1, 1] },
      6101: { type: 13, name: 900, name_para: 4 },
    },
    t_hero: { 1: { job: 1, skillIds: [1] }, 2: { job: 2, skillIds: [1] }, 101: { job: 1, skillIds: [1] } },
    t_item: { 18: { name: 900, iconId: 3, color: 2 } },
    t_magicLvl: { 3: { reqExp: 77 } },
    t_rebirth: { 2: { name: 'B' } },
  });
  // The dispatcher is shared by all tests here, so it is emptied before the models are registered
  // again. Handlers from the test before would otherwise still be on it.
  cmdDispather.off();
  registerModels();
  game = new TestGame();
  game.run();
  user = Game.getEntity('userEntity');
  // The server opened yesterday, which makes today its second day: a condition for day 2 is met
  // and one for day 3 has to wait until midnight.
  setServerDate(TODAY, TODAY - DAY, TODAY);
  Game.getEntity('timeEntity').init({ 1: TODAY, 4: TODAY - DAY, 5: TODAY });
  Game.getEntity('heroManagerEntity').init({ 44: { 101: {} } }, [{ 1: 70, 3: 1, 8: [1, 4, 0, 0] }]);
  // Stage 100031 is the present one, so 100030 counts as passed and 100031 does not. Copy 2001
  // stands at 1 while its table row lists ten waves.
  Game.getEntity('copyEntity').init([
    { 3: 0, 7: { 100031: 0 }, 5: 3 },
    { 3: 1, 10: { 2001: 1 } },
    { 3: 13, 10: {} },
  ]);
  // Field 9 is the level and field 10 the experience. Field 42 gives stunt 5 the value 24, on
  // which the star cases turn: 24 is met and 25 is not.
  user.init({
    1: 7,
    4: 'S1.Mo',
    5: 100,
    6: 200,
    9: 20,
    10: 300,
    11: 1000,
    22: { 1: 10006 },
    42: { 2: { 5: 24 } },
  });
  // Needs the tables from above. Bosses 4 and 30 ask for the levels 21 and 22, so a jump from 20
  // to 22 follows both.
  user.initCanFollowBossMap();
  // Drops what the setup itself requested, so that a test compares only its own requests.
  game.sent.length = 0;
  told = {};
  // The callback looks up `told` when it runs, and so fills the object made for this test.
  user.watch((values: object) => Object.assign(told, values), undefined);
});

// Some spies sit on objects that outlive a game, such as `battle` and the prototype of the bridge,
// and would still count calls in the next test.
afterEach(() => vi.restoreAllMocks());

test('every command is served, and every answer with news in it is heard', () => {
  // A feature may lack commands or answers: spreading undefined adds no keys.
  const known = new Set(
    Object.values<object>(features).flatMap(({ commands, answers }: Feature<'userEntity'>) =>
      Object.keys({ ...commands, ...answers }),
    ),
  );
  // Commands with these words in their names are left out of the comparison, whether they are
  // served or not.
  const later = /Elf|[fF]ish|Maze/;
  // The comparison is exact. It fails for a new command that nobody serves, and also when a listed
  // one gets a handler and its entry here is left standing.
  expect(Object.values(cmdID).filter((command) => !known.has(command) && !later.test(command))).toEqual([
    // Sent by the model itself; the answer says nothing.
    cmdID.updateGuide,
    // Nobody sends these, or nobody needs their answers.
    cmdID.buyLingyun,
    cmdID.getGenuineQi,
    cmdID.getFakeDataFromServer,
    cmdID.relive,
    cmdID.puxVerify,
    cmdID.getPuxVerifyReward,
    cmdID.setFocus,
    cmdID.updateUserExdata,
    cmdID.getLastWBossRecord,
    cmdID.enterGame,
    cmdID.updataHeroGift,
    cmdID.activeForever,
    cmdID.updateJpToName,
  ]);
});

// A message carries the difference: field 6 goes from 200 to 205 and gives [2000, 200, 5]. Field
// 41 was not set before, so its 6 is told in full. The messages have an order of their own, which
// is not that of the fields. Experience that falls to 0 with a new level is not told as a loss or
// a gain.
test.each<[string, object, unknown[], Sent[]]>([
  ['everything rises', { 41: 6, 5: 101, 6: 205, 10: 310, 11: 1100 }, [[2000, 87, 10], [2000, 200, 5], [2000, 99, 1], [2000, 85, 6], [2012, 1000, 100]], []], // prettier-ignore
  ['losses and repeats', { 5: 90, 6: 200, 11: 900 }, [], []],
  ['two levels', { 9: 22, 10: 0 }, [], [[cmdID.followZhongLiBoss, { _0: 4 }], [cmdID.followZhongLiBoss, { _0: 30 }]]], // prettier-ignore
])('a push tells gains: %s', (_case, fields, messages, sent) => {
  change(fields);
  expect([game.messages, game.sent]).toEqual([messages, sent]);
  game.messages = [];
  // The same values once more make a difference of 0, so nothing may be told.
  change(fields);
  expect(game.messages).toEqual([]);
});

test('a level is shown, reported and opens the arena in passing', () => {
  const arena = vi.spyOn(Game.getEntity('arenaEntity'), 'init');
  // Spied on the prototype, because the bridge in use is replaced two lines further down.
  const report = vi.spyOn(BrowserBridge.prototype, 'report');
  const levelUp = vi.fn();
  usePlatform(Object.assign(new BrowserBridge(), { fixed_LevelUp: levelUp }));
  // A fall from 20 to 19 must not be told as a new level. It also puts the player below level 20,
  // which row 9 of `c_open` asks for.
  change({ 9: 19 });
  expect(told).not.toHaveProperty('1025');
  // From 19 to 21 the level 20 is skipped, yet the arena must open. The 2 under 1025 is the number
  // of levels gained.
  push(cmdID.updateNoShow, { 9: 21 });
  expect(told).toMatchObject({ 1025: 2, 1026: { task: true }, 1021: { lvl: 21, exp: 300 } });
  expect(arena).toHaveBeenCalledTimes(1);
  expect(report.mock.calls).toMatchObject([['lvlUp', { userId: 7, userName: 'S1.Mo', oldLvl: 19, lvl: 21 }]]);
  // The first value of field 62 calls no hook. The step from 3 to 4 does, and both are added to
  // level 21, which gives 24 and 25.
  change({ 62: 3 });
  change({ 62: 4 });
  expect(levelUp.mock.calls).toMatchObject([[{ level: 21, oldLvl: 19 }], [{ level: 25, oldLvl: 24 }]]);
  expect(arena).toHaveBeenCalledTimes(1);
});

// `updateNoShow` brings new power without a message, but the list of heroes has to be renewed. The
// push of gold checks that other fields do not cause this: the count stays at 1.
test('power that rises without a word still reaches the hero bar', () => {
  const renew = vi.spyOn(Game.getEntity('heroManagerEntity'), 'updateHeroList').mockImplementation(() => {});
  push(cmdID.updateNoShow, { [key.combat]: 1544 });
  push(cmdID.updateNoShow, { [key.gold]: 5 });
  expect([renew.mock.calls.length, game.messages]).toEqual([1, []]);
});

// Two pushes must be ignored: one during the tutorial, at step 10005, and one with an offline time
// of 0. After the first that counts, another with a time of 1 follows. As `told` keeps the latest
// value, the 7200 shows that it was not published. Item 404 has no row in `t_item` and is left
// out.
test('offline gains are told once, and not in the tutorial', () => {
  const news = [7200, 5, 6, 10, 3, 1200, [[18, 2], [404, 1]]]; // prettier-ignore
  exData({ 1: 10005 });
  push(cmdID.offLineData, news);
  exData({ 1: 10006 });
  push(cmdID.offLineData, [0, ...news.slice(1)]);
  expect(told).not.toHaveProperty('1001');
  push(cmdID.offLineData, news);
  push(cmdID.offLineData, [1, ...news.slice(1)]);
  expect(told[1001]).toEqual({
    offlineTime: 7200,
    offlineExp: 5,
    offlineGold: 6,
    offlineEquipLvl: 10,
    offlineEquipNum: 3,
    autoSell: 1200,
    offlineItems: [{ num: 2, name: 900, iconId: 3, color: 2 }],
  });
});

// Each condition is a pair of kind and need. The first one that fails decides: level 30 is
// reported although the stage behind it is closed too. Kinds that are not known count as met, and
// the last of them is still named in the result. Only the fields listed in a case are compared.
test.each<[string, [number, number][] | null, object, object?]>([
  ['nothing', null, { isOpen: true, tips: '' }],
  ['a level first', [[1, 30], [2, 100_040]], { isOpen: false, openType: 1, need: 30, tips: 'level 30' }], // prettier-ignore
  ['a passed stage', [[2, 100_030]], { isOpen: true, openType: 2, tips: '' }],
  ['the present stage', [[2, 100_031]], { isOpen: false, tips: 'stage 31' }],
  ['waves of a trial', [[2, 2001]], { isOpen: false, tips: 'copy ' }],
  ['another copy', [[2, 6101]], { isOpen: false, tips: 'copy Sea 4' }],
  ['a star', [[4, 25]], { isOpen: false, tips: 'layer 3' }, { heartStuntId: 5 }],
  ['the same star', [[4, 24]], { isOpen: true }, { heartStuntId: 5 }],
  ['a rating', [[6, 2]], { isOpen: false, tips: 'rating B', extStr: 'B' }],
  ['today', [[8, 2]], { isOpen: true }],
  ['tomorrow', [[8, 3]], { isOpen: false, tips: 'day 3', need: Math.trunc((TODAY + DAY - NOW) / SECOND) }],
  ['an item', [[11, 18]], { isOpen: false, extStr: 'Sea %s', extData: { A: 18 } }],
  ['a slot', [[13, 1]], { isOpen: false, tips: '武器 enchanted 1' }, { heroId: 70, heroEquipIndex: 0 }],
  ['a slot of nobody', [[13, 0]], { isOpen: false }, { heroId: 71, heroEquipIndex: 0 }],
  ['the chosen hero', [[19, 5]], { isOpen: false }],
  ['no such hero', [[19, 5]], { isOpen: true }, { heroId: 71 }],
  ['unknown kinds', [[9, 5], [77, 5]], { isOpen: true, openType: 77, need: 5, tips: '' }], // prettier-ignore
])('what opens with %s', (_case, conditions, result, params) => {
  expect(user.checkOpen(conditions, params)).toMatchObject(result);
});

// Counter 20 was refreshed today and keeps its 4. Counter 23 dates from the last millisecond of
// yesterday, so it starts again at 0 and gets the present time as its new stamp.
test('counters start again every day, and prices rise with them', () => {
  expect(user.getTodayCount(20)).toBe(0);
  user.set({ [key.counts]: { 20: 4, 23: 2 }, [key.countsRefreshTime]: { 20: NOW, 23: TODAY - 1 } });
  expect([user.getBuyLingyunCos(), user.getTeamBossPrice()]).toEqual([40, 48]);
  expect(told[key.countsRefreshTime]).toEqual({ 20: NOW, 23: NOW });
  // The stamp of counter 20 is still from today, so the counts set here hold. The prices agree
  // with the pairs '1,20;5,40;10,80' when a pair names the last purchase at its price: the fifth
  // costs 40, the sixth 80, and the twelfth, past the last pair, still 80.
  const prices = [0, 5, 11].map((count) => {
    user.set({ [key.counts]: { 20: count } });
    return user.getBuyLingyunCos();
  });
  expect(prices).toEqual([20, 80, 80]);
});

// Both buffs sit at the edge: one ended a millisecond ago and is dropped, the other ends right now
// and is kept. For `isMonthUser` that same moment is already too late.
test('buffs hold to their last millisecond, cards not so long', () => {
  user.setOne(key.buff, { 3: [0, NOW - 1], 4: [0, NOW] });
  expect(Object.keys(user.getUserBuff())).toEqual(['4']);
  expect([user.isMonthUser(), user.getUserBuffAddExpRate(), user.getEmployRewardMaxNum()]).toEqual([
    false,
    0.1,
    2,
  ]);
});

/**
 * Counts from the fixed NOW, not from the clock, so moments made with it stay put when a test
 * moves the clock on.
 */
const ago = (ms: number): number => NOW - ms;

// A record holds the tickets left and the time of the last gain. After 9000 seconds two tickets of
// 3600 have come back, 2 becomes 4, and 1800 seconds already count towards the next. Exactly one
// hour is not enough yet; a second more is. At the limit of 5 the waiting time starts from now.
test.each([
  ['none yet', undefined, 5, 0, 3600],
  ['some time', [2, ago(9000 * SECOND)], 4, 1800, 1800],
  ['a moment too early', [2, ago(HOUR)], 2, 3600, 0],
  ['a moment later', [2, ago(HOUR + SECOND)], 3, 1, 3599],
  ['more than fits', [4, ago(3 * HOUR)], 5, 0, 3600],
])('tickets come back: %s', (_case, record, count, since, next) => {
  exData({ 33: record });
  const [held, last, most, following] = user.getTeamBossNum();
  expect([held, NOW - Number(last), most, Number(following) - NOW]).toEqual([
    count,
    since * SECOND,
    5,
    next * SECOND,
  ]);
});

// The rows fit one point for every 4 minutes: 17 minutes take off four, so 10 becomes 6 and 1
// minute is carried over. At 3.9 minutes nothing has gone yet. Once fatigue is at 0 the time is
// set to now and no rest is kept.
test.each([
  [10, 17, 6, 1],
  [2, 17, 0, 0],
  [4, 16, 0, 0],
  [3, 3.9, 3, 3.9],
])('fatigue %i wears off in %d minutes', (fatigue, minutes, left, since) => {
  const opened = ago(5 * MINUTE);
  exData({ 36: [fatigue, ago(minutes * MINUTE), 1, [], [], opened] });
  const [now, last, shop] = user.getSyCopyData();
  expect([now, NOW - Number(last), shop]).toEqual([left, since * MINUTE, 1]);
  // The shop still counts as open exactly 5 minutes after it was opened, and no longer a
  // millisecond later.
  exData({ 36: [0, NOW, 1, [], [], opened - 1] });
  expect(user.getSyCopyData()[2]).toBe(0);
});

// A stored step may be text and comes back as a number, and one before the tutorial becomes 0.
// Step 10003 waits for a fight on stage 31, the present one, so without a weapon the player is
// sent back to 10002.
test.each([
  ['text', '10006', false, [], 10006],
  ['before the first one', 9999, false, [], 0],
  ['a fight that is still to come', 10003, false, [], 10002],
  ['a worn weapon', 10003, true, [], 10003],
  ['orders without a mage', 10004, false, [1], 10004],
])('the tutorial goes on after %s', (_case, stored, isArmed, orders, expected) => {
  const heroes = Game.getEntity('heroManagerEntity');
  heroes.init({}, [{ 1: 70, 3: 1, 11: isArmed ? { 0: 5 } : {} }]);
  Game.getEntity('taskEntity').set({ 17: orders });
  exData({ 1: stored });
  expect(user.getGuide()).toBe(expected);
  // Only the last case has orders. There a hero with 2 in field 3 replaces the first one, and this
  // alone ends the tutorial.
  if (orders.length === 0) return;
  heroes.init({}, [{ 1: 71, 3: 2 }]);
  expect([user.getGuide(), user.isInForceGuide()]).toEqual([10006, false]);
});

test('what the player changes about himself', () => {
  // Replaced so that switching on the automatic fight starts no real battle and its arguments can
  // be compared.
  const fight = vi.spyOn(battle, 'startBattle').mockImplementation(() => {});
  exData({ 14: 1, 44: 1 });
  doCmd(cmdID.updateSetting, { setArgsObj: { isAutoBuyLaba: 1, hideDanmu: 0 } });
  expect(user.getExData()).toMatchObject({ 14: undefined, 15: 1, 44: 0 });
  // Icon 0 is dropped without a request or a message, as the lists below show.
  doCmd(cmdID.setIcon, { id: 0 });
  doCmd(cmdID.setIcon, { id: 101 });
  doCmd(cmdID.changeName, { name: 'Mia' });
  doCmd(cmdID.buyCard, { cardId: 1 });
  // The same commands now find something to pay with. 120 of item 1809 is just enough for card 1,
  // but card 0 costs 180 and is refused.
  Game.getEntity('bagEntity').set({ 16: { 1809: 120, 2003: 1 } });
  doCmd(cmdID.changeName, { name: 'Mia' });
  doCmd(cmdID.buyCard, { cardId: 0 });
  doCmd(cmdID.buyCard, { cardId: 1 });
  doCmd(cmdID.setAutoFight, { isAuto: false });
  expect(fight).not.toHaveBeenCalled();
  // Both states are sent to the server, but only switching it on starts a fight, on the present
  // stage.
  doCmd(cmdID.setAutoFight, { isAuto: true });
  expect(fight.mock.calls).toEqual([[2000, 0, { copyId: 100_031, manyNum: 1 }]]);
  expect(game.sent).toEqual([
    [cmdID.updateSetting, { _1: 1, _5: 0 }],
    [cmdID.setIcon, { _0: 101 }],
    [cmdID.changeName, { _0: 'Mia' }],
    [cmdID.buyCard, { _0: 1 }],
    [cmdID.setAutoFight, { _0: false }],
    [cmdID.setAutoFight, { _0: true }],
  ]);
  expect(game.messages).toEqual([
    [2001, 2003, 1],
    [2001, 1809, 120],
    [2001, 1809, 180],
  ]);
});

test('the level bar and the pictures to choose from', () => {
  user.publish('cp_lvlandexp');
  expect(told[key.cp_lvlandexp]).toEqual({ magicLvl: 0, lvl: 20, exp: 300, reqExp: 500 });
  // Nothing is published by hand here: the change of field 62 must renew the bar by itself. The
  // experience needed then comes from `t_magicLvl`, 77 in place of 500.
  change({ 62: 3 });
  expect(told[key.cp_lvlandexp]).toMatchObject({ magicLvl: 3, reqExp: 77, godnessExp: 9 });
  user.publish('cp_headIcon');
  const { iconArr } = told[key.cp_headIcon] as { iconArr: { heroId: number }[] };
  expect(iconArr.map(({ heroId }) => heroId)).toEqual([101, 1, 2]);
});

test('rewards for sharing and inviting', () => {
  // State 0 marks a reward that is reached and not yet taken; 1 stands for the rest. With four
  // invited and the first reward taken, the one for three is 0 and the one for five is 1.
  const rows = (): number[][] => {
    const { threeRewards, fiveRewards } = told[key.cp_dailyShare] as Record<string, { state: number }[]>;
    return [threeRewards, fiveRewards].map((list) => list.map(({ state }) => state));
  };
  const share = (day: number): void => exData({ 37: { share: [2, day, ago(9 * MINUTE), [1, 0, 0]] } });
  share(NOW);
  push(cmdID.getInviteInfo, { 2: [4, [1]] });
  expect([rows(), user.CheckShareBtn()]).toEqual([[[1, 0, 1], [1, 0, 1]], false]); // prettier-ignore
  clock.now += 2 * MINUTE;
  expect(user.CheckShareBtn()).toBe(true);
  // Sharing from yesterday no longer counts, so its second reward is out of reach again. The
  // rewards for inviting do not start anew with the day.
  share(TODAY - 1);
  push(cmdID.getPuxShareReward, null);
  expect(rows()).toEqual([[1, 1, 1], [1, 0, 1]]); // prettier-ignore
  push(cmdID.inviteReward, { 4: [{ nickName: 'Mia', items: { 18: 5 } }] });
  expect(told[key.cp_inviteReward]).toMatchObject([{ userName: 'Mia', itemId: '18', itemNum: 5 }]);
});

test('ways to grow: open ones first, then what comes next', () => {
  user.publish('cp_growList');
  const list = told[key.cp_growList] as { type: number; des: string }[];
  expect(list.map(({ type }) => type)).toEqual([7, 0, 3, 1, 6, 2, 4, 5]);
  // Type 6 is closed and names the level it waits for. At tutorial step 10004 it is missing from
  // the list altogether.
  expect(list[4].des).toBe('level 99');
  exData({ 1: 10004 });
  expect(user.getGrowList().map(({ type }) => type)).not.toContain(6);
});

test('the recharge icon, and its tip once a day', () => {
  // The method returns this same object at each call, so what is assigned to it later reaches the
  // model without a new replacement.
  const activities = [{ id: 5, type: 1 }];
  Object.assign(Game.getEntity('activityEntity'), { getActivityByType: () => activities[0] });
  // Asking for the menu is not free of effects: the first request of a day shows the tip and uses
  // it up, so the order of the calls below matters.
  const menu = (): unknown => {
    user.publish('cp_fightRightMenu');
    return told[key.cp_fightRightMenu];
  };
  expect(menu()).toMatchObject({
    activityId: 5,
    showRecharge: true,
    rechargeTips: true,
    shortcut: true,
    task: false,
  });
  expect(menu()).toMatchObject({ rechargeTips: false });
  clock.now += DAY;
  expect(menu()).toMatchObject({ rechargeTips: true });
  // `isFinish` reads the same array that the test extends further down. With the third entry it
  // turns true, and the icon goes.
  const daily = { userActivity: { recv: [1, 2] }, isFinish: () => daily.userActivity.recv.length === 3 };
  Object.assign(activities[0], daily);
  expect(menu()).toMatchObject({ showRecharge: true, rechargeTips: false });
  daily.userActivity.recv.push(3);
  expect(menu()).toMatchObject({ showRecharge: false });
});

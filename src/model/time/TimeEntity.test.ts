/*
 * Drives a real `TimeEntity` through the days and hours of an invented server and checks what it
 * opens, requests and tells. Before each test the tables, the player, the other entities and the
 * connection are replaced by small stubs; requests land in `sent`, changed values in `told`.
 * `enter` sets the clock and the calendar, then a test calls `time.run` for a single look or lets
 * `clock.advance` fire the loop set up by `start`. A look does nothing until `enterDone` is true.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { Game } from '../../core/app/Game';
import { BaseMap } from '../../core/base/BaseMap';
import { Emitter } from '../../core/base/Emitter';
import { setStandard } from '../../core/base/serverClock';
import { cmdDispather } from '../../core/model/CmdDispatcher';
import { doCmd } from '../../core/model/commands';
import { NEWS } from '../../core/model/Model';
import { TimeActiveType as kind } from '../../defs/enums/app';
import { BossBattleType as boss } from '../../defs/enums/battle';
import { prop_TimeEntity as key } from '../../defs/models/timeEntity';
import { id_c_open } from '../../defs/tables/rowIds';
import { battle } from '../../rules/battle';
import { useTables } from '../../rules/testing/useTables';
import { DAY, HOUR } from '../../rules/time/serverDays';
import { TimeEntity } from './TimeEntity';

/** The server opened on this Monday. */
const OPENING = Date.UTC(2024, 0, 1);

let time: TimeEntity;
let sent: string[];
let told: [string, unknown][];
/**
 * The stubs read this and `piece` when they are called, so a test can change both between two
 * looks.
 */
let player: { level: number; bag: Record<number, number>; unlocked: number[]; isGuided: boolean };
let piece: { equip: { equipId: number } } | undefined;

/** Opens features on a day of the server, at hours of that day. */
function enter(day: number, hour: number, hours: Record<number, number> = {}): void {
  // Day 0 is the opening Monday, which makes day 4 a Friday, day 5 a Saturday and day 6 a Sunday.
  const today = OPENING + day * DAY;
  const moments = Object.entries(hours).map(([field, at]) => [field, today + at * HOUR]);
  setStandard(today + hour * HOUR);
  time.init({ 1: today, 4: OPENING, 5: OPENING, ...Object.fromEntries(moments) });
}

const names = (): string[] => told.map(([name]) => name);

beforeEach(() => {
  useTables({
    c_game: { 161: ['', '', '', '', '', '', '', '', '6'] },
    c_open: { [id_c_open.cooperate]: { openRequired: [[1, id_c_open.cooperate]] } },
    c_bossOther: {
      1: { type: boss.zhongLi, sort: 1, multipleFightLimit: 5 },
      2: { type: boss.zhongLi, sort: 0 },
      3: { type: boss.quanMing },
      4: { type: boss.tianMing, sort: 9 },
    },
    t_item: { 1680: { level: 40 }, 1685: { level: 10 } },
  });
  cmdDispather.off();
  sent = [];
  told = [];
  player = { level: 20, bag: {}, unlocked: [], isGuided: false };
  piece = undefined;
  // `battle` is shared by all tests and one of them replaces this value, so it is set anew each
  // time.
  battle.running = { isNormalBattle: true, isNormalCopy: false, isPvpBattle: false };
  const client = Object.assign(new Emitter(), { request: (command: string) => sent.push(command) });
  const user = {
    // Only the second number of the first need counts. The row of `cooperate` names its own id
    // there, so that id in `player.unlocked` unlocks it.
    checkOpen: (needs: [number, number][] | null) => ({
      isOpen: needs !== null && player.unlocked.includes(needs[0][1]),
    }),
    getLvl: () => player.level,
    getId: () => 7,
    getItemNum: (id: number) => player.bag[id] ?? 0,
    isInForceGuide: () => player.isGuided,
    getBossFollowList: () => [1, 2, 3],
    getZhongLiBossNum: () => [1],
    isAbyssTraderSelling: () => false,
  };
  // With a hero in every place, no noble to show and no trader selling, these rules of
  // `findMidEvent` stay quiet and add no `cp_midInfo` to `told`.
  const others: Record<string, object> = {
    userEntity: user,
    heroManagerEntity: { getHeroByIndex: () => ({}), getBetterEquip: () => piece },
    battleEntity: {
      getTmBossFollowList: () => [4],
      // Boss 4 is followed but refuses entry; of the others only boss 1 has a `BR`.
      canQuickEnterBoss: (npcId: number) =>
        npcId !== 4 && {
          userIdList: [],
          npcId,
          type: boss.zhongLi,
          bossCfg: { BR: npcId === 1 ? 5 : undefined },
        },
    },
    csBattleEntity: { canQuickEnterBoss: () => false },
    nobleEntity: { needShowUp: () => false },
    activityEntity: { publish() {} },
    taskEntity: { getCurUrgentEntrustId: () => 0 },
  };
  // An entity that is not listed, such as `guildEntity`, is an empty map, so code that reads a
  // value from it still runs.
  vi.spyOn(Game, 'getEntity').mockImplementation((name) => (others[name] ?? new BaseMap()) as never);
  Game.instance = { client, config: {}, checkOpen: () => undefined } as unknown as Game;
  cmdDispather.on('cmd_battle_persistFollowList', () => {});
  time = new TimeEntity();
  time.watch((changed: object) => {
    for (const [id, value] of Object.entries(changed)) {
      const name = Object.entries(key).find(([, number]) => String(number) === id)![0];
      // This value is told at every look, changed or not, and would bury the offers that the tests
      // count.
      if (name !== 'cp_endlessAbyssBoss') told.push([name, value]);
    }
  }, undefined);
});

afterEach(() => {
  // The loop hangs on the shared clock and would otherwise run on into the next test.
  time.stop();
  vi.restoreAllMocks();
});

/**
 * Hours by calendar field id. `enter` puts them on whichever day it is given, so one table serves
 * every case.
 */
const HOURS = { 2: 12, 6: 14, 8: 10, 9: 13, 10: 12, 11: 21, 12: 12, 13: 13, 14: 12, 15: 13 };

// The last column is the closing hour, or undefined for closed. The end itself still counts as
// open: the world boss is open at 14, but not at 14.001, which is 3.6 seconds later.
test.each([
  ['the world boss', kind.worldBoss, 0, 12, undefined],
  ['the world boss', kind.worldBoss, 1, 12, 14],
  ['the world boss', kind.worldBoss, 1, 14, 14],
  ['the world boss', kind.worldBoss, 1, 14.001, undefined],
  ['the goddess on Saturday', kind.godness, 5, 12.5, 13],
  ['the goddess on Sunday', kind.godness, 6, 12.5, undefined],
  ['fishing on Saturday', kind.fishing, 5, 12.5, 13],
  ['fishing on Friday', kind.fishing, 4, 12.5, undefined],
  ['the first maze of two', kind.infiniteMaze, 3, 12.5, 13],
  ['the second maze', kind.infiniteMaze, 3, 20, 21],
  ['the secret', kind.bigSecret, 3, 12, undefined],
])('%s (%i) on day %i at %f', (_name, what, day, hour, until) => {
  enter(day, hour, HOURS);
  const { isOpen, endTime } = time.checkTimeLimitOpen(what);
  expect([isOpen, endTime?.getTime()]).toEqual([
    until !== undefined,
    until === undefined ? undefined : OPENING + day * DAY + until * HOUR,
  ]);
});

test('other worlds open on the third day, without hours', () => {
  const answers = [1, 2].map((day) => {
    enter(day, 3);
    return time.checkTimeLimitOpen(kind.yjBoss);
  });
  expect(answers).toEqual([{ isOpen: false }, { isOpen: true }]);
});

// Ticks come every 2 seconds and a sync needs more than 10 whole seconds, so the fifth tick is too
// early and the sixth syncs, at 12 and again at 24 of the 25 seconds. The address is asked for
// once, as its repeat waits 60 seconds.
test.each([
  ['smooth', 16],
  ['busy', 250],
])(
  'on a %s machine the loop runs once, only in the game, and asks for the time every 12 seconds',
  (_, frame) => {
    player.unlocked = [id_c_open.cooperate];
    cmdDispather.on('cmd_csbattle_addr', () => sent.push('address'));
    enter(3, 3);
    time.start();
    clock.advance(20_000, frame);
    expect(sent).toEqual([]);
    // Starting again also sets the last sync to now, so the 20 seconds before entering do not
    // count.
    time.start();
    time.enterDone = true;
    clock.advance(25_000, frame);
    expect(sent).toEqual(['address', 'cmd_time_syncTime', 'cmd_time_syncTime']);
  },
);

// The first look only records what is open. Later looks compare the whole set, so however many
// features change between two looks, that is one piece of news.
test('the opening and the end of a feature are news, entering is none', () => {
  let news = 0;
  time.on(NEWS, () => news++, undefined);
  time.enterDone = true;
  const heard = [11, 11.5, 12, 12.5, 13.1, 13.2].map((hour) => {
    enter(3, hour, HOURS);
    time.run();
    return news;
  });
  expect(heard).toEqual([0, 0, 1, 1, 2, 2]);
});

test('a gift stands before a better piece, and that before a boss; bosses wait for the field', () => {
  enter(3, 3);
  time.enterDone = true;
  piece = { equip: { equipId: 5 } };
  // At level 20 the player has reached this box's level 10, but not the level 40 of box 1680.
  player.bag = { 1685: 1 };
  player.isGuided = true;
  time.run();
  expect(told).toEqual([]);
  player.isGuided = false;
  for (let i = 0; i < 3; i++) time.run();
  // Three looks tell the offer once, because an unchanged offer is not told again.
  expect(names()).toEqual(['cp_lvUpGift']);
  // The box for a later level hides the ones behind it.
  player.bag = { 1680: 1, 1685: 1 };
  for (let i = 0; i < 3; i++) time.run();
  expect(told.slice(1)).toEqual([
    ['cp_lvUpGift', null],
    ['cp_newEquip', piece],
  ]);
  // A page of bosses hides it for a moment.
  doCmd('cmd_update_boss');
  time.run();
  // `splice` also removes these two entries, so the next check again starts at index 3.
  expect(told.splice(3)).toEqual([
    ['cp_fightBoss', null],
    ['cp_newEquip', piece],
  ]);
  piece = undefined;
  battle.running = { isNormalBattle: false, isNormalCopy: true, isPvpBattle: false };
  for (let i = 0; i < 3; i++) time.run();
  expect(told.slice(3)).toEqual([['cp_newEquip', null]]);
});

test('the first followed boss that lets the player in is offered, with as many fights as he can pay', () => {
  enter(3, 3);
  time.enterDone = true;
  player.bag = { 2013: 2 };
  time.run();
  time.run();
  expect(told).toEqual([['cp_fightBoss', expect.objectContaining({ npcId: 2, fightNum: 1 })]]);
  // `getEntity` hands out the same user object each time, so the time entity sees this spy too.
  vi.spyOn(Game.getEntity('userEntity'), 'getBossFollowList').mockReturnValue([3, 1]);
  time.run();
  // A new boss replaces the old one directly, without a `null` in between.
  expect(told[1]).toEqual(['cp_fightBoss', expect.objectContaining({ npcId: 1, fightNum: 3 })]);
  doCmd('cmd_update_boss');
  time.run();
  expect(told.slice(2).map(([, value]) => value && (value as { npcId: number }).npcId)).toEqual([null, 1]);
});

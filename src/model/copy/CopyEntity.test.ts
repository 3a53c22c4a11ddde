/*
 * Drives a CopyEntity from outside: commands enter through doCmd, requests to the server land in
 * `sent`, and `answer` plays the server by emitting on the same client. Published values are
 * fetched with `told` and compared. The player is one object that the tests share, so beforeEach
 * resets its switches and fields before it builds a new entity on freshly set tables. The cases
 * cover loot, the boss after a streak, awards of the story, hourly profit and a refused fight.
 */
import { onAnswer } from '../../core/model/answers';
import type { Wave } from './waves';
import { beforeEach, expect, test, vi } from 'vitest';
import { Game } from '../../core/app/Game';
import { BaseMap } from '../../core/base/BaseMap';
import { Emitter } from '../../core/base/Emitter';
import { cmdDispather } from '../../core/model/CmdDispatcher';
import { doCmd, getEntityInfo } from '../../core/model/commands';
import { BattleType } from '../../defs/enums/battle';
import { cmdID, prop_CopyEntity as key } from '../../defs/models/copyEntity';
import { battle } from '../../rules/battle';
import { useTables } from '../../rules/testing/useTables';
import { CopyEntity } from './CopyEntity';
import { getNormalCopyProfit } from './profit';

const FIRST = 100_001;
const PARTNER = 101;

let copies: CopyEntity;
let client: Emitter;
let sent: unknown[][];
let damage: number;
/**
 * The methods read their switches when they are called, so a test may still change `damage`,
 * `auto` or `hasLessons` after the entity was made.
 */
const player = Object.assign(new BaseMap(), {
  getUserBuffAddExpRate: () => 0,
  getUserBuffAddGoldRate: () => 0,
  getExpcRate: () => 0,
  getSkillRateAdd: () => [0, 0],
  hasLessons: false,
  isBeforeLastForceGuide: () => player.hasLessons,
  auto: false,
  isAutoFight: () => player.auto,
  checkOpen: () => ({ isOpen: true }),
  getSkinById: (id: number) => (id === PARTNER ? {} : undefined),
  get heroList() {
    return [{ attackFight: 60, getDamagePerSec: () => damage }];
  },
});

const answer = (command: string, value: unknown): void => client.emit(command, command, value);
/**
 * A progress record under the server's field numbers: 3 is the kind, 5 the streak, 7 the copies
 * reached, 12 the claimed awards. Stage 6 yields the ids 100001 and 100006, and the highest one
 * counts as current. On stage 1 both keys are the same, so one entry remains.
 */
const progress = (stage: number, streak = 0, claimed = 0) => ({
  3: 0,
  5: streak,
  7: { [FIRST]: 0, [FIRST + stage - 1]: 0 },
  12: { 0: claimed },
});
const told = (value: keyof typeof key): unknown => {
  getEntityInfo('copyEntity', value);
  cmdDispather.update();
  return copies.get(key[value]);
};

beforeEach(() => {
  useTables({
    c_game: { 1: [200], 71: [20] },
    c_lvl: { 60: { reqExp: 5000 } },
    t_copy: {
      100001: { type: 0, monsterCount: 3 },
      100002: { type: 0 },
      100003: { type: 0 },
      100004: { type: 0 },
      100005: { type: 0, friend: PARTNER },
      100006: { type: 0, friend: '3001,5;3002,1' },
    },
    t_copyLoot: {
      310133: {
        moneyMax: 10,
        exItems: [
          [5301, 2, 500],
          [1545, 1, 100],
          [18, 1, 10_000],
        ],
      },
    },
    t_item: { 3001: { type: 1 }, 3002: { type: 15 } },
    t_monster: { 1: { maxHp: 1000, userExp: 7, level: 10 } },
  });
  cmdDispather.off();
  sent = [];
  damage = 0;
  client = Object.assign(new Emitter(), {
    // push returns the new length, so the request is recorded and reported as sent in one
    // expression.
    request: (...request: unknown[]) => sent.push(request) > 0,
    isAwaited: () => false,
  });
  Game.instance = { client, msgBox() {}, playSound() {}, error() {} } as unknown as Game;
  player.set({ 9: 60, 10: 4000 });
  player.auto = player.hasLessons = false;
  vi.spyOn(Game, 'getEntity').mockImplementation(() => player as never);
  copies = new CopyEntity();
  copies.name = 'copyEntity';
  copies.init([progress(1)]);
  // init asks the server for kinds that have no record, so the list is emptied again and a test
  // sees its own requests alone.
  sent = [];
});

test('each monster of a wave gets its loot under the key that the server gave it, and only once', () => {
  const heard: { loots: unknown }[] = [];
  const field = onAnswer(cmdID.getAndInitNextLoot, (wave) => heard.push(wave as Wave));
  doCmd(cmdID.getAndInitNextLoot, undefined, field);
  expect(sent).toEqual([[cmdID.getAndInitNextLoot, { _0: FIRST }, 'a.fi.c']]);
  // The second key is 2^53 + 1, which a number cannot hold exactly, so keys have to stay strings
  // all the way. It is also too large for an array index, so the object keeps it after 'a7f'.
  answer(cmdID.getAndInitNextLoot, [{ a7f: [[99, 1]], '9007199254740993': [[18, 1]] }, [1], 310_133, 7]);
  expect([copies.getUnUseLootDic(FIRST), Object.keys(copies.getUseLootDic(FIRST))]).toEqual([
    {},
    ['a7f', '9007199254740993'],
  ]);
  doCmd(cmdID.getAndInitNextLoot, undefined, field);
  answer(cmdID.getAndInitNextLoot, undefined);
  expect(heard.map(({ loots }) => loots)).toEqual([
    [
      ['a7f', [[99, 1]]],
      ['9007199254740993', [[18, 1]]],
    ],
    [],
  ]);
});

test('the boss follows the last wave by itself when the player wishes so', () => {
  const start = vi.spyOn(battle, 'startBattle').mockImplementation(() => {});
  answer(cmdID.updateWinningStreak, progress(1, 3));
  // Copy 100001 has a monsterCount of 3. The full streak above came without the wish for automatic
  // fights, and the next answer brings the wish with a streak of 2, so neither may start the boss.
  player.auto = true;
  answer(cmdID.updateWinningStreak, progress(1, 2));
  expect(start).not.toHaveBeenCalled();
  answer(cmdID.updateWinningStreak, progress(1, 3));
  expect(start).toHaveBeenCalledExactlyOnceWith(BattleType.pve, 0, { copyId: FIRST, manyNum: 1 });
  doCmd(cmdID.updateWinningStreak);
  expect(sent).toEqual([]);
});

// `len` counts the wins up to and including the award's copy: on stage 2, copies 100002 to 100005
// make 4. A plain number as `friend` gives a hero. A list gives items, and 3002, of type 15,
// becomes the pet. Once 100006 is claimed nothing follows, hence null.
test.each([
  [2, 0, { len: 4, awardCopyId: 100_005, heroId: 116, petId: null }],
  [6, 0, { len: 0, awardCopyId: 100_005, heroId: 116, petId: null }],
  [6, 100_005, { len: 1, awardCopyId: 100_006, heroId: null, petId: 3002, award: [{ num: 5 }, { num: 1 }] }],
  [6, 100_006, null],
])('on stage %i with %i claimed the next award is told', (stage, claimed, award) => {
  answer(cmdID.end, { 1: progress(stage, 0, claimed) });
  const next = told('cp_normal_reward');
  if (award) expect(next).toMatchObject(award);
  else expect(next).toBeNull();
});

// 'asleep' means shown but not ready, and undefined means not shown at all. Stage 3 hides her
// between the two, and without lessons to come she is hidden even on stage 5.
test.each([
  [2, true, 'asleep'],
  [3, true, undefined],
  [4, true, 'ready'],
  [5, true, 'ready'],
  [5, false, undefined],
])('on stage %i, with lessons to come: %s, the mage is %s', (stage, hasLessons, mage) => {
  player.hasLessons = hasLessons;
  answer(cmdID.end, { 1: progress(stage) });
  expect(copies.get(key.cp_normal_alice)).toEqual({
    isShow: mage !== undefined,
    showAlice: mage === 'ready',
  });
});

test.each([
  ['without any damage', 0, 1, 21],
  ['in no time', 1e9, 679, 14_259],
])('an hour of waves that fall %s', (_how, perSecond, waves, exp) => {
  damage = perSecond;
  const profit = getNormalCopyProfit(copies);
  // Three monsters of 7 exp make 21 a wave, so 679 waves give 14259. Level 61 is 1000 exp away,
  // 5000 less the 4000 the player has. The item counts are the same in both cases, so they do not
  // depend on the number of waves.
  expect(profit.slice(0, 4)).toEqual([waves * 10, exp, waves, 0]);
  // Monsters far below the player teach and drop nothing.
  expect(profit.slice(4)).toEqual([61, 1000, 1000 / exp, 0, [[5301, 180]], [[1545, 18]]]);
});

test('a fight that cannot be opened is told so at once', () => {
  const heard: unknown[] = [];
  const fight = onAnswer(cmdID.start, (data) => heard.push(data));
  // Copy 7 has no row in the tables, and the refusal must arrive without an answer from the
  // server.
  doCmd(cmdID.start, { copyId: 7 }, fight);
  expect(heard).toEqual([{ errorId: 939 }]);
});

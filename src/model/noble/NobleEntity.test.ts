/*
 * Tests the noble rank: the points shown, the states of the gifts and the announcement of a
 * level-up. Records are written as plain arrays, and the thresholds 10, 30 and 60 give three
 * levels.
 */
import { beforeEach, expect, test } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { Game } from '../../core/app/Game';
import { CommonState as state } from '../../defs/consts/states';
import { cmdID, prop_NobleEntity as key } from '../../defs/models/nobleEntity';
import { checkNobleSectionGift } from '../../points/nobleDots';
import { useTables } from '../../rules/testing/useTables';
import { DAY, setServerDate } from '../../rules/time/serverDays';
import { type ModelGame, useGame } from '../testing/useGame';

let game: ModelGame;

/**
 * Looked up on every use, because each test starts with a new game.
 */
const noble = () => Game.getEntity('nobleEntity');
/**
 * Builds a joined record with nothing spent; `rest` goes on with the claims, the bought levels and
 * the login level.
 */
const withPoints = (points: number, ...rest: unknown[]) => ({ [key.noble]: [0, points, 1, 0, ...rest] });

beforeEach(() => {
  useTables({ c_game: { 152: [300, 500, 0, '10,30,60', '1,1,1', '1:5,1:6,1:7'] } });
  game = useGame();
});

// Spending 1499 adds 2 points to 70, and an inactive player sees all 72 despite the target of 10.
// An active one is capped, so 99 becomes 60.
test.each([
  [[1499, 70, 0], { isActive: false, nobleLv: 0, noblePoint: 72, targetPoint: 10 }],
  [[500, 28, 1], { nobleLv: 1, noblePoint: 29, targetPoint: 30 }],
  [[0, 99, 1], { nobleLv: 3, noblePoint: 60, targetPoint: 60 }],
])('the overview of %j', (record, expected) => {
  noble().init({ [key.noble]: record });
  noble().publish('cp_nobleInfo');
  expect(noble().get(key.cp_nobleInfo)).toMatchObject(expected);
});

test('the states of the gifts, and the arrows that lead to open ones', () => {
  const now = (clock.now = 1_800_000_000_000);
  setServerDate(now, now, now);
  const states = (level: number) => [
    noble().getNobleGift(level).discountState,
    noble().getNobleGift(level).dailyState,
  ];
  // 30 points make level 2. Its daily gift was claimed today and its discount bought, while the
  // login level 2 puts the daily gift of level 1 behind.
  noble().init(withPoints(30, { 2: now }, [2], 2));
  expect([1, 2, 3].map(states)).toEqual([
    [state.noble_reward_normal, state.noble_reward_higher],
    [state.noble_reward_received, state.noble_reward_received],
    [state.noble_reward_unreached, state.noble_reward_unreached],
  ]);
  expect([checkNobleSectionGift(2, true), checkNobleSectionGift(1, false)]).toEqual([true, false]);
  // A claim made one day earlier leaves the gift open again.
  noble().init(withPoints(30, { 2: now - DAY }));
  expect(noble().checkDailyGift(2)).toBe(true);
});

test('a level-up is shown once, and counts from the level last shown', () => {
  const raise = (points: number) => {
    game.push(cmdID.update, withPoints(points));
    return [noble().needShowUp(), noble().getNobleGift(1).oldNobleLv];
  };
  noble().init(withPoints(1));
  expect([raise(2), raise(10), raise(30)]).toEqual([
    [false, 0],
    [true, 0],
    [true, 0],
  ]);
  // Once the rise from 0 to 2 has been shown, the next one counts from 2.
  noble().cleanLvUpFlag();
  expect([raise(31), raise(60)]).toEqual([
    [false, 2],
    [true, 2],
  ]);
});

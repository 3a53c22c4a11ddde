/*
 * Runs the red dots through the command and the point entity, with made-up tables and a clock
 * moved by hand. Before each test the tables are filled, a game is built, the checkers are
 * registered and a watcher starts collecting into told. ask() sends keys and returns what that
 * watcher heard, while decide() puts a stub in place of one checker. Several tests change the
 * level or the clock halfway, so their steps depend on the order.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../platform/clock/Clock';
import { faults } from '../platform/clock/guard';
import { Game } from '../core/app/Game';
import { exeCmd, getEntityPoint } from '../core/model/commands';
import { Scene } from '../core/screen/Scene';
import { CommonState } from '../defs/consts/states';
import { itemGetTypeKey } from '../defs/enums/items';
import { GameEventTypeKey } from '../defs/enums/server';
import { cmdID } from '../defs/models/heroManagerEntity';
import { prop_PointEntity as numbers } from '../defs/models/pointEntity';
import { screens } from '../defs/screens/screens';
import { PointChecker } from '../model/point/PointChecker';
import { type ModelGame, useGame } from '../model/testing/useGame';
import { useTables } from '../rules/testing/useTables';
import type { AskedKey } from '../core/model/dots';
import { registerCheckers } from './registerCheckers';

/**
 * The entity tells its values by number; this turns the numbers back into names so that the
 * expectations can be read.
 */
const names = Object.fromEntries(Object.entries(numbers).map(([name, number]) => [number, name]));
let game: ModelGame;
let told: [name: string, value: unknown][];

beforeEach(() => {
  useTables({
    c_open: { 32: { openRequired: [[1, 99]] }, 76: { openRequired: [[1, 24]] } },
    t_hero: { 207: { job: 2 } },
    c_task: { 1: { targetValue: 5 }, 2: { targetValue: 5 } },
    c_game: { 41: [20, 30, 40, 50, 60], 45: [1, 2] },
  });
  game = useGame();
  registerCheckers();
  // Field 9 is the level that getLvl() reads. At 50 the new-hero dots, which begin at 25, are on;
  // some tests lower it.
  Game.getEntity('userEntity').set({ 9: 50 });
  told = [];
  const hear = (values: object): void =>
    void told.push(...Object.entries(values).map(([key, value]): [string, unknown] => [names[key], value]));
  Game.getEntity('pointEntity').watch(hear, undefined);
});

/**
 * Clears what was heard, asks, and lets the clock run 50 on before reading. A key that was not
 * told is missing from the result, not false, and the later value wins if one was told twice.
 */
function ask(keys: readonly AskedKey[], params?: readonly unknown[]): Record<string, unknown> {
  told.length = 0;
  getEntityPoint(keys, params);
  clock.advance(50);
  return Object.fromEntries(told);
}

/** Somebody else decides a key. */
function decide(key: AskedKey, cal: PointChecker['cal']): void {
  PointChecker.register(key, Object.assign(new PointChecker(), { cal }));
}

test('each key gets its own parameter, and a key without a checker is a fault that stops nobody', () => {
  const report = vi.spyOn(faults, 'report').mockImplementationOnce(() => {});
  const cal = vi.fn();
  decide('rd_bagRedNum', cal);
  decide('rd_shopGroup1', cal);
  ask(['rd_none' as AskedKey, 'rd_bagRedNum', 'rd_shopGroup1'], [0, { type: 2 }]);
  expect(report.mock.calls).toEqual([[new Error('Nobody serves the dot rd_none')]]);
  // Parameters go by place: rd_none had 0, rd_bagRedNum gets the object, and rd_shopGroup1, with
  // nothing at its place, gets null.
  expect(cal.mock.calls).toEqual([
    [{ type: 2 }, false],
    [null, false],
  ]);
  // At level 4 the same key reaches no checker, so the count stays at 2.
  Game.getEntity('userEntity').set({ 9: 4 });
  ask(['rd_shopGroup1']);
  expect(cal).toHaveBeenCalledTimes(2);
});

test('a screen hears of its dots, the button above only whether there are any', () => {
  vi.spyOn(Game.getEntity('copyEntity'), 'getLimitCopyList').mockReturnValue([]);
  // Both tasks stand at their target of 5, but task 2 carries a 1 behind it and has nothing left
  // to claim. Field 4 is 30, which reaches the chests at 20 and 30; the first of them is listed in
  // field 5, so the second alone is lit.
  Game.getEntity('taskEntity').set({ 3: { 1: [5, 0], 2: [5, 1] }, 4: 30, 5: [1], 6: clock.now });
  expect(ask(['rd_dailyTaskList', 'rd_taskGroup3'])).toEqual({
    rd_dailyTaskList: [true, false],
    rd_taskDayBox1: false,
    rd_taskDayBox2: true,
    rd_taskDayBox3: false,
    rd_taskDayBox4: false,
    rd_taskDayBox5: false,
  });
  expect(ask(['rd_taskGroup1'])).toEqual({ rd_taskDaily: true, rd_taskCyb: false, rd_copyLimit: false });
  const menu = ask(['rd_fightRightMenuGroup1']);
  expect(menu).toMatchObject({ rd_taskMain: true, rd_achievementMain: false, rd_mailMain: false });
  expect(menu).not.toHaveProperty('rd_taskDaily');
});

test('the arena lights its own button, and does not call the player into the city', () => {
  // Sign-in is silenced so that it cannot light the home button by itself.
  decide('rd_signInList', () => false);
  decide('rd_arenaFight', () => true);
  expect(ask(['rd_cityBottomMenuGroup1'])).toMatchObject({ rd_homeArena: true, rd_homeTower: false });
  expect(ask(['rd_fightLeftMenuGroup1'])).toMatchObject({ rd_homeMain: false });
  decide('rd_worldBossGroup1', () => true);
  expect(ask(['rd_fightLeftMenuGroup1'])).toMatchObject({ rd_homeMain: true });
  // One below the 24 asked for in row 76 of c_open: the boss still says true but no longer counts.
  Game.getEntity('userEntity').set({ 9: 23 });
  expect(ask(['rd_fightLeftMenuGroup1'])).toMatchObject({ rd_homeMain: false });
});

test('a screen that is closed calls nobody, however much waits behind it', () => {
  decide('rd_worldBossGroup1', () => true);
  const closed = screens.WorldBossMain.url;
  decide('rd_signInList', () => false);
  // The stub calls each screen open but the boss's, whatever the level.
  vi.spyOn(Game.instance, 'checkOpen').mockImplementation((url) => ({ isOpen: url !== closed, tips: '' }));
  expect(ask(['rd_cityBottomMenuGroup1'])).toMatchObject({ rd_homeBoss: false });
  expect(ask(['rd_fightLeftMenuGroup1'])).toMatchObject({ rd_homeMain: false });
});

test('the bar shows a dot for each hero who has something to do in the open topic', () => {
  vi.spyOn(Game.getEntity('heroManagerEntity'), 'heroList', 'get').mockReturnValue([1, 2, 3] as never);
  const asked: string[] = [];
  decide('rd_spiritList', () => false);
  decide('rd_forgeEquipList', (about) => {
    const { index, type } = about as { index: number; type: number };
    asked.push(`${index}:${type}`);
    return index === 1 && type === 1;
  });
  // Five questions go to the first hero, who has nothing, so the second hero's begin at place 5.
  expect(ask(['rd_heroMenuGrup1'], [{ ut: numbers.rd_heroForge }])).toEqual({
    rd_heroMenuGrup1: [false, true, false],
  });
  // What lights the second hero ends the search for him alone.
  expect(asked.slice(5, 8)).toEqual(['1:0', '1:1', '2:0']);
  expect(ask(['rd_heroMenuGrup1'], [{ ut: 99 }])).toEqual({ rd_heroMenuGrup1: [false, false, false] });
});

test('a crystal slot has its dot when it can be filled or raised', () => {
  const slots = [0, 1, 2, 3, 4].map((state) => ({ part: state, state }));
  vi.spyOn(Game.getEntity('heroManagerEntity'), 'getRoleCrystalList').mockReturnValue(slots as never);
  const dots = ask(['rd_roleCrystalList']).rd_roleCrystalList as { red: boolean }[];
  expect(dots.map(({ red }) => red)).toEqual([false, true, true, false, true]);
});

test('a partner who has joined shows once, on the tab of those who fight', () => {
  vi.spyOn(Game.getEntity('heroManagerEntity'), 'getHeroList').mockReturnValue([]);
  // Hero 207 has job 2 in the tables above, so the second of the four tabs is the one expected to
  // light.
  const join = { 1: GameEventTypeKey.addHeroSkin, 2: { getType: itemGetTypeKey.shop, tempId: 207 } };
  game.push(cmdID.eventHeroSkin, join);
  const tab = () => ask(['rd_partnerGroup1']).rd_partnerFight;
  const jobs = () => Object.values(ask(['rd_partnerGroup2']));
  Game.getEntity('userEntity').set({ 9: 24 });
  expect([tab(), jobs()]).toEqual([false, []]);
  Game.getEntity('userEntity').set({ 9: 25 });
  // The order matters: tab() looks without using the news up, the first jobs() takes it, and so
  // both are dark the second time.
  expect([tab(), jobs(), tab(), jobs()]).toEqual([
    true,
    [false, true, false, false],
    false,
    [false, false, false, false],
  ]);
});

test('only chests that exist tell of themselves', () => {
  const chests = (...states: number[]) => states.map((state) => ({ state }) as never);
  const { reward_can: due, reward_cannot: early } = CommonState;
  vi.spyOn(Game.getEntity('guildEntity'), 'getWeekChestArr').mockReturnValue(chests(early, due));
  vi.spyOn(Game.getEntity('guildEntity'), 'getDayChestArr').mockReturnValue(chests(early));
  // Two weekly chests and one daily chest give three keys; a chest that does not exist is not told
  // as false.
  expect(ask(['rd_guildTaskGroup1'])).toEqual({
    rd_guildTaskWeekBox1: false,
    rd_guildTaskWeekBox2: true,
    rd_guildTaskDayBox1: false,
  });
});

test('the bag counts only the marked things at the head of a tab', () => {
  // Counting stops at the first 0, so the result is 2 and the marked fourth thing is left out.
  const marks = [1, 1, 0, 1];
  vi.spyOn(Game.getEntity('bagEntity'), 'getBagList').mockImplementation(() =>
    marks.map((redState) => ({ redState }) as never),
  );
  const room = vi.spyOn(Game.getEntity('equipEntity'), 'getEquipBagSurplusGrid').mockReturnValue(20);
  expect(ask(['rd_bagRedNum', 'rd_bagGroup1'], [{ type: 2 }])).toEqual({
    rd_bagRedNum: 2,
    rd_bagEquip: false,
    rd_bagItem: true,
    rd_bagBox: true,
  });
  // With the head of the list unmarked the count is 0, and rd_bagRedNum is then not told at all.
  marks[0] = 0;
  room.mockReturnValue(19);
  expect(ask(['rd_bagRedNum', 'rd_bagGroup1'], [{ type: 2 }])).toEqual({
    rd_bagEquip: true,
    rd_bagItem: false,
    rd_bagBox: false,
  });
});

test('what an open page has asked is answered anew with the finds of the field, until it closes', () => {
  const page = { destroyed: false };
  vi.spyOn(Scene, 'isPageOpen', 'get').mockReturnValue(true);
  vi.spyOn(Scene, 'curView', 'get').mockReturnValue(page as never);
  const [cal, bar, once] = [vi.fn(), vi.fn(), vi.fn()];
  decide('rd_growList', cal);
  decide('rd_mainMenuGroup1', bar);
  decide('rd_bagRedNum', once);
  ask(['rd_growList', 'rd_bagRedNum'], [{ type: 2 }, { type: 2 }]);
  const points = Game.getEntity('pointEntity');
  points.askAgain();
  page.destroyed = true;
  points.askAgain();
  expect(cal.mock.calls).toEqual([
    [{ type: 2 }, false],
    [{ type: 2 }, false],
  ]);
  // The main menu is asked by askAgain itself, also after the page is gone; rd_bagRedNum was asked
  // by the page but is not repeated.
  expect(bar).toHaveBeenCalledTimes(2);
  expect(once).toHaveBeenCalledTimes(1);
});

test('keys that are looked after are asked once when their list changes', () => {
  const cal = vi.fn();
  decide('rd_growList', cal);
  const keys = ['rd_growList'] as const;
  exeCmd('cmd_add_refresh_points', { keys });
  exeCmd('cmd_add_refresh_points', { keys });
  clock.advance(500);
  // Added twice, asked once. The second argument is true here, where a key asked directly gets
  // false.
  expect(cal.mock.calls).toEqual([[null, true]]);
  exeCmd('cmd_remove_refresh_points', { keys });
  clock.advance(500);
  expect(cal).toHaveBeenCalledTimes(1);
});

/*
 * Runs the task model against small made-up tables and a clock set by hand, and checks order,
 * chest states, claims and entrusts. The numbered keys given to set are fields of the task record;
 * set replaces just the fields it is given, so later steps of a test build on earlier ones.
 * game.push plays an answer of the server, game.sent and game.said hold requests and messages, and
 * told collects the names of the values that changed.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { Game } from '../../core/app/Game';
import { doCmd, exeCmd, getEntityInfo } from '../../core/model/commands';
import { cmdID, prop_TaskEntity as key } from '../../defs/models/taskEntity';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { setLangTexts } from '../../defs/util/lang';
import { useTables } from '../../rules/testing/useTables';
import type { TaskEntity } from './TaskEntity';
import { type ModelGame, useGame } from '../testing/useGame';

const DAY = 86_400_000;
/**
 * Date.UTC counts months from 0, and 04:00 UTC is 12:00 at UTC+8.
 */
const NOON = Date.UTC(2026, 5, 10, 4);
/**
 * The numbers are also the sort order: claimable first, taken last.
 */
const [CAN, CANNOT, TAKEN] = [0, 1, 2];
/**
 * The progress of the task with this id must equal its target; going past it does not count.
 */
const EXACT = 5_000_007;

let game: ModelGame;
let tasks: TaskEntity;
let told: string[];

const names = Object.fromEntries(Object.entries(key).map(([name, number]) => [number, name]));
const honor = (cTaskType: number, more: object = {}) => ({
  taskType: 1,
  cTaskType,
  targetValue: 10,
  ...more,
});

beforeEach(() => {
  // Row 41 holds the needs of the five daily chests, 125 those of the two weekly ones, 45 the
  // first and last daily task, and 115 the weekly range in its last two cells.
  useTables({
    c_game: { 41: [25, 50, 75, 100, 150], 45: [1, 3], 115: [0, 0, 0, EXACT - 1, EXACT], 125: [450, 1000] },
    c_task: {
      1: { targetValue: 5, priority: 4 },
      2: { targetValue: 5, priority: 2, rewardId: 1 },
      3: { targetValue: 5 },
      [EXACT - 1]: { taskType: 2 },
      [EXACT]: { taskType: 2 },
      20: honor(7),
      21: honor(7),
      30: honor(8, { showLvl: 1 }),
      40: honor(9, { showLvl: 2 }),
      1_000_001: honor(10),
      51: { taskType: 12, targetValue: 3 },
      52: { taskType: 12, targetValue: 3 },
      53: { taskType: 12, targetValue: 3 },
    },
    c_reward: { 1: { gold: 5, rewardItems: { 18: 2 } }, 9: { gold: 7, rewardItems: { 31: 3 } } },
    c_entrust: { 0: { title: 1, describe: 2, rewardId: 9 }, 1: {} },
    t_achieve: { 0: { achieveLvl: 1 } },
    t_item: { 18: {}, 31: {}, 99: {} },
  });
  setLangTexts({ 1: 'Honey', 2: 'Three boxes are lost.' });
  clock.now = NOON;
  game = useGame();
  tasks = Game.getEntity('taskEntity');
  // Entrusts stay hidden while this is true, so it is fixed to false.
  vi.spyOn(Game.getEntity('userEntity'), 'isBeforeLastForceGuide').mockReturnValue(false);
  told = [];
  tasks.watch((values: object) => told.push(...Object.keys(values).map((field) => names[field])), undefined);
});

const states = (list: readonly { taskId: number; rewardState: number }[] | undefined) =>
  list?.map(({ taskId, rewardState }) => [taskId, rewardState]);

test('before the server has told anything there is a fresh day', () => {
  // Without a refresh time the ids come from the range 1 to 3. They all stand at 0 of 5, so
  // priority decides: task 3 has none and counts as 0, then come 2 and 4.
  expect(states(tasks.getDailyTaskList())).toEqual([[3, CANNOT], [2, CANNOT], [1, CANNOT]]); // prettier-ignore
  expect(tasks.getWeekTaskList()[0]).toMatchObject({ value: 0, targetValue: 1, rewardState: CANNOT });
  expect(tasks.getAchievementTaskList()).toEqual([]);
  expect([0, 1, 2, 3, 4].map((index) => tasks.getDailyVitalityBoxState(index))).toEqual(
    Array(5).fill(CANNOT),
  );
});

test('what can be claimed comes first, and yesterday counts for nothing', () => {
  // Task 1 has 5 of 5, task 3 has 4 of 5, task 2 is taken, and 77 drops out for lack of a table
  // row. With 50 points the second chest is just reached, while the third needs 75.
  tasks.set({ 3: { 1: [5, 0], 2: [9, 1], 3: [4, 0], 77: [1, 0] }, 4: 50, 5: [1], 6: clock.now });
  expect(states(tasks.getDailyTaskList())).toEqual([[1, CAN], [3, CANNOT], [2, TAKEN]]); // prettier-ignore
  expect([0, 1, 2].map((index) => tasks.getDailyVitalityBoxState(index))).toEqual([TAKEN, CAN, CANNOT]);
  tasks.set({ 6: clock.now - DAY });
  expect(states(tasks.getDailyTaskList())?.map(([, state]) => state)).toEqual([CANNOT, CANNOT, CANNOT]);
  expect(tasks.checkDailyBox(1)).toBe(false);
  getEntityInfo('taskEntity', 'cp_dailyBox');
  clock.advance(50);
  // The last chest needs 150, so 50 points make a third.
  expect(tasks.get(key.cp_dailyBox)).toMatchObject({ progressOpt: { cur: 50, max: 150, per: 1 / 3 } });
});

test.each([
  [EXACT, 5, CAN],
  [EXACT, 6, CANNOT],
  [EXACT - 1, 6, CAN],
])('task %i of the week with %i of 5 has the state %i', (id, value, state) => {
  // The third number of the entry is the target, as the table row has none.
  tasks.set({ 6: clock.now, 10: { [id]: [value, 0, 5] } });
  expect(tasks.getTaskOpt(id)?.rewardState).toBe(state);
});

test('achievements appear with their tier and leave when they are claimed', () => {
  // Task 20 is claimed by field 9, task 40 needs tier 2 while the player has tier 1, and 0 has no
  // row, so three are left.
  tasks.set({ 7: { 1: 20, 2: 21, 3: 30, 4: 40, 5: 0, 6: 1_000_001 }, 8: { 7: 10, 10: 10 }, 9: { 7: 20 } });
  expect(states(tasks.getAchievementTaskList())).toEqual([[1_000_001, CAN], [21, CAN], [30, CANNOT]]); // prettier-ignore
  expect(tasks.checkAchievementReceive()).toBe(true);
});

test('a claim is checked, sent, and shows what it has changed', () => {
  tasks.set({ 3: { 1: [5, 0], 2: [5, 1], 3: [0, 0] }, 4: 25, 6: clock.now });
  for (const taskId of [1, 2, 3]) doCmd(cmdID.taskAward, { taskId });
  doCmd(cmdID.getVitalityChest, { index: 0 });
  doCmd(cmdID.getVitalityChest, { index: 1 });
  doCmd(cmdID.getWeekVitalityChest, { index: 0 });
  // Task 1 is complete and chest 0 needs just the 25 points there are; the other four wishes end
  // in a message and send nothing.
  expect(game.sent).toEqual([
    [cmdID.taskAward, { _0: 1 }],
    [cmdID.getVitalityChest, { _0: 0 }],
  ]);
  expect(game.said).toEqual([
    [code.hasReward],
    [code.conditionMiss],
    [code.dayHydUnenough],
    [code.weekHydUnenough],
  ]);
  // With or without new points the same three values are told, each once. In the push the outer 4
  // is the task record within the answer, the inner 4 a field of it.
  for (const points of [{ 4: 40, 13: 40 }, {}]) {
    told.length = 0;
    game.push(cmdID.taskAward, { 4: { 3: { 1: [5, 1] }, ...points } });
    expect(told.filter((name) => name.startsWith('cp_'))).toEqual([
      'cp_dailyTaskList',
      'cp_dailyBox',
      'cp_weekBox',
    ]);
  }
});

test('entrusts are accepted, worked through and rewarded one after the other', () => {
  const current = (): unknown => {
    tasks.publishEntrust();
    return tasks.get(key.cp_urgentTaskList);
  };
  const screen = { on_cmd_task_getUrgentEntrustReward: vi.fn() };
  expect([tasks.getCurUrgentEntrustId(), tasks.checkUrgentApprove()]).toEqual([0, true]);
  expect(current()).toMatchObject({ entrustId: 0, itemNum: 3, hasApprove: false });

  tasks.set({ 17: [{ tasks: [[51, 1, 0], [52, 3, 1], [53, 3, 0]] }] }); // prettier-ignore
  expect(current()).toMatchObject({ doneNum: 1, isTaskDone: false, curTask: { taskId: 51, index: 0 } });
  // Open tasks keep the order of the record, so 51 stands before 53 although 53 can be claimed.
  expect(states((current() as { taskList: [] }).taskList)).toEqual([[51, CANNOT], [53, CAN], [52, TAKEN]]); // prettier-ignore

  tasks.set({ 17: [{ tasks: [[51, 3, 1]] }] });
  expect([tasks.checkUrgentFinish(), tasks.getCurUrgentTask()]).toEqual([true, null]);
  exeCmd(cmdID.getUrgentEntrustReward, { id: 0 }, screen);
  clock.advance(50);
  // The finished record makes 1 the next entrust, while curEntrustId names 0, the last one in the
  // list.
  game.push(cmdID.getUrgentEntrustReward, { 4: { 17: [{ tasks: [], isDone: 1 }] } });
  expect(screen.on_cmd_task_getUrgentEntrustReward).toHaveBeenCalledWith({
    success: true,
    entrustId: 1,
    hasApprove: false,
    curEntrustId: 0,
  });

  // Both entrusts of the table are done, and an id of 2 has no row.
  tasks.set({ 17: [{ tasks: [], isDone: 1 }, { tasks: [], isDone: 1 }] }); // prettier-ignore
  expect([tasks.getCurUrgentEntrustId(), current()]).toEqual([-1, { entrustId: -1 }]);
});

/*
 * Turns finished tasks into rewards, opens the chests that task points unlock, and runs entrusts
 * one after another. Requests do their work inside `change`, whose result is the answer, while new
 * days and counted steps go through `update`, which pushes that result instead. A claim first
 * passes the handler for the task's type, which checks and marks the record, and only then is the
 * reward paid. Points from daily tasks are what the chests are measured against.
 */
import { parameters, rowOf } from '../../../content/data';
import { taskTypeKey as kind, type TaskType } from '../../../src/defs/enums/tasks';
import { cmdID as bag } from '../../../src/defs/models/bagEntity';
import { cmdID } from '../../../src/defs/models/taskEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { bringBack } from '../../players/bringBack';
import { creditFame } from '../../players/fame';
import { goodsOfReward } from '../../players/goods';
import type { Goods, Player } from '../../players/Player';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import type { Call, Feature } from '../Feature';
import { deeds } from './deeds';
import {
  change,
  count,
  doneToday,
  type Flag,
  offerNext,
  pointsClaimed,
  recordOf,
  renew,
  type Task,
  taskOf,
  type TaskRecord,
} from './taskRecord';

const user = dsConsts.UserEntity;
const field = dsConsts.TaskEntity;
const { taskData } = dsConsts.ExUserData;
const { bagItems: shown } = dsConsts.BagItemChange;

/**
 * If the table has no row for the id, nothing is given and the claim still stands.
 */
function pay(player: Player, rewardId = 0): void {
  const reward = rowOf('c_reward', rewardId);
  if (reward) player.give(goodsOfReward(reward));
}

// ---- claiming

/** Marks an entry as taken, once and not before it is done. */
function take(value: number, target: number, isTaken: unknown): Flag {
  // The flag is tested first, so a second request hears hasReward although the value still meets
  // the target. With a target of 20, a value of 20 gives 1 and 19 is refused.
  if (isTaken) refuse('hasReward');
  return value >= target ? 1 : refuse('conditionMiss');
}

/** Achievements appear with the player's tier. */
function canTake(
  player: Player,
  record: TaskRecord,
  { id, cTaskType = 0, targetValue = 0, showLvl = 0 }: Task,
): boolean {
  // A tier without a row counts as 0, which leaves only tasks whose showLvl is 0 or not set.
  const tier = rowOf('t_achieve', player.user[user.achieveLvl])?.achieveLvl ?? 0;
  const value = record[field.tasksValue][cTaskType] ?? 0;
  return record[field.tasks][cTaskType] === id && showLvl <= tier && value >= targetValue;
}

/**
 * Checks the task and marks it in the record, or refuses. The reward itself is left to `claim`.
 */
type Claim = (record: TaskRecord, task: Task, player: Player) => void;

const CLAIMS: { readonly [T in TaskType]?: Claim } = {
  [kind.daily](record, { id, targetValue = 0, rewardId = 0 }) {
    // An entry holds the progress, then the taken flag. The target comes from the task's row.
    const entry = record[field.dailyTasks][id] ?? refuse('conditionMiss');
    entry[1] = take(entry[0], targetValue, entry[1]);
    const points = rowOf('c_reward', rewardId)?.activity ?? 0;
    // The same points count for the day and for the week: an activity of 10 raises both by 10.
    record[field.vitality] += points;
    record[field.wVitality] += points;
  },

  [kind.week](record, { id }) {
    const entry = record[field.weekTasks][id] ?? refuse('conditionMiss');
    // Weekly entries carry their own target in the third place, so the task's row is not asked for
    // it.
    entry[1] = take(entry[0], entry[2], entry[1]);
  },

  [kind.honor](record, task, player) {
    const { id, cTaskType = 0 } = task;
    // Only the last claimed id of a chain is stored, so every id up to it counts as taken: with
    // 105 stored, 103 and 105 are refused.
    if ((record[field.doneTasks][cTaskType] ?? 0) >= id) refuse('hasReward');
    if (!canTake(player, record, task)) refuse('conditionMiss');
    record[field.doneTasks][cTaskType] = id;
    offerNext(record);
  },

  [kind.entrust](record, { id, targetValue = 0 }) {
    // Only the entrust taken on last can be claimed from. Its entries hold id, progress and taken
    // flag, and without an entrust the empty list ends in conditionMiss.
    const tasks = record[field.entrustTasks].at(-1)?.tasks ?? [];
    const entry = tasks.find(([task]) => task === id) ?? refuse('conditionMiss');
    entry[2] = take(entry[1], targetValue, entry[2]);
  },
};

function claim(player: Player, record: TaskRecord, task: Task): void {
  // A type without a handler is refused here, before anything is marked or paid.
  const mark = CLAIMS[task.taskType as TaskType] ?? refuse('conditionMiss');
  mark(record, task, player);
  pay(player, task.rewardId);
}

// ---- chests

interface Chests {
  /**
   * One flag for each chest. The length also tells where the needs end in `row` and the contents
   * begin.
   */
  taken: Flag[];
  points: number;
  /** What each chest needs, and after that the rows of what is in them. */
  row: readonly number[];
}

/** Opens a chest for the player's points. The client shows at once what was in it. */
function openChest({ player, quiet, push }: Call, { taken, points, row }: Chests, sent: unknown): void {
  const index = whole(sent, 0, taken.length - 1);
  // This writes into the array of the record itself, which is how the opened chest gets
  // remembered.
  taken[index] = take(points, row[index], taken[index]);
  // With 5 chests, chest 2 needs row[2] points and holds what row[7] points to.
  const goods = (rowOf('t_itemLogic', row[taken.length + index])?.create ?? []) as Goods;
  quiet();
  player.give(goods);
  push(bag.itemRewardsShow, { [shown]: Object.fromEntries(goods) });
}

/** Answers with the fields of the tasks that have changed. */
const answer = (player: Player, work: (record: TaskRecord) => void) => ({ [taskData]: change(player, work) });

/** Pushes the fields of the tasks that have changed. */
function update({ player, push }: Call, work: (record: TaskRecord) => void): void {
  const news = change(player, work);
  // Steps that alter no field leave nothing to send.
  if (Object.keys(news).length > 0) push(cmdID.update, news);
}

/** Tasks of all kinds. They are counted from everything that players do. */
export const tasks: Feature = {
  deeds,

  entered({ player, push }) {
    const record = recordOf(player);
    creditFame(player.user, pointsClaimed(record));
    // Entering sends the whole record, since later pushes hold changed fields only.
    push(cmdID.update, record);
  },
  clockBack: ({ player, now }) =>
    bringBack(recordOf(player), now, field.refreshTime, field.wVitalityRefreshTime),
  newDay: (call) => update(call, (record) => renew(call.player, record, call.now)),
  counted: (call, steps) => update(call, (record) => count(call.player, record, steps)),

  answers: {
    a_task_taskAward: ({ player }, { taskId }) =>
      answer(player, (record) => claim(player, record, taskOf(whole(taskId)))),

    /** One of each chain, as the client shows them. */
    a_task_achieveTaskAwardAll: ({ player }) =>
      answer(player, (record) => {
        // The offered tasks are collected and tested before the first claim, so what `offerNext`
        // puts up meanwhile waits for another request.
        const offered = Object.values(record[field.tasks]).filter(Boolean).map(taskOf);
        for (const task of offered.filter((one) => canTake(player, record, one))) claim(player, record, task);
      }),

    a_task_getVitalityChest: (call, { index }) =>
      answer(call.player, ({ [field.vitality]: points, [field.vitalityChests]: taken }) =>
        openChest(call, { taken, points, row: parameters[id_c_game.vitalityCfg] as number[] }, index),
      ),

    a_task_getWeekVitalityChest: (call, { index }) =>
      answer(call.player, ({ [field.wVitality]: points, [field.wVitalityChests]: taken }) =>
        openChest(call, { taken, points, row: parameters[id_c_game.weekVitalityCfg] as number[] }, index),
      ),

    a_task_ratifyEntrust: ({ player, now }, { index }) =>
      answer(player, (record) => {
        const entrusts = record[field.entrustTasks];
        const { taskIds = [] } = rowOf('c_entrust', whole(index)) ?? refuse('paramsError');
        // Entrusts go strictly in order. With two in the list only index 2 passes, and only once
        // the second is done. With none, `at(-1)` is undefined, which is not 0, so index 0 passes.
        const isNext = index === entrusts.length && entrusts.at(-1)?.isDone !== 0;
        if (!isNext) refuse('conditionMiss');
        // Each task starts from what the player has already done today, not from zero.
        entrusts.push({ tasks: taskIds.map((id) => [id, doneToday(player, id, now), 0]), isDone: 0 });
        count(player, record);
      }),

    a_task_receiveEntrustAward: ({ player }, { index }) =>
      answer(player, (record) => {
        const entrust = record[field.entrustTasks][whole(index)] ?? refuse('conditionMiss');
        if (entrust.isDone) refuse('hasReward');
        // The rewards of the single tasks must all be taken before that of the entrust.
        if (!entrust.tasks.every(([, , isTaken]) => isTaken)) refuse('conditionMiss');
        // This also lets the next entrust be taken on.
        entrust.isDone = 1;
        pay(player, rowOf('c_entrust', index as number)?.rewardId);
      }),
  },
};

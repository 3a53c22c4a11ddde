import { parameters, rowOf, rowsOf } from '../../../content/data';
import { spItemIdKey } from '../../../src/defs/enums/items';
import { entrustTaskTypeKey as entrust, taskTypeKey as kind } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { NamedRow } from '../../../src/defs/tables/namedRows';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { timesDone } from '../../players/countDeeds';
import type { Deed, Steps } from '../../players/Deed';
import { goodsOfReward } from '../../players/goods';
import { changed } from '../../players/news';
import { isOpen } from '../../players/openings';
import type { Player } from '../../players/Player';
import type { ById } from '../../players/records';
import { refuse } from '../../services/refuse';
import { isSameDay, isSameWeek } from '../../services/serverDay';
import { deeds } from './deeds';
import { keepsake } from '../Feature';

export type Task = NamedRow<'c_task'>;
export type Flag = 0 | 1;

const field = dsConsts.TaskEntity;

export interface Entrust {
  tasks: [id: number, progress: number, isTaken: Flag][];
  isDone?: Flag;
}

/** As the client keeps it too. */
export interface TaskRecord {
  [field.dailyTasks]: ById<[progress: number, isTaken: Flag]>;
  [field.vitality]: number;
  [field.vitalityChests]: Flag[];
  [field.refreshTime]: number;
  /** The achievement on offer by what it asks for, 0 after the last one. */
  [field.tasks]: ById<number>;
  [field.tasksValue]: ById<number>;
  [field.doneTasks]: ById<number>;
  [field.weekTasks]: ById<[progress: number, isTaken: Flag, target: number]>;
  [field.wVitality]: number;
  [field.wVitalityChests]: Flag[];
  [field.wVitalityRefreshTime]: number;
  [field.entrustTasks]: Entrust[];
}

export const recordOf = keepsake<TaskRecord>('tasks', () => ({
  [field.dailyTasks]: {},
  [field.vitality]: 0,
  [field.vitalityChests]: [],
  [field.refreshTime]: 0,
  [field.tasks]: {},
  [field.tasksValue]: {},
  [field.doneTasks]: {},
  [field.weekTasks]: {},
  [field.wVitality]: 0,
  [field.wVitalityChests]: [],
  [field.wVitalityRefreshTime]: 0,
  [field.entrustTasks]: [],
}));

/** The task that is fulfilled by fulfilling all others of the week. */
const ALL_OF_THE_WEEK = 5_000_007;

export const taskOf = (id: number | string): Task => rowOf('c_task', Number(id)) ?? refuse('paramsError');
const targetOf = (id: number | string): number => taskOf(id).targetValue ?? 0;

const between = (first = 0, last = -1): number[] =>
  Array.from({ length: last - first + 1 }, (_, i) => first + i);
const DAILY = between(parameters[id_c_game.dailyTasksCfg]?.[0], parameters[id_c_game.dailyTasksCfg]?.[1]);
const WEEKLY = between(parameters[id_c_game.weekTasksCfg]?.[3], parameters[id_c_game.weekTasksCfg]?.[4]);

/** Achievements that ask for the same follow one another by their ids. */
const CHAINS = new Map<number, number[]>();
for (const { id, taskType, cTaskType = 0 } of rowsOf('c_task')) {
  if (taskType === kind.honor) CHAINS.set(cTaskType, [...(CHAINS.get(cTaskType) ?? []), id]);
}

/** The player is to beat a stage's boss now: of an entrust's tasks only the first open one can be worked on. */
export function isSentToBoss(player: Player): boolean {
  const tasks = recordOf(player)[field.entrustTasks].at(-1)?.tasks ?? [];
  const [id, value] = tasks.find(([, , isTaken]) => !isTaken) ?? [];
  return id !== undefined && taskOf(id).cTaskType === entrust.normalBoss && value! < targetOf(id);
}

/** Works on the player's tasks, and gives the fields that are new by that. */
export function change(player: Player, work: (record: TaskRecord) => void): Partial<TaskRecord> {
  const record = recordOf(player);
  const before = structuredClone(record);
  work(record);
  return changed(before, record);
}

// ---- a new day, a new week

/** A daily task is offered when the player can do it. */
function canBeDone(player: Player, id: number): boolean {
  const deed = [...player.rules.deeds.keys()].find(({ task }) => task === taskOf(id).cTaskType);
  // What is only reached is not done again on each day.
  if (!deed || (deed.reached && !deed.total && !deed.done)) return false;
  if (deed.left && deed.left(player) < targetOf(id)) return false;
  return !deed.opening || isOpen(player, deed.opening);
}

/** Tasks join the day as soon as they can be done. */
function offerDaily(player: Player, record: TaskRecord): void {
  const offered = record[field.dailyTasks];
  for (const id of DAILY) if (!(id in offered) && canBeDone(player, id)) offered[id] = [0, 0];
}

/** Begins the tasks of a new day or week. A new day itself is a deed. */
export function renew(player: Player, record: TaskRecord, now: number): void {
  if (!isSameWeek(record[field.wVitalityRefreshTime], now)) {
    record[field.weekTasks] = Object.fromEntries(WEEKLY.map((id) => [id, [0, 0, targetOf(id)]]));
    record[field.wVitality] = 0;
    record[field.wVitalityChests] = [0, 0];
    record[field.wVitalityRefreshTime] = now;
  }
  if (isSameDay(record[field.refreshTime], now)) return;
  record[field.dailyTasks] = {};
  offerDaily(player, record);
  record[field.vitality] = 0;
  record[field.vitalityChests] = [0, 0, 0, 0, 0];
  record[field.refreshTime] = now;
  player.did(deeds.login);
}

// ---- counting

/** An update may have taken tasks out of the game, or given them other ids. */
function forgetGone(record: TaskRecord): void {
  const isGone = (id: number): boolean => !rowOf('c_task', id);
  for (const entries of [record[field.dailyTasks], record[field.weekTasks]]) {
    for (const id of Object.keys(entries).map(Number)) if (isGone(id)) delete entries[id];
  }
  const entrust = record[field.entrustTasks].at(-1);
  if (entrust) entrust.tasks = entrust.tasks.filter(([id]) => !isGone(id));
}

function countDeed(record: TaskRecord, { task, entrust }: Deed, steps: number, reached?: number): void {
  const goOn = (value: number, id: number | string): number => Math.min(value + steps, targetOf(id));
  for (const entries of steps > 0 ? [record[field.dailyTasks], record[field.weekTasks]] : []) {
    for (const [id, entry] of Object.entries(entries)) {
      if (taskOf(id).cTaskType === task) entry[0] = goOn(entry[0], id);
    }
  }
  if (task !== undefined && CHAINS.has(task)) {
    const values = record[field.tasksValue];
    values[task] = reached ?? (values[task] ?? 0) + steps;
  }
  for (const entry of record[field.entrustTasks].at(-1)?.tasks ?? []) {
    const [id, value] = entry;
    if (taskOf(id).cTaskType !== entrust) continue;
    entry[1] = reached === undefined ? goOn(value, id) : Math.min(reached, targetOf(id));
  }
}

/** Much can be done only a few times a day, so an entrust also counts what the player did before he accepted it. */
export function doneToday(player: Player, id: number, now: number): number {
  const { cTaskType } = taskOf(id);
  const deed = [...player.rules.deeds.keys()].find(({ entrust }) => entrust === cTaskType);
  return deed?.isTallied ? Math.min(timesDone(player, deed, now), targetOf(id)) : 0;
}

/** What an update has made easier is so at once; what it has made harder waits for the next week. */
function countWeek({ [field.weekTasks]: week }: TaskRecord): void {
  for (const [id, entry] of Object.entries(week)) entry[2] = Math.min(entry[2], targetOf(id));
  const { [ALL_OF_THE_WEEK]: all, ...others } = week;
  if (all) all[0] = Object.values(others).filter(([value, , target]) => value >= target).length;
  // Clients offer the prize of the task that counts all others only at exactly its target.
  for (const entry of Object.values(week)) entry[0] = Math.min(entry[0], entry[2]);
}

/** The next achievement of each chain. */
export function offerNext(record: TaskRecord): void {
  record[field.tasks] = {};
  for (const [type, chain] of CHAINS) {
    const done = record[field.doneTasks][type] ?? 0;
    record[field.tasks][type] = chain.find((id) => id > done) ?? 0;
  }
}

/** The points of all achievements that the player has claimed. */
export function pointsClaimed({ [field.doneTasks]: done }: TaskRecord): number {
  const claimed = [...CHAINS].flatMap(([type, chain]) => chain.filter((id) => id <= (done[type] ?? 0)));
  const goods = claimed.flatMap((id) => goodsOfReward(rowOf('c_reward', taskOf(id).rewardId ?? 0)!));
  return goods.reduce((sum, [item, count]) => (item === spItemIdKey.achieve ? sum + count : sum), 0);
}

/** Brings all tasks in line with what the player is and has done. */
export function count(player: Player, record: TaskRecord, steps?: Steps): void {
  forgetGone(record);
  offerDaily(player, record);
  for (const deed of player.rules.deeds.keys()) {
    countDeed(record, deed, steps?.get(deed) ?? 0, deed.reached?.(player));
  }
  countWeek(record);
  offerNext(record);
}

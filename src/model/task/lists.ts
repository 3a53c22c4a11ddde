/*
 * Collects, sorts and claims the tasks of the day, of the week and the achievements. Ids come from
 * the stored record or from ranges in the tables, getTaskOpt turns them into what is shown, and
 * one comparison orders all the lists. A single claim is checked against the task's state before
 * it is sent. Its answer is stored first, and then the fields that it brought decide which values
 * are published.
 */
import type { PlainRecord } from '../../core/base/values';
import { Game } from '../../core/app/Game';
import type { Feature } from '../../core/model/Feature';
import { CommonState } from '../../defs/consts/states';
import { prop_AchieveEntity } from '../../defs/models/achieveEntity';
import type { ValueName } from '../../defs/models/tables';
import { cmdID, prop_TaskEntity as key } from '../../defs/models/taskEntity';
import { getItemById } from '../../defs/tables/access';
import {
  c_task_priority,
  c_task_showLvl,
  cfg_c_game,
  cfg_c_task,
  cfg_t_achieve,
  t_achieve_achieveLvl,
} from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode } from '../../defs/tables/rowIds';
import type { TaskEntity } from './TaskEntity';
import type { TaskOpt } from './records';

/** Sorted first once it can be claimed. */
const FIRST = 1_000_001;

const isFirst = ({ taskId, rewardState }: TaskOpt): boolean =>
  taskId === FIRST && rewardState === CommonState.reward_can;

/** What can be claimed comes first, what was claimed comes last. */
function inOrder(a: TaskOpt, b: TaskOpt): number {
  // The subtraction relies on the numbers of the reward states, which rise from claimable over not
  // yet to taken. A result of 0 falls through to the next rule.
  const first = Number(isFirst(b)) - Number(isFirst(a)) || a.rewardState - b.rewardState;
  if (first) return first;
  const [tierA, tierB] = [a, b].map(({ taskInfo }) => taskInfo[c_task_showLvl] ?? 0);
  // Higher tiers come first, and a task without a tier counts as 0 and follows those that have
  // one. Priority is used when neither has a tier, and it rises: 2 stands before 4.
  if (tierA || tierB) return tierB - tierA;
  return (a.taskInfo[c_task_priority] ?? 0) - (b.taskInfo[c_task_priority] ?? 0);
}

/** The tasks of these ids that the tables know, as they are shown. */
export const taskList = (tasks: TaskEntity, ids: readonly number[]): TaskOpt[] =>
  ids.flatMap((id) => tasks.getTaskOpt(id) ?? []).sort(inOrder);

/**
 * Both ends are included: 1 and 3 give 1, 2, 3. With the defaults the length is 0, so a missing
 * table row gives an empty list.
 */
const between = (first = 0, last = -1): number[] =>
  Array.from({ length: last - first + 1 }, (_, i) => first + i);

export function dailyIds(tasks: TaskEntity): number[] {
  const range = getItemById(cfg_c_game, id_c_game.dailyTasksCfg);
  // Today's record names its own tasks. Otherwise the whole range of the table is listed, without
  // progress, because dailyEntries is empty then.
  return tasks.isToday ? Object.keys(tasks.dailyEntries).map(Number) : between(range?.[0], range?.[1]);
}

export function weekIds(): number[] {
  const range = getItemById(cfg_c_game, id_c_game.weekTasksCfg);
  // The range of the week sits in the fourth and fifth cells. Unlike the daily ids it does not
  // depend on the record.
  return between(range?.[3], range?.[4]);
}

/** Achievements appear with the player's tier, and leave when they were claimed. */
export function achievementList(tasks: TaskEntity): TaskOpt[] | undefined {
  const step = Game.getEntity('achieveEntity').get<number>(prop_AchieveEntity.achieveLvl) ?? 0;
  const row = getItemById(cfg_t_achieve, step);
  // The result is undefined here and not an empty list, so callers need a fallback, as
  // checkAchievementReceive has with its ?? false.
  if (!row) return undefined;
  // At tier 1 a task with showLvl 1 is shown and one with 2 waits. An id without a row passes here
  // as 0 and drops out in taskList.
  const isShown = (id: number): boolean =>
    (getItemById(cfg_c_task, id)?.[c_task_showLvl] ?? 0) <= (row[t_achieve_achieveLvl] ?? 0);
  const offered = Object.values(tasks.get<Record<string, number>>(key.tasks) ?? {});
  return taskList(tasks, offered.filter(isShown)).filter(
    ({ rewardState }) => rewardState !== CommonState.reward_already,
  );
}

/** What shows a field of the record. The chests wait for the tasks of the day. */
const SHOWN: readonly (readonly [field: number, ...values: ValueName<'taskEntity'>[]])[] = [
  [key.dailyTasks, 'cp_dailyTaskList', 'cp_dailyBox', 'cp_weekBox'],
  [key.vitality, 'cp_dailyBox'],
  [key.wVitality, 'cp_weekBox'],
  [key.doneTasks, 'cp_achieveTaskList'],
  [key.entrustTasks, 'cp_urgentTaskList'],
  [key.weekTasks, 'cp_weekTask'],
];

/** Tasks of the day, of the week, and achievements. */
export const lists = {
  values: {
    cp_dailyTaskList: (tasks: TaskEntity) => tasks.getDailyTaskList(),
    cp_weekTask: (tasks: TaskEntity) => tasks.getWeekTaskList(),
    cp_achieveTaskList: (tasks: TaskEntity) => tasks.getAchievementTaskList(),
  },

  commands: {
    [cmdID.taskAward]: (tasks: TaskEntity, { taskId }: { taskId: number }) => {
      // A task that getTaskOpt does not know has no state and ends in the last branch, with
      // conditionMiss.
      const state = tasks.getTaskOpt(taskId)?.rewardState;
      if (state === CommonState.reward_can) tasks.ask(cmdID.taskAward, 'a_task_taskAward', { taskId });
      else if (state === CommonState.reward_already) tasks.error(id_c_msgCode.hasReward);
      else tasks.error(id_c_msgCode.conditionMiss);
    },
    [cmdID.achieveTaskAwardAll]: (tasks: TaskEntity) =>
      tasks.ask(cmdID.achieveTaskAwardAll, 'a_task_achieveTaskAwardAll', {}),
    // Sends the same request as taskAward under a command id of its own, without looking at the
    // state first.
    [cmdID.guideTaskAward]: (tasks: TaskEntity, { taskId }: { taskId: number }) =>
      tasks.ask(cmdID.guideTaskAward, 'a_task_taskAward', { taskId }),
  },

  answers: {
    [cmdID.getInfo]: (tasks: TaskEntity, record?: PlainRecord) => tasks.init(record),
    [cmdID.update]: (tasks: TaskEntity, record?: PlainRecord) => {
      // The record must be stored before the values are published, since the lists are computed
      // from it.
      tasks.init(record);
      tasks.publish('cp_achieveTaskList');
      tasks.publish('cp_dailyTaskList');
      tasks.publish('cp_urgentTaskList');
      tasks.publish('cp_weekTask');
    },

    /** Several claims may be on their way, so the task is read from the answer. */
    [cmdID.taskAward]: (tasks: TaskEntity, answer?: PlainRecord) => {
      const changed = tasks.keep(answer);
      // Fields that the answer leaves out publish nothing. Daily tasks and vitality together name
      // cp_dailyBox twice; the Set publishes it once and keeps the order of SHOWN.
      const shown = SHOWN.flatMap(([field, ...values]) => (field in changed ? values : []));
      for (const value of new Set(shown)) tasks.publish(value);
      if (key.weekTasks in changed) showOffers();
    },
    [cmdID.achieveTaskAwardAll]: (tasks: TaskEntity, answer?: PlainRecord) => {
      tasks.keep(answer);
      tasks.publish('cp_achieveTaskList');
    },
    // The void drops the record that keep returns, so this handler hands nothing on.
    [cmdID.guideTaskAward]: (tasks: TaskEntity, answer?: PlainRecord) => void tasks.keep(answer),
  },
} satisfies Feature<'taskEntity'>;

/** The tasks of the week stand among the offers too. */
function showOffers(): void {
  // This value belongs to activityEntity, so publishing on the task model does not reach it.
  Game.getEntity('activityEntity').publish('cp_youxuan_showList');
}

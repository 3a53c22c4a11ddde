import { CommonState } from '../../defs/consts/states';
import { taskTypeKey, type TaskType } from '../../defs/enums/tasks';
import type { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { prop_TaskEntity as key } from '../../defs/models/taskEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  c_task_cTaskType,
  c_task_guideId,
  c_task_id,
  c_task_rewardId,
  c_task_targetValue,
  c_task_taskType,
  cfg_c_reward,
  cfg_c_task,
} from '../../defs/tables/columns';
import { createRewardItems, getRewardItems, type RewardItem } from '../../rules/item/rewards';
import type { TaskEntity } from './TaskEntity';

/** What the server keeps of a daily or weekly task. */
export type TaskEntry = readonly [progress: number, isTaken: number, target?: number];

/** A task as the screens show it. They may mark it with their red dots. */
export interface TaskOpt {
  taskId: number;
  /** `CommonState.reward_…` */
  rewardState: number;
  taskInfo: Row<'c_task'>;
  type: number;
  /** What it counts. */
  subType: number;
  value: number;
  targetValue: number;
  guideId: number;
  /** Counts by item, and the same as a list. */
  reward: Record<string, number>;
  rewardArr: RewardItem[];
  /** Place in its entrust. */
  index?: number;
  [dot.rd_default1]?: boolean;
  [dot.rd_default2]?: boolean;
}

interface Progress {
  value: number;
  isTaken: boolean;
  target?: number;
  /** Has to be met exactly. */
  isExact?: boolean;
}

/** It counts the other tasks of the week. */
const ALL_OF_THE_WEEK = 5_000_007;

const progressOf = ([value, isTaken, target]: TaskEntry, more?: Partial<Progress>): Progress => ({
  value,
  isTaken: Boolean(isTaken),
  ...(target !== undefined && { target }),
  ...more,
});

type ById<T> = Readonly<Record<string, T | undefined>>;

/** Tasks of one kind form a chain; their rewards are taken one after the other. */
function inChain(tasks: TaskEntity, row: Row<'c_task'>): Progress {
  const kind = row[c_task_cTaskType] ?? 0;
  return {
    value: tasks.get<ById<number>>(key.tasksValue)?.[kind] ?? 0,
    isTaken: (tasks.get<ById<number>>(key.doneTasks)?.[kind] ?? 0) >= row[c_task_id],
  };
}

const PROGRESS: { readonly [T in TaskType]?: (tasks: TaskEntity, row: Row<'c_task'>) => Progress } = {
  [taskTypeKey.daily]: (tasks, { [c_task_id]: id }) => progressOf(tasks.dailyEntries[id] ?? [0, 0]),
  [taskTypeKey.week]: (tasks, { [c_task_id]: id }) =>
    progressOf(tasks.weekEntries[id] ?? [0, 0, 1], { isExact: id === ALL_OF_THE_WEEK }),
  [taskTypeKey.entrust]: (tasks, { [c_task_id]: id }) => {
    const [, value = 0, isTaken = 0] = tasks.curEntrust?.tasks.find(([taskId]) => taskId === id) ?? [];
    return progressOf([value, isTaken]);
  },
};

function stateOf({ value, isTaken, isExact }: Progress, target: number): number {
  if (isTaken) return CommonState.reward_already;
  const isReached = isExact ? value === target : value >= target;
  return isReached ? CommonState.reward_can : CommonState.reward_cannot;
}

/** The task with its reward and how far it is; nothing for an id that no table knows. */
export function taskOpt(tasks: TaskEntity, taskId: number): TaskOpt | undefined {
  const taskInfo = getItemById(cfg_c_task, taskId);
  if (!taskInfo) return undefined;
  const type = taskInfo[c_task_taskType] ?? 0;
  const progress = (PROGRESS[type as TaskType] ?? inChain)(tasks, taskInfo);
  const targetValue = progress.target ?? taskInfo[c_task_targetValue] ?? 0;
  const reward = getRewardItems(getItemById(cfg_c_reward, taskInfo[c_task_rewardId] ?? 0));
  return {
    taskId,
    rewardState: stateOf(progress, targetValue),
    taskInfo,
    type,
    subType: taskInfo[c_task_cTaskType] ?? 0,
    value: progress.value,
    targetValue,
    guideId: taskInfo[c_task_guideId] ?? 0,
    reward,
    rewardArr: createRewardItems(reward),
  };
}

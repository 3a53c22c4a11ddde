/*
 * Follows the commissions that a player gets in sequence and shapes them for the screens. The
 * position of a record in entrustTasks is its entrust id, so the length of that list and the
 * isDone of its last record tell which entrust is current. The states are not stored but derived
 * from the table and these records. The commands that reach the server do so without checking the
 * state here, and their answers store the record before anything is read from it.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { CommonState } from '../../defs/consts/states';
import type { MemberOf } from '../../defs/enums/members';
import { cmdID } from '../../defs/models/taskEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  c_entrust_describe,
  c_entrust_rewardId,
  c_entrust_title,
  c_reward_rewardItems,
  cfg_c_entrust,
  cfg_c_reward,
} from '../../defs/tables/columns';
import { obj2KVArr } from '../../defs/util/items';
import { getItemData, type ItemData } from '../../rules/item/ItemData';
import { cellText } from '../../rules/text/cellText';
import { player } from '../player';
import type { TaskEntity } from './TaskEntity';
import type { TaskOpt } from './records';

/** An entrust from the moment in which it is accepted, as the server keeps it. */
export interface EntrustRecord {
  tasks: readonly (readonly [taskId: number, progress: number, isTaken: number])[];
  isDone?: number;
}

export const EntrustState = { none: 0, offered: 1, running: 2, done: 3, rewarded: 4 } as const;
export type EntrustState = MemberOf<typeof EntrustState>;

/** The entrust of the moment for the screens. */
export interface UrgentEntrust {
  /** -1 when there is none; then the other fields are missing. */
  entrustId: number;
  c_entrust_row?: Row<'c_entrust'>;
  /** One item of the reward, and its count. */
  rewardItemData?: ItemData | null;
  itemNum?: number;
  /** The rest comes once it is accepted. */
  hasApprove?: boolean;
  taskList?: TaskOpt[];
  doneNum?: number;
  isTaskDone?: boolean;
  curTask?: TaskOpt | null;
}

export interface UrgentStory {
  entrustId: number;
  title: string;
  artical: string;
  state: EntrustState;
}

/**
 * It also works as an index: entrustTasks[-1] is undefined, so curEntrust is undefined when there
 * is no entrust.
 */
const NONE = -1;

const rowOf = (entrustId: number): Row<'c_entrust'> | null => getItemById(cfg_c_entrust, entrustId);

/**
 * Two records give 2 when the second is done and 1 while it is not. An id that the table lacks
 * becomes -1, but the starting 0 is returned without that lookup.
 */
export function openEntrustId({ entrustTasks }: TaskEntity): number {
  if (entrustTasks.length === 0) return 0;
  const id = entrustTasks.length - (entrustTasks.at(-1)!.isDone ? 0 : 1);
  return rowOf(id) ? id : NONE;
}

export function entrustState({ entrustTasks }: TaskEntity, entrustId: number): EntrustState {
  const record = entrustTasks[entrustId];
  // The table is asked before the record, so an id past the last entrust is none and not offered.
  if (!rowOf(entrustId)) return EntrustState.none;
  if (!record) return EntrustState.offered;
  if (record.isDone) return EntrustState.rewarded;
  // For an empty list every gives true, so a record without tasks counts as done.
  return record.tasks.every(([, , isTaken]) => isTaken) ? EntrustState.done : EntrustState.running;
}

const isTaken = ({ rewardState }: TaskOpt): boolean => rewardState === CommonState.reward_already;

const tasksOf = (tasks: TaskEntity): TaskOpt[] =>
  (tasks.curEntrust?.tasks ?? []).flatMap(([taskId], index) => {
    // The index is the place in the server's record, not in the returned list: if the second of
    // three ids is unknown, the other two keep 0 and 2.
    const task = tasks.getTaskOpt(taskId);
    return task ? [{ ...task, index }] : [];
  });

/** The first task whose reward is still to be taken. */
export const firstOpen = (tasks: TaskEntity): TaskOpt | null =>
  tasksOf(tasks).find((task) => !isTaken(task)) ?? null;

function urgentEntrust(tasks: TaskEntity): UrgentEntrust | undefined {
  // checkUrgentApprove and getCurUrgentTask make the same guide check, so all three agree that
  // there is no entrust during the guide.
  const entrustId = player().isBeforeLastForceGuide() ? NONE : tasks.getCurUrgentEntrustId();
  if (entrustId === NONE) return { entrustId };
  const row = rowOf(entrustId);
  // Can happen for id 0, which openEntrustId returns without a lookup while there are no records.
  if (!row) return undefined;
  const items = getItemById(cfg_c_reward, row[c_entrust_rewardId] ?? 0)?.[c_reward_rewardItems];
  const [itemId = 0, itemNum = 0] = obj2KVArr(items ?? {}) ?? [];
  const hasApprove = tasks.curEntrust !== undefined;
  const offer = { entrustId, c_entrust_row: row, rewardItemData: getItemData(itemId), itemNum, hasApprove };
  if (!hasApprove) return offer;
  const all = tasksOf(tasks);
  // filter keeps the order of the record, so open[0] is the same task that firstOpen finds.
  const open = all.filter((task) => !isTaken(task));
  const done = all.filter(isTaken);
  return {
    ...offer,
    taskList: [...open, ...done],
    doneNum: done.length,
    isTaskDone: open.length === 0,
    curTask: open[0] ?? null,
  };
}

function urgentStory(tasks: TaskEntity, { entrustId }: { entrustId?: number }): UrgentStory | undefined {
  // An id of 0 is valid, so this must be ?? and not ||, which would replace it with the current
  // id.
  const id = entrustId ?? tasks.getCurUrgentEntrustId();
  const row = rowOf(id);
  if (!row) return undefined;
  const title = `《${cellText(row[c_entrust_title])}》`;
  return {
    entrustId: id,
    title,
    artical: cellText(row[c_entrust_describe]),
    state: tasks.getEntrustStateById(id),
  };
}

/** Commissions that come one after the other. */
export const entrusts = {
  values: { cp_urgentTaskList: urgentEntrust, cp_urgentAccept: urgentStory },

  commands: {
    [cmdID.approveUrgentEntrust]: (tasks: TaskEntity, { id: index }: { id: number }) =>
      tasks.ask(cmdID.approveUrgentEntrust, 'a_task_ratifyEntrust', { index }),
    [cmdID.getUrgentEntrustReward]: (tasks: TaskEntity, { id: index }: { id: number }) =>
      tasks.ask(cmdID.getUrgentEntrustReward, 'a_task_receiveEntrustAward', { index }),
    // Answered from the stored record, without a request to the server.
    [cmdID.getCurUrgentEntrustId]: (tasks: TaskEntity) => ({ curUrgentId: tasks.getCurUrgentEntrustId() }),
  },

  answers: {
    [cmdID.approveUrgentEntrust]: (tasks: TaskEntity, answer?: PlainRecord) => {
      tasks.keep(answer);
      return { success: true };
    },
    [cmdID.getUrgentEntrustReward]: (tasks: TaskEntity, answer?: PlainRecord) => {
      tasks.keep(answer);
      tasks.publish('cp_urgentTaskList');
      // After keep the rewarded entrust is already behind: with record 0 done, entrustId is 1,
      // hasApprove is false and curEntrustId is 0, the one just rewarded.
      return {
        success: true,
        entrustId: tasks.getCurUrgentEntrustId(),
        hasApprove: tasks.curEntrust !== undefined,
        curEntrustId: tasks.entrustTasks.length - 1,
      };
    },
  },
} satisfies Feature<'taskEntity'>;

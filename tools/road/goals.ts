/*
 * Turns the raw task records of a player into goals that the errands can ask for progress,
 * completion and award. Entrusts and renewed tasks are stored in different shapes, and both pass
 * through goal.
 */
import { recordOf, type Task, taskOf } from '../../server/features/task/taskRecord';
import type { Player } from '../../server/players/Player';
import { dsConsts } from '../../src/defs/protocol/dsConsts';

const field = dsConsts.TaskEntity;

/** A task as it stands for the player. */
export interface Goal {
  task: Task;
  progress: number;
  isDone: boolean;
  isTaken: boolean;
}

function goal(id: number | string, progress: number, isTaken: number): Goal {
  const task = taskOf(id);
  // A task without a target counts as done from the start. With a target of 5, progress 4 is open
  // and 5 is done.
  return { task, progress, isDone: progress >= (task.targetValue ?? 0), isTaken: isTaken === 1 };
}

export const entrustsOf = (player: Player) => recordOf(player)[field.entrustTasks];

/**
 * The last entrust in the list is the current one. Without any entrust the result is an empty
 * list.
 */
export const entrustGoals = (player: Player): Goal[] =>
  (entrustsOf(player).at(-1)?.tasks ?? []).map(([id, progress, isTaken]) => goal(id, progress, isTaken));

/** Those of the day and of the week. */
export function renewedGoals(player: Player): Goal[] {
  const record = recordOf(player);
  return [record[field.dailyTasks], record[field.weekTasks]].flatMap((entries) =>
    Object.entries(entries).map(([id, [progress, isTaken]]) => goal(id, progress, isTaken)),
  );
}

/** The entrust's task that he works on. */
export const nextTask = (player: Player): Task | undefined =>
  entrustGoals(player).find(({ isDone }) => !isDone)?.task;

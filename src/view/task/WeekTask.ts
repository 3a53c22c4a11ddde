/*
 * Shows the tasks of the week, with those already claimed at the end. Opening and refreshing make
 * the same request; the answer fills the list through cp_weekTask, which then asks for the dots of
 * its rows.
 */
import { getEntityInfo, getEntityPoint } from '../../core/model/commands';
import { CommonState } from '../../defs/consts/states';
import { prop_PointEntity } from '../../defs/models/pointEntity';
import { prop_TaskEntity } from '../../defs/models/taskEntity';
import { screens } from '../../defs/screens/screens';
import type { TaskOpt } from '../../model/task/records';
import { WeekTaskUI } from '../../ui/activity';
import { markRows } from '../../widgets/controls/rows';

const isClaimed = ({ rewardState }: TaskOpt): number => Number(rewardState === CommonState.reward_already);

/** The mercenaries' tasks of the week. */
export class WeekTask extends WeekTaskUI {
  static url = screens.WeekTask.url;
  static info = screens.WeekTask.info;

  override onAwake(): void {
    this.watch('taskEntity', prop_TaskEntity);
    this.watch('pointEntity', prop_PointEntity);
  }

  /** The list is the same for every activity that leads here. */
  override onOpened(_activityId?: number): void {
    this.onRefresh();
  }
  override onRefresh(): void {
    getEntityInfo('taskEntity', 'cp_weekTask');
  }

  set cp_weekTask(tasks: TaskOpt[]) {
    // Claimed tasks count 1 and the others 0. The sort is stable, so both groups keep their order,
    // and toSorted leaves the received array unchanged.
    this.m_list_EmployTask.array = tasks.toSorted((one, other) => isClaimed(one) - isClaimed(other));
    getEntityPoint(['rd_weekTaskList']);
  }

  set rd_weekTaskList(dots: boolean[]) {
    markRows(this.m_list_EmployTask, dots);
  }
}

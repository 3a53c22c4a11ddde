/*
 * Shows the plan's tasks and gifts, and finds which gifts the player's points have opened. One
 * kind of task depends on another activity, the pool lottery, which is looked up in the activity
 * entity whenever the display data is read.
 */
import { Game } from '../../../core/app/Game';
import { newDate } from '../../../core/base/serverClock';
import { newActivityTypeKey } from '../../../defs/enums/activities';
import { activityTaskTypeKey } from '../../../defs/enums/tasks';
import { ActivityBase } from '../ActivityBase';
import { itemRows } from '../goods';
import { openTargets } from './targets';

/** Gifts for the points that tasks bring. */
export class FitPlan extends ActivityBase<'fitPlan'> {
  override get showData() {
    const pool = Game.getEntity('activityEntity').getActivityByType(newActivityTypeKey.poolLottery);
    // Drawing in the pool lottery is a task only while that runs.
    for (const task of this.actData.task) {
      if (task.type !== activityTaskTypeKey.dianaActNum) continue;
      // Milliseconds, written into the activity's own task row, so the value is as old as the last
      // read of showData.
      task.leftTime = pool ? pool.endTime.getTime() - newDate().getTime() : 0;
    }
    return { ...super.showData, itemCfg: itemRows(...this.actData.itemsArr) };
  }
  override getList(): boolean[] {
    return openTargets(this.actData.paras, this.userActivity?.num, this.userActivity?.rewards);
  }
}

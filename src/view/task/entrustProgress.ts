import { CommonState } from '../../defs/consts/states';
import { entrustTaskTypeKey } from '../../defs/enums/tasks';
import { UrgentTaskList } from '../../defs/screens/statics';
import type { TaskOpt } from '../../model/task/records';
import { STAGE_BASE } from '../../rules/copies';
import { formatByWan } from '../../rules/text/numbers';

/** How far a task of an entrust is, such as 3/5. Some are only done or not done. */
export function entrustProgress({ subType, rewardState, value, targetValue }: TaskOpt): string {
  if (UrgentTaskList.spTaskCfg.has(subType)) {
    return rewardState === CommonState.reward_cannot ? '0/1' : '1/1';
  }
  // Stages are named by their copies.
  const first = subType === entrustTaskTypeKey.normalBoss ? STAGE_BASE : 0;
  return [value, targetValue].map((one) => formatByWan(Math.max(0, one - first))).join('/');
}

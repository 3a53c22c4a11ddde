import type { NodeClass } from '../../platform/layout/ClassRegistry';
import { Achievement } from './Achievement';
import { AchievementDetail } from './AchievementDetail';
import { AchieveSkill } from './AchieveSkill';
import { TaskItem } from './TaskItem';
import { TaskMain } from './TaskMain';
import { UrgentTaskAccept } from './UrgentTaskAccept';
import { UrgentTaskItem } from './UrgentTaskItem';
import { UrgentTaskList } from './UrgentTaskList';
import { UrgentTaskSucc } from './UrgentTaskSucc';

/** Tasks, entrusts and achievements. */
export const taskClasses: Readonly<Record<string, NodeClass>> = {
  Achievement,
  AchievementDetail,
  AchieveSkill,
  TaskItem,
  TaskMain,
  UrgentTaskAccept,
  UrgentTaskItem,
  UrgentTaskList,
  UrgentTaskSucc,
};

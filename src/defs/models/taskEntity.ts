// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  update: 'cmd_task_update', // push
  getInfo: 'cmd_task_getInfo', // push
  taskAward: 'cmd_task_taskAward',
  achieveTaskAwardAll: 'cmd_task_achieveTaskAwardAll',
  guideTaskAward: 'cmd_task_guideTaskAward',
  getVitalityChest: 'cmd_task_getVitalityChest',
  getWeekVitalityChest: 'cmd_task_getWeekVitalityChest',
  approveUrgentEntrust: 'cmd_task_approveUrgentEntrust',
  getUrgentEntrustReward: 'cmd_task_getUrgentEntrustReward',
  getCurUrgentEntrustId: 'cmd_task_getCurUrgentEntrustId', // local
} as const;

/**
 * Daily and weekly values have separate numbers: `vitality` is 4 and `wVitality` 13,
 * `vitalityChests` 5 and `wVitalityChests` 14. Three refresh times stand side by side too, at 6,
 * 11 and 15, so take care which one is read. Plain fields count from 1, so 16 is `heroTasks` here
 * but `bag` in the bag table.
 */
export const prop_TaskEntity = {
  id: 1,
  userId: 2,
  dailyTasks: 3,
  vitality: 4,
  vitalityChests: 5,
  refreshTime: 6,
  tasks: 7,
  tasksValue: 8,
  doneTasks: 9,
  weekTasks: 10,
  weekRefreshTime: 11,
  guideDoneTasks: 12,
  wVitality: 13,
  wVitalityChests: 14,
  wVitalityRefreshTime: 15,
  heroTasks: 16,
  entrustTasks: 17,
  cp_achieveTaskList: 1001,
  cp_dailyTaskList: 1010,
  cp_dailyBox: 1011,
  cp_weekBox: 1012,
  cp_urgentTaskList: 1013,
  cp_urgentAccept: 1014,
  cp_weekTask: 1015,
} as const;

/*
 * Decides the dots for tasks and their chests, achievements, urgent tasks and mail. The task lists
 * give one flag for each task, true where its reward can be claimed, and the groups and menus
 * above gather these through any(). Answers are read from the entities at the moment of asking;
 * nothing is kept here.
 */
import { Game } from '../core/app/Game';
import { CommonState } from '../defs/consts/states';
import { prop_PointEntity as dot } from '../defs/models/pointEntity';
import { id_c_open } from '../defs/tables/rowIds';
import type { TaskOpt } from '../model/task/records';
import { any, checkOpen, type DotTable, type Part } from './dots';

const tasks = () => Game.getEntity('taskEntity');

const canClaim = ({ rewardState }: TaskOpt): boolean => rewardState === CommonState.reward_can;

/**
 * index counts from 0 while the keys count from 1: rd_taskWeekBox2 is box 1.
 */
const weekBox =
  (index: number): Part =>
  () =>
    tasks().checkWeekBox(index);
const dayBox =
  (index: number): Part =>
  () =>
    tasks().checkDailyBox(index);

/** The button to claim has the first dot of a row, the one to go there the second. */
function urgentList(): object[] {
  // There is one current urgent task at most, so the list has no row or one.
  const task = tasks().getCurUrgentTask();
  if (!task) return [];
  if (canClaim(task)) return [{ [dot.rd_default1]: true }];
  // A task neither claimable nor waiting still gives an empty row, so it keeps its place without a
  // dot.
  return [task.rewardState === CommonState.reward_cannot ? { [dot.rd_default2]: true } : {}];
}

/** Tasks with their chests, achievements, entrusts, and mail. */
export const taskDots = {
  rd_taskGroup1: {
    tells: {
      rd_taskDaily: any('rd_taskGroup2', 'rd_taskGroup3', 'rd_dailyTaskList'),
      rd_taskCyb: any('rd_cybUpgrade'),
      rd_copyLimit: any('rd_copyLimitList'),
    },
  },
  rd_taskGroup2: { tells: { rd_taskWeekBox1: weekBox(0), rd_taskWeekBox2: weekBox(1) } },
  rd_taskGroup3: {
    tells: {
      rd_taskDayBox1: dayBox(0),
      rd_taskDayBox2: dayBox(1),
      rd_taskDayBox3: dayBox(2),
      rd_taskDayBox4: dayBox(3),
      rd_taskDayBox5: dayBox(4),
    },
  },
  rd_dailyTaskList: () => tasks().getDailyTaskList().map(canClaim),
  rd_weekTaskList: () => tasks().getWeekTaskList().map(canClaim),
  rd_cybUpgrade: () => Game.getEntity('cybEntity').checkCYBbtn(),

  rd_achievementUp: () =>
    checkOpen(id_c_open.achievement) && Game.getEntity('achieveEntity').checkAchievementUp(),
  rd_achievementGroup1: {
    tells: {
      // The list may be missing, which counts as no achievements.
      rd_achievementList: () => (tasks().getAchievementTaskList() ?? []).map(canClaim),
      rd_achievementReceive: () => tasks().checkAchievementReceive(),
    },
  },

  rd_urgentMenu: any('rd_urgentApprove', 'rd_urgentGroup1'),
  rd_urgentApprove: () => tasks().checkUrgentApprove(),
  rd_urgentGroup1: {
    tells: { rd_urgentList: urgentList, rd_urgentFinish: () => tasks().checkUrgentFinish() },
    // Only a claimable task or checkUrgentFinish lights the menu. A task still to be done has
    // rd_default2 on its page and calls nobody from above.
    isLit: () => tasks().checkUrgentFinish() || urgentList().some((marks) => dot.rd_default1 in marks),
  },

  rd_mailReceive: () => Game.getEntity('mailEntity').checkNewMail(),
} satisfies DotTable;

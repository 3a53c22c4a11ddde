/*
 * Shows the tasks with their progress, the gifts with their states, and a bar for the points
 * gained. The thresholds in paras give the gifts their keys and the bar its stretches. Gifts are
 * listed from the last to the first, so the flags for their dots are turned round in the same way.
 */
import { getEntityPoint } from '../../../core/model/commands';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import { screens } from '../../../defs/screens/screens';
import type { Shown } from '../../../model/activity/kinds';
import { rewardState } from '../../../model/activity/kinds/lotteries';
import type { ByTask } from '../../../rules/activity/forms';
import { FitPlanUI } from '../../../ui/activity';
import { activityPage } from '../shared/activityPage';
import { bannerPath, dataOf, idOf, periodOf } from '../shared/record';
import { layDots } from '../shared/rows';
import type { FitGift } from './FitPlanGiftItem';
import type { FitRow } from './FitPlanTaskItem';

const field = dsConsts.ActivityEntity;

/** Where the six gifts stand along the bar. */
const MARKS = [0, 0.16, 0.33, 0.5, 0.67, 0.84, 1];

/**
 * Each stretch between two thresholds fills its own part of the bar evenly, however many points it
 * spans. With thresholds 20 and 40, 30 points fall in the second stretch: 0.16 + 0.17 * 10 / 20 =
 * 0.245. The thresholds must rise, and MARKS has room for six of them.
 */
export function fitBarValue(points: number, paras: readonly number[]): number {
  const next = paras.findIndex((need) => points <= need);
  if (next < 0) return 1;
  const from = next > 0 ? paras[next - 1] : 0;
  return MARKS[next] + ((MARKS[next + 1] - MARKS[next]) * (points - from)) / (paras[next] - from);
}

/** Tasks bring points, and points bring gifts. */
export class FitPlan extends activityPage(FitPlanUI) {
  static url = screens.FitPlan.url;
  static info = screens.FitPlan.info;

  showActivity(data: Shown<'fitPlan'>): void {
    const { paras, itemsArr, task: tasks } = dataOf(data);
    const { num = 0, rewards = [], task: done = {} } = data.userActivity ?? {};
    const ground = data.activityCfg[field.imgBg2];
    if (ground) this.m_img_Bg.skin = bannerPath(ground);
    const gifts = paras.map((key, index): FitGift => {
      const state = rewardState((rewards as number[]).includes(index), num >= key);
      return { activityId: idOf(data), index, key, items: itemsArr[index], state };
    });
    // Each gift took its index before the turn, so claims still name its place in paras.
    this.m_list_Gift.array = gifts.reverse();
    this.m_bar_Exp.value = fitBarValue(num, paras);
    // At exactly the last threshold the arrow stays hidden; it takes at least one point more.
    this.m_img_GreenArrow.visible = num > paras.at(-1)!;
    this.m_list_Task.array = tasks.map((task): FitRow => ({ task, done: (done as ByTask)[task.type] ?? 0 }));
    this.m_txt_EndTime.text = periodOf(data);
    getEntityPoint(['rd_fitPlan']);
  }

  set rd_fitPlanReceiveList(flags: readonly boolean[]) {
    // toReversed makes a copy, so the array that was handed in keeps its order.
    layDots(this.m_list_Gift, flags.toReversed());
  }
}

/*
 * Shows one task with its texts, progress, rewards and the button that fits its state, and handles
 * the taps on it. `dataChanged` draws all of this from `dataSource`. The reward order is shared by
 * drawing and claiming: the points come first, so the first icon is also the one that flies off.
 * Claiming sends the command and starts the icons without waiting for the answer.
 */
import { clock } from '../../platform/clock/Clock';
import { Game } from '../../core/app/Game';
import { exeCmd } from '../../core/model/commands';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import { GameEvent } from '../../defs/enums/app';
import { spItemIdKey } from '../../defs/enums/items';
import { cTaskTypeKey as kind, taskTypeKey } from '../../defs/enums/tasks';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { cmdID } from '../../defs/models/taskEntity';
import {
  c_task_icon,
  c_task_name,
  c_task_name_para,
  c_task_note,
  c_task_note_para,
  c_task_uiLink,
  t_item_iconId,
} from '../../defs/tables/columns';
import { getResPath } from '../../defs/util/resPath';
import type { TaskOpt } from '../../model/task/records';
import { TaskItemUI } from '../../ui/zel';
import type { RewardItem } from '../../rules/item/rewards';
import { cellText } from '../../rules/text/cellText';
import { Counter, FLIGHT, flyIcon, iconsFor, showPlus } from './flight';

/** Achievements that are only done or not done. */
const DONE_OR_NOT: ReadonlySet<number> = new Set([
  kind.closeTollGate,
  kind.equipCopy,
  kind.combat,
  kind.hell,
  kind.state,
  kind.paTa,
  kind.copyV7,
  kind.copyV10,
  kind.copyV14,
  kind.copyV17,
  kind.copyV19,
  kind.teamBoss,
  kind.worldBoss,
]);

/** From so many points on a task has the better frame. */
const MANY_POINTS = { daily: 20, others: 10 };

/** A task in a list, with its reward. */
export class TaskItem extends TaskItemUI {
  declare dataSource: TaskOpt;

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: [95, -5], parent: this.m_btn_Get }]);
  }

  /** Points for which no icons fly any more. */
  override onDisable(): void {
    clock.timers.clearAll(this);
  }

  private get isDaily(): boolean {
    // Decides which points lead the rewards, which limit the frame uses and where the icons fly.
    return this.dataSource.type === taskTypeKey.daily;
  }

  /** The points that the kind of task is about come first. */
  private get rewards(): RewardItem[] {
    const points = this.isDaily ? spItemIdKey.cybExp : spItemIdKey.achieve;
    const { rewardArr } = this.dataSource;
    // The rest keeps its order: for a daily task, item A, `cybExp`, item B become `cybExp`, A, B.
    // The result is a new array, so the task's own list stays as it is.
    return [...rewardArr.filter(({ id }) => id === points), ...rewardArr.filter(({ id }) => id !== points)];
  }

  dataChanged(): void {
    const { taskInfo, rewardState, [dot.rd_default1]: isMarked = false } = this.dataSource;
    // A task without a link gets 0, which keeps the Go button hidden below.
    const [linkId = 0] = taskInfo[c_task_uiLink] ?? [];
    this.m_txt_TaskTitle.text = cellText(taskInfo[c_task_name], taskInfo[c_task_name_para]);
    this.m_txt_TaskDesc.text = cellText(taskInfo[c_task_note], taskInfo[c_task_note_para]);
    this.m_txt_TaskAim.text = this.progress;
    this.m_img_TaskIco.skin = getResPath(ResType.rt_taskIcon, taskInfo[c_task_icon] ?? 0);
    this.showRewards();
    // The state shows at most one of three things: Get for a reward that can be taken, Go for an
    // unfinished task with a link, or the done mark.
    this.m_btn_Get.visible = this.m_img_Get.visible = rewardState === CommonState.reward_can;
    this.m_btn_Go.visible = this.m_img_Go.visible = rewardState === CommonState.reward_cannot && linkId > 0;
    this.m_img_Done.visible = rewardState === CommonState.reward_already;
    this.setupRedPoint(dot.rd_default1, isMarked);
  }

  private get progress(): string {
    const { type, subType, value, targetValue } = this.dataSource;
    // Only achievements of the listed kinds are shortened. At 3 of 5 such a task reads 0/1 and at
    // 5 of 5 it reads 1/1, while other tasks read 3/5 and 5/5.
    if (type !== taskTypeKey.honor || !DONE_OR_NOT.has(subType)) return `${value}/${targetValue}`;
    return value >= targetValue ? '1/1' : '0/1';
  }

  private showRewards(): void {
    const { rewards } = this;
    const many = this.isDaily ? MANY_POINTS.daily : MANY_POINTS.others;
    // The limit itself counts: a daily task with 20 points gets `ta_bg1`, one with 19 gets
    // `ta_bg2`. Without rewards the number is 0.
    const frame = (rewards[0]?.num ?? 0) >= many ? 'ta_bg1' : 'ta_bg2';
    this.m_img_TaskBg.skin = getResPath(ResType.rt_commRes, frame, ResFolder.ui_right);
    const slots = [
      [this.m_img_Res0, this.m_txt_ResNum0],
      [this.m_img_Res1, this.m_txt_ResNum1],
    ] as const;
    // There is room for two rewards, and further ones are not shown. A place without a reward is
    // hidden and its number emptied, so that nothing of an earlier task remains.
    slots.forEach(([icon, count], i) => {
      const reward = rewards.at(i);
      icon.visible = reward !== undefined;
      count.text = reward?.num ?? '';
      if (reward) icon.skin = getResPath(ResType.rt_itemIcon, reward.itemCfg[t_item_iconId] ?? 0);
    });
  }

  // ---- taps

  onClickGet(): void {
    // Read before the command goes out, so the effects match the reward as it was when tapped.
    const points = this.rewards[0]?.num ?? 0;
    exeCmd(cmdID.taskAward, { taskId: this.dataSource.taskId });
    for (let i = 0; i < iconsFor(points); i++) {
      // A daily task counts for the week and the day, so its icon gets both counters as targets.
      if (this.isDaily) flyIcon(this.m_img_Res0, Counter.week, Counter.day);
      else this.playAchieveAni();
    }
    // A callback for each claim: the same one would restart its timer.
    if (!this.isDaily && points > 0) clock.timers.once(FLIGHT, this, () => showPlus(points));
  }

  /** One icon flies to the points of the achievements. */
  playAchieveAni(): void {
    flyIcon(this.m_img_Res0, Counter.fame);
  }

  onClickGo(): void {
    // The button shows only if the first id is above 0, so `mainId` is set when it is tapped.
    const [mainId, subId, param] = this.dataSource.taskInfo[c_task_uiLink] ?? [];
    Game.instance.emit(GameEvent.evt_linkTo, mainId, subId, param);
  }
}

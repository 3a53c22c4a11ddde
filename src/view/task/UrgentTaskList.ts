/*
 * Lists the tasks of the accepted entrust with a progress bar, and can open like a scroll on
 * entrance. Opening stores whether to animate and then requests the data; the cp_urgentTaskList
 * setter fills the view and ends in showContent, which plays the entrance or shows the list
 * directly. The setter may run again whenever news arrive, so the pulse is created once and the
 * entrance flag is used up by the first run. The id and the done flag kept there decide where the
 * check button leads.
 */
import { clock } from '../../platform/clock/Clock';
import { Timeline } from '../../platform/clock/Timeline';
import { tween } from '../../platform/clock/Tween';
import type { PointerNotice } from '../../platform/input/PointerNotice';
import { Game } from '../../core/app/Game';
import { getEntityInfo, getEntityPoint } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { Sound } from '../../defs/consts/sounds';
import { prop_TaskEntity } from '../../defs/models/taskEntity';
import { screens } from '../../defs/screens/screens';
import { UrgentTaskList as statics } from '../../defs/screens/statics';
import { getResPath } from '../../defs/util/resPath';
import type { UrgentEntrust } from '../../model/task/entrusts';
import type { TaskOpt } from '../../model/task/records';
import { UrgentTaskListUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { tellReady } from '../../widgets/controls/tellReady';
import { markRows } from '../../widgets/controls/rows';
import { ItemDetail } from '../../widgets/item/ItemDetail';
import { bannerOf } from './banner';

/** The scroll opens from its middle. */
const CLOSED = { mask: 10, top: 430, bottom: 508 };
const OPEN = { mask: 964, top: 0, bottom: 886 };
const OPENING = 500;
/**
 * The entrance tweens take 500 ms, so the content appears 100 ms after they have ended.
 */
const SHOWN_AFTER = 600;

const PULSE = { ms: 800, scale: 0.8 };

/** The tasks of the accepted entrust. */
export class UrgentTaskList extends UrgentTaskListUI {
  static url = screens.UrgentTaskList.url;
  static info = screens.UrgentTaskList.info;
  static spTaskCfg = statics.spTaskCfg;

  private m_entrustId = 0;
  private m_isDone = false;
  private m_doEnterAni = false;
  /**
   * Kept so that repeated data do not start a second loop, and so that onDestroy can stop it.
   */
  private pulse: Timeline | undefined;

  override onAwake(): void {
    hangDots(this, { rd_urgentFinish: this.m_img_Check });
    this.watch('taskEntity', prop_TaskEntity);
  }

  override onOpened(params?: { doEnterAni?: boolean }): void {
    // Must be set before the request, since the setter that receives the data reads it in
    // showContent.
    this.m_doEnterAni = params?.doEnterAni ?? false;
    getEntityInfo('taskEntity', 'cp_urgentTaskList');
  }

  override onEnable(): void {
    tellReady(this);
  }

  override onDestroy(): void {
    // The loop has no end of its own and would go on changing the image. Before the first data
    // there is no pulse to stop.
    this.pulse?.stop();
  }

  /**
   * Moves curTask to the front and leaves the others in their order. The filter compares by
   * reference, so curTask has to be the very object from taskList, or the task would be listed
   * twice.
   */
  set cp_urgentTaskList({
    entrustId,
    taskList,
    doneNum = 0,
    curTask,
    rewardItemData,
    itemNum,
  }: UrgentEntrust) {
    if (entrustId < 0) Scene.closeView(this.url);
    // Without a list nothing below is touched, and the view keeps what it showed before.
    if (!taskList) return;
    // With 5 tasks, 4 done is not enough and 5 is. An empty list counts as done, because 0 >= 0.
    const isDone = doneNum >= taskList.length;
    this.m_entrustId = entrustId;
    this.m_isDone = isDone;
    this.m_img_Banner.skin = bannerOf(entrustId);
    if (rewardItemData) {
      // Written on each update, also as null, so that the item does not keep an earlier number.
      rewardItemData.m_des3 = itemNum ?? null;
      this.m_item_Reward.dataChanged(null, rewardItemData);
    }
    // The 1 stands in for an empty list, where 0 / 0 would give NaN. 3 of 5 gives 0.6.
    this.m_bar_Task.value = doneNum / (taskList.length || 1);
    this.m_txt_Bar.text = `${doneNum}/${taskList.length}`;
    this.m_img_Check.skin = getResPath(ResType.rt_commRes, isDone ? 'en_done' : 'en_look', ResFolder.ui_left);
    this.m_img_Guide.visible = isDone;
    this.pulseOnce();
    // Only the first row can be worked on.
    this.m_list_Task.array = curTask ? [curTask, ...taskList.filter((task) => task !== curTask)] : taskList;
    getEntityPoint(['rd_urgentGroup1']);
    this.showContent();
  }

  private pulseOnce(): void {
    const { ms, scale } = PULSE;
    // Shrinks the guide image to 0.8 and back, 1600 ms for a full turn. It runs even while the
    // image is hidden, and later calls find the timeline and do nothing.
    this.pulse ??= new Timeline()
      .to(this.m_img_Guide, { scaleX: scale, scaleY: scale }, { ms })
      .to(this.m_img_Guide, { scaleX: 1, scaleY: 1 }, { ms })
      .play({ loop: true });
  }

  private showContent(): void {
    const { m_img_Mask: mask, m_img_Top: top, m_img_Bottom: bottom } = this;
    if (!this.m_doEnterAni) {
      // While the scroll still opens, news wait for its end.
      if (!top.visible) this.showOpen();
      return;
    }
    // Cleared at once, so that data arriving during or after the entrance do not play it again.
    this.m_doEnterAni = false;
    mask.height = CLOSED.mask;
    top.y = CLOSED.top;
    bottom.y = CLOSED.bottom;
    // The visible top also marks the entrance as running: the check above reads it, and showOpen
    // ends that state by hiding it.
    top.visible = bottom.visible = true;
    tween(mask, { height: OPEN.mask }, { ms: OPENING });
    tween(top, { y: OPEN.top }, { ms: OPENING });
    tween(bottom, { y: OPEN.bottom }, { ms: OPENING });
    clock.timers.once(SHOWN_AFTER, this, this.showOpen);
  }
  /**
   * Ends the entrance and also serves views opened without one. It sets the mask height itself, as
   * no tween has done so in the second case.
   */
  private showOpen(): void {
    this.m_img_Mask.height = OPEN.mask;
    this.m_img_Top.visible = this.m_img_Bottom.visible = false;
    this.m_grp_Main.visible = true;
  }

  set rd_urgentList(dots: readonly Partial<TaskOpt>[]) {
    markRows(this.m_list_Task, dots);
  }

  // ---- taps

  onClickRewardItem(notice: PointerNotice): void {
    ItemDetail.showDetail(notice);
  }

  /** Leads to the reward, or back to the story. */
  onClickCheck(): void {
    const { UrgentTaskAccept, UrgentTaskSucc } = screens;
    // While tasks remain, the story is loaded without closing this list first and without naming
    // an entrust id.
    if (!this.m_isDone) return Scene.loadView(UrgentTaskAccept.url, UrgentTaskAccept.info);
    Scene.closeView(this.url);
    Scene.loadDialog(UrgentTaskSucc.url, true, { id: this.m_entrustId });
    Game.instance.playSound(Sound.end);
  }
}

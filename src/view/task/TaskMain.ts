/*
 * Runs the daily screen with its three tabs, each fed by its own entity. Opening a tab requests
 * its data; the `cp_` setters draw what arrives and then mostly ask for the red dots that belong
 * to it, which come in through the `rd_` setters or the dots hung up in `onAwake`. Chest data is
 * also kept, because a later tap needs the chest's state to choose between claiming and showing
 * the contents.
 */
import type { Picture } from '../../platform/controls/Picture';
import type { StageNode } from '../../platform/node/StageNode';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import { prop_CopyEntity } from '../../defs/models/copyEntity';
import { cmdID as wallCommand, prop_CYBEntity } from '../../defs/models/cybEntity';
import { cmdID, prop_TaskEntity } from '../../defs/models/taskEntity';
import { prop_TimeEntity } from '../../defs/models/timeEntity';
import { screens } from '../../defs/screens/screens';
import { getResPath } from '../../defs/util/resPath';
import type { TimedRow } from '../../model/copy/timedPlays';
import type { WallLevel } from '../../model/cyb/CYBEntity';
import type { Chest, DailyChests, WeekChests } from '../../model/task/chests';
import type { TaskOpt } from '../../model/task/records';
import { TaskMainUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { markRows } from '../../widgets/controls/rows';
import { tellReady } from '../../widgets/controls/tellReady';
import type { RowMarks } from '../copy/rowMarks';
import { PointCounter } from './PointCounter';
import { showWall, styleWall } from './wallPage';

/**
 * These numbers serve as places in the tab bar, as pages of the stack and as places in `TAB_DOTS`,
 * so all of them must keep the same order.
 */
const Tab = { daily: 0, wall: 1, limited: 2 } as const;

/** The dots of the tabs. The one of the open tab would tell nothing new. */
const TAB_DOTS = ['rd_taskDaily', 'rd_taskCyb', 'rd_copyLimit'];

/** Chests grow with what they cost. */
const DAILY_CHESTS = [0, 0, 1, 1, 2];

/** The work of every day: tasks with their chests, the wall that it raises, and what opens at certain hours. */
export class TaskMain extends TaskMainUI {
  static url = screens.TaskMain.url;
  static info = screens.TaskMain.info;

  /**
   * Field initialisers run right after the base constructor, so the labels must exist by then.
   * Each counter lasts as long as the screen, since it shows its first number at once and only
   * later ones with a delay.
   */
  private readonly m_week = new PointCounter(this.m_txt_WeekPoint);
  private readonly m_day = new PointCounter(this.m_txt_DailyPoint);
  /**
   * Empty until the first answer, so an early tap finds no chest and does nothing.
   */
  private m_weekData: readonly Chest[] = [];
  private m_dailyData: readonly Chest[] = [];

  override onAwake(): void {
    const tabs = this.m_tab_Task.children;
    const chests = this.m_grp_DailyBox.children;
    // Dot names count chests from 1, pictures from 0: `rd_taskDayBox1` belongs to `chests[0]`. The
    // function at the end reads the open tab whenever it is called: with the wall open it refuses
    // `rd_taskCyb` and accepts all other names.
    hangDots(
      this,
      {
        rd_taskDaily: tabs[Tab.daily],
        rd_taskCyb: tabs[Tab.wall],
        rd_copyLimit: tabs[Tab.limited],
        rd_taskWeekBox1: this.m_img_WeekBox0,
        rd_taskWeekBox2: this.m_img_WeekBox1,
        rd_taskDayBox1: chests[0],
        rd_taskDayBox2: chests[1],
        rd_taskDayBox3: chests[2],
        rd_taskDayBox4: chests[3],
        rd_taskDayBox5: chests[4],
        rd_cybUpgrade: this.m_btn_Upgrade,
      },
      (name) => name !== TAB_DOTS[this.m_tab_Task.selectedIndex],
    );
    styleWall(this);
    this.watch('taskEntity', prop_TaskEntity);
    this.watch('cybEntity', prop_CYBEntity);
    this.watch('copyEntity', prop_CopyEntity);
    this.watch('timeEntity', prop_TimeEntity);
  }

  override onEnable(): void {
    tellReady(this);
  }

  override onRefresh(): void {
    // Requests the data of the open tab again, without leaving it.
    this.onSelectTask(this.m_tab_Task.selectedIndex);
  }

  /** Links to single tabs lead to the daily tasks too. */
  override onOpened(): void {
    // If the daily tab is already open, setting its index would change nothing, so its data is
    // requested directly.
    if (this.m_tab_Task.selectedIndex === Tab.daily) this.onSelectTask(Tab.daily);
    else this.m_tab_Task.selectedIndex = Tab.daily;
  }

  onSelectTask(tab: number): void {
    // The page changes at once, before the data for it is requested.
    this.m_stk_Task.selectedIndex = tab;
    if (tab === Tab.daily) {
      getEntityInfo('taskEntity', 'cp_dailyTaskList');
      getEntityInfo('taskEntity', 'cp_weekBox');
      getEntityInfo('taskEntity', 'cp_dailyBox');
    } else if (tab === Tab.wall) {
      getEntityInfo('cybEntity', 'cp_cyb');
    } else {
      getEntityInfo('copyEntity', 'cp_limitActList');
      getEntityPoint(['rd_copyLimitList']);
    }
    // Requested on each tab, also when the same one is refreshed.
    getEntityPoint(['rd_taskGroup1']);
  }

  // ---- tasks

  set cp_dailyTaskList(tasks: TaskOpt[]) {
    this.m_list_Task.array = tasks;
    // Requested only once the rows are set, because the answer marks them by their place.
    getEntityPoint(['rd_dailyTaskList']);
  }
  set rd_dailyTaskList(dots: readonly boolean[]) {
    markRows(this.m_list_Task, dots);
  }

  // ---- chests

  set cp_weekBox({ weekPoint, weekTaskChestArr }: WeekChests) {
    const pictures = [this.m_img_WeekBox0, this.m_img_WeekBox1];
    const lights = [this.m_ani_WeekBox0, this.m_ani_WeekBox1];
    this.m_weekData = weekTaskChestArr;
    this.m_week.show(weekPoint);
    // The size is the place plus one, so the two chests get `we_box` pictures ending in 1 and 2.
    // The list may hold no more than two, as there are no further pictures or lights.
    weekTaskChestArr.forEach((chest, i) => showChest(chest, 'we_box', i + 1, pictures[i], lights[i]));
    getEntityPoint(['rd_taskGroup2']);
  }

  set cp_dailyBox({ progressOpt: { cur, per }, taskChestArr }: DailyChests) {
    const pictures = this.m_grp_DailyBox.children;
    const lights = this.m_grp_DailyAni.children;
    this.m_dailyData = taskChestArr;
    this.m_day.show(cur);
    // Points beyond the goal would give more than 1, so the bar stops at full.
    this.m_bar_DailyPoint.value = Math.min(1, per);
    // Sizes come from the table: the third chest has place 2 and size 1, the fifth has place 4 and
    // size 2. Pictures, lights and table must follow the order of the chests.
    taskChestArr.forEach((chest, i) => showChest(chest, 're_box', DAILY_CHESTS[i], pictures[i], lights[i]));
    getEntityPoint(['rd_taskGroup3']);
  }

  /** Opens a chest, or shows what is in it. */
  private press(
    chest: Chest | undefined,
    exeId: typeof cmdID.getVitalityChest | typeof cmdID.getWeekVitalityChest,
    index: number,
  ): void {
    if (!chest) return;
    const params = { index };
    // Only a chest that is ready is claimed directly. For any other state the dialog gets the
    // chest's data together with the command and its parameters.
    if (chest.state === CommonState.reward_can) exeCmd(exeId, params);
    else Scene.loadDialog(screens.BoxReward.url, false, { ...chest, exeId, params });
  }
  private pressWeek(index: number): void {
    // The place in the list is also the index that the command sends, counted from 0.
    this.press(this.m_weekData[index], cmdID.getWeekVitalityChest, index);
  }
  private pressDay(index: number): void {
    this.press(this.m_dailyData[index], cmdID.getVitalityChest, index);
  }
  onClickWeekBox0(): void {
    this.pressWeek(0);
  }
  onClickWeekBox1(): void {
    this.pressWeek(1);
  }
  onClickDailyBox0(): void {
    this.pressDay(0);
  }
  onClickDailyBox1(): void {
    this.pressDay(1);
  }
  onClickDailyBox2(): void {
    this.pressDay(2);
  }
  onClickDailyBox3(): void {
    this.pressDay(3);
  }
  onClickDailyBox4(): void {
    this.pressDay(4);
  }

  // ---- the wall

  set cp_cyb(wall: WallLevel) {
    showWall(this, wall);
    getEntityPoint(['rd_cybUpgrade']);
  }
  onClickUpgrade(): void {
    exeCmd(wallCommand.lvUp);
  }

  // ---- what opens at certain hours

  set cp_limitActList(plays: TimedRow[]) {
    this.m_list_Limit.array = plays;
  }
  set rd_copyLimitList(dots: readonly boolean[]) {
    // The rows take marks as objects: `[true, false]` becomes `[{ red: true }, { red: false }]`.
    const marks = dots.map((red): RowMarks => ({ red }));
    markRows(this.m_list_Limit, marks);
  }
}

/** A chest stands open once it is empty, and shines while it can be opened. */
function showChest({ state }: Chest, kind: string, size: number, picture: StageNode, light: StageNode): void {
  // Kind `re_box` with size 2 gives `re_box_op2` once the reward is taken and `re_box_cl2` in any
  // other state, so a chest that is ready still looks closed.
  const look = `${kind}_${state === CommonState.reward_already ? 'op' : 'cl'}${size}`;
  (picture as Picture).skin = getResPath(ResType.rt_commRes, look, ResFolder.ui_right);
  light.visible = state === CommonState.reward_can;
}

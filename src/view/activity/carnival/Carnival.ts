/*
 * Runs the carnival's screen: which of the four tabs is in view, and what the task tab shows for a
 * chosen week. Clicks on the tabs end in turnTo, which selects the page and emits TURNED_TO on it,
 * so that a page built on carnivalPanel shows the data it has held back. The activity's data
 * enters through showActivity, is kept in m_data, and is drawn by showWeek, which onSelectWeek
 * calls as well. Weeks count from 0 and index the task table directly.
 */
import { Game } from '../../../core/app/Game';
import { getServerTime } from '../../../core/base/serverClock';
import { getEntityPoint } from '../../../core/model/commands';
import { quietly } from '../../../core/screen/binding';
import type { DotName } from '../../../core/model/dots';
import * as Lang from '../../../defs/lang';
import { screens } from '../../../defs/screens/screens';
import { Carnival as statics } from '../../../defs/screens/statics';
import { getLang } from '../../../defs/util/lang';
import type { Shown } from '../../../model/activity/kinds';
import { timesOf } from '../../../rules/activity/limits';
import { toFormat } from '../../../rules/time/formatDate';
import { CarnivalUI } from '../../../ui/activity';
import { hangDots } from '../../../widgets/controls/redDots';
import { stopCountDown } from '../../../widgets/text/countDown';
import { activityPage } from '../shared/activityPage';
import { itemCells } from '../shared/items';
import { markPage } from '../shared/markPage';
import { bannerPath, dataOf, endOf } from '../shared/record';
import { showTimeLeft } from '../shared/timeLeft';
import { TURNED_TO } from './carnivalPanel';
import type { WeekTaskRow } from './CarnivalWeekTaskItem';

/**
 * Indexed by tab number, so the order must follow topTabType. The first slot has no dot name.
 */
const TAB_DOTS: readonly (DotName | undefined)[] = [
  undefined,
  'rd_carnivalGroup2',
  'rd_carnivalGroup3',
  'rd_carnivalGroup4',
];
const SHOWN_REWARDS = 4;

/** The carnival's four tabs, and the first of them itself: the tasks of each week. */
export class Carnival extends activityPage(CarnivalUI) {
  static url = screens.Carnival.url;
  static info = screens.Carnival.info;
  static readonly topTabType = statics.topTabType;

  /**
   * Read by the test given to hangDots, so it has to hold the new tab before dots are asked for
   * again.
   */
  private m_topTabIndex: number = Carnival.topTabType.Task;
  private m_data: Shown<'carnival'> | undefined;
  /** From opening or uncovering the screen until it has its data. */
  private isFresh = true;

  override onAwake(): void {
    const dots = {
      rd_carnivalGroup2: this.m_btn_Challenge,
      rd_carnivalGroup3: this.m_btn_Reward,
      rd_carnivalGroup4: this.m_btn_Exchange,
    };
    // The test is false just for the dot of the tab in view. On the first tab the looked-up name
    // is undefined, so it holds for all three dots.
    hangDots(this, dots, (name) => name !== TAB_DOTS[this.m_topTabIndex]);
    this.turnTo(Carnival.topTabType.Task);
  }

  override onOpened(activityId: number): void {
    // Set before super runs, so that data shown during that call already counts as the first.
    this.isFresh = true;
    super.onOpened(activityId);
  }
  override onEnable(): void {
    this.isFresh = true;
    super.onEnable();
  }

  private turnTo(tab: number): void {
    // The page is selected before TURNED_TO is emitted, and the dots are requested last, when
    // m_topTabIndex is already the new tab. The tab number also picks the banner, so tab 2 needs a
    // picture named carnival_banner_2.
    this.m_topTabIndex = this.m_stk_Carnival.selectedIndex = tab;
    this.m_stk_Carnival.pageAt(tab)!.emit(TURNED_TO);
    this.m_list_ShowHero.visible = tab === Carnival.topTabType.Reward;
    this.m_img_Banner.skin = bannerPath(`carnival_banner_${tab}`);
    markPage(this.m_grp_CarnivalTab, tab);
    getEntityPoint(['rd_carnival']);
  }

  onClickTask(): void {
    this.turnTo(Carnival.topTabType.Task);
  }
  onClickChallenge(): void {
    this.turnTo(Carnival.topTabType.Challenge);
  }
  onClickReward(): void {
    this.turnTo(Carnival.topTabType.Reward);
  }
  onClickExchange(): void {
    this.turnTo(Carnival.topTabType.Exchange);
  }

  /**
   * Before any data has come this is 0, the first week.
   */
  private get curWeek(): number {
    return this.m_data?.exActivity.curWeek ?? 0;
  }

  showActivity(data: Shown<'carnival'>): void {
    // Compared before m_data is replaced, or the two weeks would always be equal. With no earlier
    // data the old week is undefined, which also counts as new.
    const isNewWeek = data.exActivity.curWeek !== this.m_data?.exActivity.curWeek;
    this.m_data = data;
    this.m_list_ShowHero.array = itemCells(dataOf(data).showRewardHero.slice(0, SHOWN_REWARDS));
    this.m_txt_ActTime.text = getLang(Lang.carnivalEnds, toFormat(getServerTime(endOf(data)), 'YYYY-MM-DD'));
    // A refresh keeps the week the player is looking at. The current week is forced only on the
    // first data after opening or uncovering, or when the week itself has moved on.
    this.showWeek(this.isFresh || isNewWeek ? this.curWeek : this.m_tab_Week.selectedIndex);
    this.isFresh = false;
    getEntityPoint(['rd_carnival']);
  }

  /**
   * A week that has not begun gives a message and falls back to the current one: with curWeek 1,
   * choosing 3 shows week 1. Past weeks open as chosen.
   */
  onSelectWeek(week: number): void {
    if (week > this.curWeek) Game.instance.msgBox(getLang(Lang.notOpenYet));
    this.showWeek(Math.min(week, this.curWeek));
  }

  private showWeek(week: number): void {
    const { m_data: data, m_txt_WeekTime: time } = this;
    quietly(() => (this.m_tab_Week.selectedIndex = week));
    // The tab is set even without data, but the list and texts need the task table.
    if (!data) return;
    const isRunning = week === this.curWeek;
    const rows = dataOf(data).tasks[week].task.map((task): WeekTaskRow => {
      // Capped at the task's target, so extra times earn no points. With para 5, 7 times done and
      // 10 points each, the row counts 5 and gives 50.
      const done = Math.min(task.para, timesOf(task.type, data.userActivity?.task[week]?.[task.type]));
      return { task, done, each: task.items[0][1], isGo: isRunning && done < task.para };
    });
    this.m_list_WeekTank.array = rows;
    const points = rows.reduce((sum, { done, each }) => sum + done * each, 0);
    const most = rows.reduce((sum, { task, each }) => sum + task.para * each, 0);
    this.m_txt_TankPace.text = getLang(Lang.carnivalPoints, points, most);

    // Only the current week has an end to count towards. A past week goes on to the fixed text
    // below.
    if (isRunning) return showTimeLeft(time, data.weekEnd, Lang.carnivalWeekLeft);
    // A count begun for the current week uses this same label, so it is stopped before the text is
    // replaced.
    stopCountDown(time);
    time.visible = true;
    time.text = getLang(Lang.carnivalWeekOver);
  }
}

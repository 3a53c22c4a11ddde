/*
 * Shows a ranking and targets for each day, and two tabs of targets for the whole week. The open
 * tab and the chosen day are the shared state: every change of either goes through `turnTo`, which
 * lays out the page and asks for that tab's values. They come back through `cp_myRankInfo`, which
 * fills the list of the open tab and then asks for the red dots. Until the first show data has set
 * a day, only the tab is remembered.
 */
import { Game } from '../../../core/app/Game';
import type { AnswerTo } from '../../../core/model/answers';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../../core/model/commands';
import { quietly } from '../../../core/screen/binding';
import { Scene } from '../../../core/screen/Scene';
import type { DotName } from '../../../core/model/dots';
import * as Lang from '../../../defs/lang';
import { prop_PointEntity as dot } from '../../../defs/models/pointEntity';
import { cmdID as targetCmd, prop_SevenDaysTargetEntity } from '../../../defs/models/sevenDaysTargetEntity';
import { screens } from '../../../defs/screens/screens';
import { SevenTarget as statics } from '../../../defs/screens/statics';
import { getLang } from '../../../defs/util/lang';
import type { Shown } from '../../../model/activity/kinds';
import type { MyRankInfo } from '../../../model/activity/SevenDaysTargetEntity';
import { TARGET_DAYS } from '../../../rules/activity/limits';
import { getTimeStr } from '../../../rules/time/timeTexts';
import { SevenTargetUI } from '../../../ui/activity';
import { hangDots } from '../../../widgets/controls/redDots';
import { countDown } from '../../../widgets/text/countDown';
import { activityPage } from '../shared/activityPage';
import { markPage } from '../shared/markPage';
import { bannerPath, dataOf } from '../shared/record';
import { claimedLast, layDots } from '../shared/rows';
import { fromNow, nextMidnight } from '../shared/timeLeft';
import { goalRows, rankRows, valueText } from './sevenRows';

const Tab = statics.topTabType;
/**
 * Indexed by tab, so the order must match the tab numbers; the ranking has no dot of its own.
 */
const TAB_DOTS: readonly (DotName | undefined)[] = [
  undefined,
  'rd_openServiceTargetBtn',
  'rd_equipScoreBtn',
  'rd_lvlTargetBtn',
];

/** The seven-day target: each day's ranking and targets, and the targets of the whole week. */
export class SevenTarget extends activityPage(SevenTargetUI) {
  static url = screens.SevenTarget.url;
  static info = screens.SevenTarget.info;
  static readonly topTabType = Tab;

  private m_topTabIndex: number = Tab.Rank;
  /**
   * -1 until the first show data picks a day; `turnTo` relies on this to hold back.
   */
  private m_daySelect = -1;
  /**
   * The latest day that may be opened, counted from 0.
   */
  private m_day = 0;
  private m_activityInfo: Shown<'sevenTarget'> | undefined;

  override onAwake(): void {
    const dots = {
      rd_openServiceTargetBtn: this.m_btn_Target,
      rd_equipScoreBtn: this.m_btn_EquipGrade,
      rd_lvlTargetBtn: this.m_btn_TeamRate,
      ...Object.fromEntries(
        Array.from({ length: TARGET_DAYS }, (_, day) => [
          `rd_sevenTargetTab${day + 1}`,
          this.m_tab_Day.buttonAt(day),
        ]),
      ),
    };
    // The layout has words there that would be untrue until the ranking comes.
    this.m_txt_Rank.text = this.m_txt_Time.text = '';
    // The test reads the open tab each time it is called, so it turns down the dot of whichever
    // tab is open then.
    hangDots(this, dots, (name) => name !== TAB_DOTS[this.m_topTabIndex]);
    this.watch('sevenDaysTargetEntity', prop_SevenDaysTargetEntity);
  }

  /** The open tab may be another one than when the activity came. */
  override onRefresh(): void {
    super.onRefresh();
    this.turnTo(this.m_topTabIndex);
  }

  showActivity(data: Shown<'sevenTarget'>): void {
    this.m_activityInfo = data;
    // After the last day `data.day` runs past the tabs, so it is held at TARGET_DAYS - 1 and the
    // old days can still be opened.
    this.m_day = Math.min(data.day, TARGET_DAYS - 1);
    // Only the first data chooses the day. Data that comes after a claim must not throw the player
    // back to today.
    if (this.m_daySelect < 0) this.m_daySelect = this.m_day;
    this.turnTo(this.m_topTabIndex);
    this.askDots();
  }

  private askDots(): void {
    getEntityPoint(['rd_sevenTarget'], [{ day: this.m_daySelect }]);
  }

  // ---- tabs

  private turnTo(tab: number): void {
    const { m_daySelect: day } = this;
    this.m_topTabIndex = tab;
    if (day < 0) return;
    const isWeek = tab >= Tab.EquipGrade;
    // Set inside `quietly` because `onSelectDay` calls `turnTo`, and a change made here should not
    // lead back to it.
    quietly(() => (this.m_tab_Day.selectedIndex = day));
    this.m_tab_Day.visible = this.m_img_Bg.visible = !isWeek;
    this.m_grp_WeekTask.visible = isWeek;
    this.m_grp_Rank.visible = tab === Tab.Rank;
    this.m_grp_Target.visible = tab === Tab.Target;
    markPage(this.m_grp_RankTab, tab);
    this.m_img_Banner.skin = bannerPath(
      [`s7_rank_${day}`, `s7_task_${day}`, 'kaifu_equip', 'kaifu_lvl'][tab],
    );
    // The ranking needs a command first, and its values are asked for when the answer comes. Other
    // tabs ask directly, by one index: days take 0 to TARGET_DAYS - 1, the equipment tab takes
    // TARGET_DAYS and the tab after it TARGET_DAYS + 1.
    if (tab === Tab.Rank) exeCmd(targetCmd.getInfo, undefined, this);
    else
      getEntityInfo(
        'sevenDaysTargetEntity',
        'cp_myRankInfo',
        isWeek ? TARGET_DAYS + tab - Tab.EquipGrade : day,
      );
  }

  onClickRank(): void {
    this.turnTo(Tab.Rank);
  }
  onClickTarget(): void {
    this.turnTo(Tab.Target);
  }
  onClickEquipGrade(): void {
    this.turnTo(Tab.EquipGrade);
  }
  onClickTeamRate(): void {
    this.turnTo(Tab.TeamRate);
  }

  onSelectDay(day: number): void {
    if (day > this.m_day) {
      // The tab bar has already moved to the closed day, so it is put back on the chosen one.
      quietly(() => (this.m_tab_Day.selectedIndex = this.m_daySelect));
      Game.instance.msgBox(getLang(Lang.notOpenYet));
      return;
    }
    this.m_daySelect = day;
    this.turnTo(this.m_topTabIndex);
  }

  onClickPromote(): void {
    const itemId =
      this.m_activityInfo && dataOf(this.m_activityInfo).sevenTarget.day[this.m_daySelect].jumpItems;
    // Without show data, or for a day that names no item, nothing opens.
    if (itemId) Scene.loadDialog(screens.JumpWay.url, false, { itemId });
  }

  // ---- lists

  on_cmd_sevenDaysTarget_getInfo(reply: AnswerTo<'cmd_sevenDaysTarget_getInfo'>): void {
    // The player may have left the ranking while the answer was under way; asking then would bring
    // values for a tab that is no longer open.
    if (reply.errorId !== undefined || this.m_topTabIndex !== Tab.Rank) return;
    getEntityInfo('sevenDaysTargetEntity', 'cp_myRankInfo', this.m_daySelect);
  }

  set cp_myRankInfo(mine: MyRankInfo) {
    const { m_activityInfo: data, m_topTabIndex: tab, m_daySelect: day } = this;
    if (!data) return;
    if (tab === Tab.Rank) this.showRanking(data, mine);
    else if (tab === Tab.Target) this.m_list_DayTarget.array = claimedLast(goalRows(data, 'day', day, mine));
    else if (tab === Tab.EquipGrade)
      this.m_list_WeekTask.array = claimedLast(goalRows(data, 'week', 0, mine));
    else {
      // Two targets share this list. The first compares plain numbers, so its names are left
      // empty; the second compares the rebirth level, 0 if missing, and shows it by name. Their
      // claim indices stay apart, as in `week_1_0` and `week_2_0`.
      this.m_list_WeekTask.array = claimedLast([
        ...goalRows(data, 'week', 1, { myValue: mine.myValue, rebirthCfg: {} }),
        ...goalRows(data, 'week', 2, { myValue: mine.rebirthLvl ?? 0, rebirthCfg: mine.rebirthCfg }),
      ]);
    }
    // Dots are laid on the rows of the list, so they are asked for again once the rows have been
    // replaced.
    this.askDots();
  }

  private showRanking(data: Shown<'sevenTarget'>, { myValue, rank, ranking, rebirthCfg }: MyRankInfo): void {
    const { m_daySelect: day, m_txt_Time: time, m_txt_MyValue: mine } = this;
    this.m_list_SevenDayRank.array = rankRows(data, day, ranking, rebirthCfg);
    // A rank of 0 reads as unranked, just like a missing one.
    this.m_txt_Rank.text = getLang(Lang.activityRank, rank || getLang(Lang.unranked));
    mine.text = getLang(
      Lang.myActivityValue,
      dataOf(data).sevenTarget.day[day].title,
      valueText(myValue, rebirthCfg),
    );
    // An earlier countdown may have hidden the value, so it is shown again before the new one
    // starts.
    mine.visible = true;
    const write = (ms: number): string =>
      ms > 0 ? getLang(Lang.settledIn, getTimeStr(ms)) : getLang(Lang.overForToday);
    // Only the running day counts down to midnight; an earlier one gets `fromNow()` instead.
    countDown(time, day === data.day ? nextMidnight() : fromNow(), write, () => (mine.visible = false));
  }

  // ---- red dots

  set rd_openServiceList(flags: readonly boolean[]) {
    for (let day = 0; day < TARGET_DAYS; day++) {
      // Day dots show only on the target tab and never on the chosen day; a day without a flag
      // counts as false.
      const shows = this.m_topTabIndex === Tab.Target && day !== this.m_daySelect && (flags.at(day) ?? false);
      this.setupRedPoint(dot[`rd_sevenTargetTab${day + 1}` as DotName], shows);
    }
  }
  set rd_openServiceInfoList(flags: readonly boolean[]) {
    if (this.m_topTabIndex === Tab.Target) layDots(this.m_list_DayTarget, flags);
  }
  set rd_equipScoreList(flags: readonly boolean[]) {
    // Both week tabs fill the same list, so flags are taken only while their own tab is open;
    // otherwise they would land on the other tab's rows.
    if (this.m_topTabIndex === Tab.EquipGrade) layDots(this.m_list_WeekTask, flags);
  }
  set rd_lvlTargetList(flags: readonly boolean[]) {
    if (this.m_topTabIndex === Tab.TeamRate) layDots(this.m_list_WeekTask, flags);
  }
}

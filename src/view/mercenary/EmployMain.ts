/*
 * Runs the hall where mercenaries are hired: the offers, the best rewards, recent finds and the
 * renewal of the list. The cp_employMain setter keeps the hall record, which the price, the
 * question before a renewal and the countdown all read. When the countdown ends, fetchAgain asks
 * the server for the current list, and the answer leads either to a plain reread or to the same
 * path as the change button. A flag keeps an expired list from asking over and over.
 */
import { clock } from '../../platform/clock/Clock';
import { Game } from '../../core/app/Game';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityInfo } from '../../core/model/commands';
import { bindClickEvent } from '../../core/screen/binding';
import { cmdID, prop_EmployEntity } from '../../defs/models/employEntity';
import { screens } from '../../defs/screens/screens';
import { t_employ_name_para } from '../../defs/tables/columns';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import type { Candidate, FindLine, Hall } from '../../model/mercenary/hiring';
import { ItemData } from '../../rules/item/ItemData';
import { countedItem } from '../../rules/item/lootLists';
import { getTimeStr } from '../../rules/time/timeTexts';
import { EmployMainUI } from '../../ui/zel';
import { FadingList } from '../../widgets/controls/FadingList';
import { showItems } from '../../widgets/controls/itemStrip';
import { tellReady } from '../../widgets/controls/tellReady';
import { ItemDetail } from '../../widgets/item/ItemDetail';
import { countDown } from '../../widgets/text/countDown';

/**
 * The type admits undefined, so a row without a grade can be looked up and simply counts as not
 * precious.
 */
const PRECIOUS: ReadonlySet<string | undefined> = new Set(['S', 'SS']);
const BEST_SCALE = 0.86;
const BUTTON_REST = 1000;
/** A countdown may end a little early, when a renewal would still cost diamonds. */
const BEYOND_END = 1000;

/** The mercenaries for hire. */
export class EmployMain extends EmployMainUI {
  static url = screens.EmployMain.url;
  static info = screens.EmployMain.info;

  private readonly offers = new FadingList(
    this.m_list_Employ,
    { out: 200, in: 200, stagger: 200 },
    ({ ep }: Candidate) => [ep.hero, ep.id],
  );
  private hall: Hall | undefined;
  /** The end of a countdown renews the list once, whatever comes back. */
  private hasRunOut = false;

  override onAwake(): void {
    bindClickEvent(this.m_grp_Reward, this, ItemDetail.showDetail);
    this.watch('employEntity', prop_EmployEntity);
    this.onRefresh();
  }
  override onRefresh(): void {
    getEntityInfo('employEntity', 'cp_employMain');
    getEntityInfo('employEntity', 'cp_rewardHisList');
  }

  override onEnable(): void {
    tellReady(this);
  }

  /**
   * Ends the fades and this screen's timers, among them a pending fetch and the button's rest,
   * which would otherwise run on a destroyed screen.
   */
  override onDestroy(): void {
    this.offers.stop();
    clock.timers.clearAll(this);
  }

  set cp_employMain(hall: Hall) {
    this.hall = hall;
    this.offers.show(hall.employList);
    this.m_txt_Price.text = hall.changeNeedDiamond;
    showItems(
      this.m_grp_Reward,
      hall.bestAwardItems.map((row) => countedItem(new ItemData(row), '')),
      BEST_SCALE,
    );
    // Time left means the list is fresh, so its own end may trigger one more fetch. With none left
    // the flag stays set, and the fetch is not repeated.
    if (hall.leftRefreshTm > 0) this.hasRunOut = false;
    const runOut = (): void => clock.timers.once(BEYOND_END, this, this.fetchAgain);
    // Drops a fetch still waiting from the previous countdown; the one started next brings its
    // own.
    clock.timers.clear(this, this.fetchAgain);
    countDown(this.m_txt_Time, hall.renewsAt, (ms) => getTimeStr(ms, true), runOut);
  }

  set cp_rewardHisList(lines: FindLine[]) {
    this.m_list_Msg.array = lines;
  }

  private fetchAgain(): void {
    // Without this guard, a server that keeps answering with an expired list would cause a fetch
    // after each answer.
    if (this.hasRunOut) return;
    this.hasRunOut = true;
    exeCmd(cmdID.getEmployData, undefined, this);
  }

  /** The server may have renewed the list by itself. */
  on_cmd_employ_getEmployData(answer: AnswerTo<'cmd_employ_getEmployData'>): void {
    if (answer.errorId !== undefined) return;
    // Time left shows that the list has been renewed already, and it only needs reading. Otherwise
    // the renewal goes through onClickChange, so precious offers are asked about first.
    if (answer.employData.leftRefreshTm > 0) getEntityInfo('employEntity', 'cp_employMain');
    else this.onClickChange();
  }

  onClickChange(): void {
    // If the hall is not loaded yet this is undefined, and the renewal goes ahead without a
    // question.
    const hasPrecious = this.hall?.employList.some((one) =>
      PRECIOUS.has(one.cfg_t_employ[t_employ_name_para]),
    );
    if (!hasPrecious) return this.renew();
    // Meanwhile the list may renew itself, and new people are not what the question was about.
    const asked = this.hall?.renewsAt;
    // A 'yes' counts only if renewsAt is the same as when the question was put; a list renewed in
    // between is left alone.
    Game.instance.error({
      id: id_c_msgCode.refreshEmploy,
      cb: (answer: string) => answer === 'yes' && this.hall?.renewsAt === asked && this.renew(),
    });
  }

  private renew(): void {
    // The question can be answered after this screen is gone.
    if (this.destroyed) return;
    this.m_btn_Change.disabled = true;
    // The button comes back after one second whether or not the server has answered, which keeps
    // quick double taps from sending two renewals.
    clock.timers.once(BUTTON_REST, this, () => (this.m_btn_Change.disabled = false));
    exeCmd(cmdID.refreshEmploy);
  }

  getCostDiamond(): number {
    return this.hall?.changeNeedDiamond ?? 0;
  }
  getCostScore(): number {
    return 0;
  }
}

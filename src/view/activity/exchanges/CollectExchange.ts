/*
 * Shows several exchange activities on one page and switches between them by tab. Opening asks for
 * the list of activities; its arrival picks the first one, which in turn asks for that activity's
 * data and dots. `showActivity` then fills the rows. `m_activityId` holds the current choice, and
 * the requests for dots are made for that id.
 */
import { getEntityInfo, getEntityPoint } from '../../../core/model/commands';
import { prop_UserEntity } from '../../../defs/models/userEntity';
import { screens } from '../../../defs/screens/screens';
import type { BasicData } from '../../../model/activity/ActivityBase';
import { isFollowed } from '../../../model/activity/goods';
import type { Shown } from '../../../model/activity/kinds';
import { fitsLevels } from '../../../rules/activity/limits';
import { CollectExchangeUI } from '../../../ui/activity';
import { activityPage } from '../shared/activityPage';
import { bannerOf, dataOf, periodOf } from '../shared/record';
import { layActivityDots, layDots } from '../shared/rows';
import { exchangeRows } from './CollectExchangeItem';
import type { ExchangeTab } from './ExchangeActivityTabItem';

/**
 * The two x positions of the row list: 78 without tabs, 132 when the tabs take up room on the
 * left.
 */
const ROWS_X = { alone: 78, besideTabs: 132 };

/** The hub of exchanges: a tab for each activity, and the rows of the chosen one. */
export class CollectExchange extends activityPage(CollectExchangeUI) {
  static url = screens.CollectExchange.url;
  static info = screens.CollectExchange.info;

  private m_tabs: readonly BasicData[] = [];

  override onAwake(): void {
    this.watch('userEntity', prop_UserEntity);
  }

  /** It is opened without an activity, and chooses one itself. */
  override onOpened(_link?: unknown): void {
    super.onOpened(0);
    getEntityInfo('activityEntity', 'cp_exchange_showList');
  }

  set cp_exchange_showList(activities: readonly BasicData[]) {
    this.m_tabs = activities;
    // A single activity needs no tab, and its rows stand in the middle.
    const { m_list_Activity: tabs, m_list_Exchange: rows } = this;
    tabs.visible = activities.length > 1;
    rows.x = tabs.visible ? ROWS_X.besideTabs : ROWS_X.alone;
    // The first activity is chosen at once; with an empty list this does nothing.
    this.onSelectActivity(0);
  }

  onSelectActivity(index: number): void {
    const actId = this.m_tabs.at(index)?.actId;
    // An index outside the list, or the activity already chosen, asks for nothing.
    if (actId === undefined || actId === this.m_activityId) return;
    this.m_activityId = actId;
    // The tab rows are made anew, so that exactly the one at `index` is marked as selected.
    this.m_list_Activity.array = this.m_tabs.map((tab, i): ExchangeTab => ({
      ...tab,
      isSelect: i === index,
    }));
    this.askActivity();
    this.askDots();
  }

  /** It holds which rows are followed, and only those have dots. */
  set exData(_data: unknown) {
    this.askDots();
  }

  private askDots(): void {
    getEntityPoint(['rd_actGroupExchangeList'], [{ actId: this.m_activityId }]);
  }

  showActivity(data: Shown<'itemExchange'>): void {
    this.m_txt_Time.text = periodOf(data);
    this.m_img_Banner.skin = bannerOf(data);
    // `exchangeRows` numbers the rows before the filter drops those outside the player's levels.
    // If the middle one of three is dropped, the others keep indexes 0 and 2, which following and
    // exchanging both send to the server.
    this.m_list_Exchange.array = exchangeRows(data, dataOf(data).exchange, data.userActivity)
      .filter(({ exchange }) => fitsLevels(exchange, data.userLvl, data.magicLvl))
      .map((row) => ({ ...row, isFollowed: isFollowed(data.exData, row.index) }));
    // The new rows carry no dots yet, so the flags are asked for once the list is filled.
    this.askDots();
  }

  /**
   * These flags are for the tabs and come keyed by number; those in `rd_actExchangeList` are a
   * plain list for the rows.
   */
  set rd_actGroupExchangeList(flags: Readonly<Record<number, boolean>>) {
    layActivityDots(this.m_list_Activity, flags);
  }
  set rd_actExchangeList(flags: readonly boolean[]) {
    layDots(this.m_list_Exchange, flags);
  }
}

/*
 * Binds the shared hub to one group of activities by naming its table of screens, its list and its
 * dots. The list's setter passes new activities on to showList, which fills the rows and then asks
 * for the dots.
 */
import { activityOpenConfig } from '../../../defs/screens/activityScreens';
import { screens } from '../../../defs/screens/screens';
import type { BasicData } from '../../../model/activity/ActivityBase';
import { OptimizationActivityUI } from '../../../ui/activity';
import { layActivityDots } from '../shared/rows';
import { activityHub } from './activityHub';

/** The hub of the selected offers. */
export class OptimizationActivity extends activityHub(OptimizationActivityUI, {
  screens: activityOpenConfig.OptimizationActivity,
  list: 'cp_youxuan_showList',
  dots: 'rd_youxuanList',
}) {
  static url = screens.OptimizationActivity.url;
  static info = screens.OptimizationActivity.info;

  set cp_youxuan_showList(activities: readonly BasicData[]) {
    this.showList(activities);
  }
  /**
   * Flags are keyed by number, not by place in the list.
   */
  set rd_youxuanList(flags: Readonly<Record<number, boolean>>) {
    layActivityDots(this.m_list_Activity, flags);
  }
}

/*
 * Binds the shared hub to a second group of activities, with its own table of screens, list and
 * dots. New activities arrive in the list's setter and go on to showList, while the dots have a
 * separate setter.
 */
import { activityOpenConfig } from '../../../defs/screens/activityScreens';
import { screens } from '../../../defs/screens/screens';
import type { BasicData } from '../../../model/activity/ActivityBase';
import { TimeLimitActivityUI } from '../../../ui/activity';
import { layActivityDots } from '../shared/rows';
import { activityHub } from './activityHub';

/** The hub of what lasts only for a time. */
export class TimeLimitActivity extends activityHub(TimeLimitActivityUI, {
  screens: activityOpenConfig.TimeLimitActivity,
  list: 'cp_limit_showList',
  dots: 'rd_limitActivityList',
}) {
  static url = screens.TimeLimitActivity.url;
  static info = screens.TimeLimitActivity.info;

  /**
   * The name must match the list key given to activityHub above, as that is what gets requested.
   */
  set cp_limit_showList(activities: readonly BasicData[]) {
    this.showList(activities);
  }
  set rd_limitActivityList(flags: Readonly<Record<number, boolean>>) {
    layActivityDots(this.m_list_Activity, flags);
  }
}

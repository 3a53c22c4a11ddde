/*
 * Lists one reward for each login day and measures progress by the number of days logged in. The
 * activity's data is used for its goods alone; the thresholds and the title are made here, in the
 * form that targetRows takes.
 */
import { getEntityPoint } from '../../../core/model/commands';
import * as Lang from '../../../defs/lang';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import type { Shown } from '../../../model/activity/kinds';
import { SevenLoginUI } from '../../../ui/activity';
import { activityPage } from '../shared/activityPage';
import { targetRows } from '../shared/claimRow';
import { bannerOf, dataOf, idOf, periodOf } from '../shared/record';
import { claimedLast, layDots } from '../shared/rows';

/** A reward for each of the first days of playing. */
export class SevenLogin extends activityPage(SevenLoginUI) {
  static url = screens.SevenLogin.url;
  static info = screens.SevenLogin.info;

  showActivity(data: Shown<'sevenLogin'>): void {
    const { itemsArr } = dataOf(data);
    // The place of a reward gives its day: three entries in itemsArr get the thresholds 1, 2 and
    // 3. getLang is handed "%s" itself, so the title keeps a gap for the number.
    const days = { itemsArr, paras: itemsArr.map((_, row) => row + 1), title: getLang(Lang.dayNumber, '%s') };
    this.m_img_Bg.skin = bannerOf(data);
    this.m_txt_Time.text = periodOf(data);
    this.m_list_Items.array = claimedLast(
      targetRows(idOf(data), days, data.exActivity.loginDaysNum, data.userActivity),
    );
    getEntityPoint(['rd_sevenLogin'], [{ actId: idOf(data) }]);
  }

  set rd_sevenLoginList(flags: readonly boolean[]) {
    layDots(this.m_list_Items, flags);
  }
}

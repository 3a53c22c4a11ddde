/*
 * Shows the pass rewards as rows built by passRows, under the activity's banner. Flags that reach
 * rd_abyssPass are laid on the rows by place, so the list has to be filled before they come.
 */
import { getEntityPoint } from '../../../core/model/commands';
import * as Lang from '../../../defs/lang';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import type { Shown } from '../../../model/activity/kinds';
import { AbyssPassUI } from '../../../ui/activity';
import { activityPage } from '../shared/activityPage';
import { bannerOf, endOf } from '../shared/record';
import { layDots } from '../shared/rows';
import { fromNow, inWords } from '../shared/timeLeft';
import { passRows } from './passRows';

/** Rewards for copies of the abyss. */
export class AbyssPass extends activityPage(AbyssPassUI) {
  static url = screens.AbyssPass.url;
  static info = screens.AbyssPass.info;

  showActivity(data: Shown<'abyssPass'>): void {
    // This is worked out once for each showing and does not tick, unlike a label given to
    // showTimeLeft.
    this.m_txt_RemainingTime.text = getLang(Lang.passTimeLeft, inWords(endOf(data).getTime() - fromNow()));
    this.m_img_Bg.skin = bannerOf(data);
    this.m_list_Reward.array = passRows(data);
    getEntityPoint(['rd_abyssPass']);
  }

  set rd_abyssPass(flags: readonly boolean[]) {
    layDots(this.m_list_Reward, flags);
  }
}

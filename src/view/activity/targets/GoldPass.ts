/*
 * Fills a list with the rows that passRows builds and later marks them with red dots by place. The
 * rows are set before getEntityPoint is called, so that flags arriving at rd_goldPass meet the new
 * rows and not the former ones.
 */
import { getEntityPoint } from '../../../core/model/commands';
import { screens } from '../../../defs/screens/screens';
import type { Shown } from '../../../model/activity/kinds';
import { GoldPassUI } from '../../../ui/activity';
import { activityPage } from '../shared/activityPage';
import { bannerOf } from '../shared/record';
import { layDots } from '../shared/rows';
import { passRows } from './passRows';

/** Rewards for gold trials that were held to their last wave. */
export class GoldPass extends activityPage(GoldPassUI) {
  static url = screens.GoldPass.url;
  static info = screens.GoldPass.info;

  showActivity(data: Shown<'goldPass'>): void {
    this.m_img_Bg.skin = bannerOf(data);
    this.m_list_Reward.array = passRows(data, true);
    getEntityPoint(['rd_goldPass']);
  }

  set rd_goldPass(flags: readonly boolean[]) {
    layDots(this.m_list_Reward, flags);
  }
}

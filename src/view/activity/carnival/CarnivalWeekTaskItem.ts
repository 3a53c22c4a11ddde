/*
 * Shows one weekly task with the points it has earned and can earn. The counting is done
 * beforehand by Carnival's showWeek, so the cell only formats the row and follows the task's link.
 */
import * as Lang from '../../../defs/lang';
import { getLang } from '../../../defs/util/lang';
import type { WeekTask } from '../../../rules/activity/forms';
import { stringFormat } from '../../../rules/text/parameters';
import { CarnivalWeekTaskItemUI } from '../../../ui/activity';
import { iconOf } from '../shared/items';
import { followLink } from '../shared/paying';

export interface WeekTaskRow {
  task: WeekTask;
  /** Times that count, and the points for each. */
  done: number;
  each: number;
  /**
   * True only in the current week while the task is unfinished.
   */
  isGo: boolean;
}

export class CarnivalWeekTaskItem extends CarnivalWeekTaskItemUI {
  declare dataSource: WeekTaskRow;

  dataChanged(): void {
    const { task, done, each, isGo } = this.dataSource;
    this.m_txt_Title.text = task.title;
    this.m_txt_Describe.text = stringFormat(task.desc, [task.para]);
    this.m_img_RewardItem.skin = iconOf(task.items[0][0]);
    // Points, not times: 3 of 5 times at 10 each read "30/50".
    this.m_txt_Token.text = `${done * each}/${task.para * each}`;
    this.m_txt_ExpOnly.text = getLang(Lang.carnivalPointsEach, each);
    this.m_btn_Achieve.visible = isGo;
    // An unfinished task of a past week shows neither the button nor this mark.
    this.m_img_Done.visible = done >= task.para;
  }

  onClickAchieve(): void {
    followLink(this.dataSource.task.uiLink);
  }
}

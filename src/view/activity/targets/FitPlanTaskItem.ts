/*
 * Shows one task with the points gained so far, a link to where it can be done, and for one type
 * of task a running countdown. dataChanged may run again on the same cell, so it sets each of
 * these parts anew.
 */
import { activityTaskTypeKey } from '../../../defs/enums/tasks';
import * as Lang from '../../../defs/lang';
import { getLang } from '../../../defs/util/lang';
import type { FitTask } from '../../../rules/activity/forms';
import { stringFormat } from '../../../rules/text/parameters';
import { FitPlanTaskItemUI } from '../../../ui/activity';
import { countDown, stopCountDown } from '../../../widgets/text/countDown';
import { followLink } from '../shared/paying';
import { fromNow, inWords } from '../shared/timeLeft';

const TITLE_Y = { alone: 21, aboveTime: 13 };

export interface FitRow {
  task: FitTask;
  done: number;
}

export class FitPlanTaskItem extends FitPlanTaskItemUI {
  declare dataSource: FitRow;

  dataChanged(): void {
    const { task, done } = this.dataSource;
    const { title, para, value, uiLink, leftTime } = task;
    this.m_txt_Title.text = stringFormat(title, [para]);
    // Progress is told in points and stops at the full amount: with para 5 and value 10, 3 done
    // reads "30/50" and 7 done reads "50/50".
    this.m_txt_Num.text = `${Math.min(done, para) * value}/${para * value}`;
    this.m_btn_Go.visible = Boolean(uiLink) && done < para;
    this.m_txt_Achieve.visible = done >= para;
    this.m_txt_EveryTimeNum.text = getLang(Lang.fitPointsEach, value);

    const { m_txt_EndTime: time } = this;
    // A countdown left from an earlier row would go on writing into this label, so it is stopped
    // before the type is looked at.
    stopCountDown(time);
    time.visible = task.type === activityTaskTypeKey.dianaActNum;
    this.m_txt_Title.y = time.visible ? TITLE_Y.aboveTime : TITLE_Y.alone;
    if (!time.visible) return;
    time.color = '#ff0000';
    // leftTime is a span in milliseconds, and the countdown wants an end, so it is added to the
    // present time.
    countDown(time, fromNow(leftTime), (ms) =>
      ms > 0 ? getLang(Lang.timeLeftInActivity, inWords(ms)) : getLang(Lang.activityOver),
    );
  }

  onClickGo(): void {
    followLink(this.dataSource.task.uiLink);
  }
}

/*
 * Fills one task row of the turntable and follows the task's link on a tap.
 */
import * as Lang from '../../../defs/lang';
import { getLang } from '../../../defs/util/lang';
import { stringFormat } from '../../../rules/text/parameters';
import { TurnTableItemUI } from '../../../ui/activity';
import { followLink } from '../shared/paying';
import type { SpinRow } from './taskWheel';

export class TurnTableItem extends TurnTableItemUI {
  declare dataSource: SpinRow;

  dataChanged(): void {
    const { task, done } = this.dataSource;
    this.m_txt_Title.text = stringFormat(task.title, [task.para]);
    // Progress stops at the target, so 5 done of 3 reads 3/3.
    this.m_txt_Num.text = `${Math.min(done, task.para)}/${task.para}`;
    this.m_txt_GetNum.text = getLang(Lang.moreSpins, task.num);
    this.m_txt_Achieve.visible = done >= task.para;
    // The button needs a link and an unfinished task, so it goes away once done reaches the
    // target.
    this.m_btn_GoTo.visible = Boolean(task.uiLink) && done < task.para;
  }

  onClickGoTo(): void {
    followLink(this.dataSource.task.uiLink);
  }
}

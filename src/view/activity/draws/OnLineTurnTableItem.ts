/*
 * Fills one row of the online-time tasks with its text, the spins it brings and its progress.
 */
import * as Lang from '../../../defs/lang';
import { getLang } from '../../../defs/util/lang';
import { stringFormat } from '../../../rules/text/parameters';
import { OnLineTurnTableItemUI } from '../../../ui/activity';
import type { SpinRow } from './taskWheel';

export class OnLineTurnTableItem extends OnLineTurnTableItemUI {
  declare dataSource: SpinRow;

  dataChanged(): void {
    const { task, done } = this.dataSource;
    this.m_txt_Desc.text = stringFormat(task.title, [task.para]);
    this.m_txt_Reward.text = getLang(Lang.moreSpins, task.num);
    // Progress stops at the target: 45 done of 30 reads 30/30, while the done mark compares the
    // uncapped value.
    this.m_txt_Num.text = `${Math.min(done, task.para)}/${task.para}`;
    this.m_txt_Done.visible = done >= task.para;
    this.m_btn_GoTo.visible = false;
  }
}

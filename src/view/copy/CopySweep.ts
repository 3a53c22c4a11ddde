/*
 * Lets the player pick a number of sweeps for one dungeon and sends them as a single command.
 * onOpened stores the id and follows cp_copySweep, whose setter supplies the remaining entries and
 * the ticket count, and the quantity control reads its upper limit from there. The answer to the
 * sweep leads to the reward dialog, to the ways of getting a missing item, or to buying entries.
 * After a purchase the dialog refreshes itself and waits for another tap.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Answer } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { color } from '../../defs/consts/colors';
import { cmdID, prop_CopyEntity } from '../../defs/models/copyEntity';
import { screens } from '../../defs/screens/screens';
import type { SweepAnswer, SweepChoice } from '../../model/copy/sweeps';
import { CopySweepUI } from '../../ui/zel';
import { raiseGainWay } from '../../rules/item/raiseGainWay';
import { Quantity } from '../../rules/item/Quantity';
import { itemColour, itemName } from '../../rules/text/cellText';
import { shownEntries } from './rowMarks';

const SHORT = color[501];

/** The player chooses how often a copy is swept. */
export class CopySweep extends CopySweepUI {
  static url = screens.CopySweep.url;

  private m_copyId = 0;
  private m_left = 1;
  private readonly quantity = new Quantity(this, {
    steps: { BtnSubTen: -10, BtnSub: -1, BtnAdd: 1, BtnAddTen: 10 },
    // Read through a function, so a new m_left counts without rebuilding the control. With 7
    // entries left the limit is 7; with 0 it is still 1, so that one sweep can be asked for and
    // the answer can lead to a purchase.
    most: () => Math.max(1, this.m_left),
    show: (count) => (this.m_txt_CurTimes.text = count),
  });

  override onOpened({ copyId }: { copyId: number }): void {
    this.m_copyId = copyId;
    this.follow('copyEntity', prop_CopyEntity, ['cp_copySweep', { copyId }]);
  }

  set cp_copySweep({ leftTimes, ticket }: SweepChoice) {
    // Stored before the count is read below, because the limit of the quantity depends on it.
    this.m_left = leftTimes;
    this.m_txt_Times.text = shownEntries(leftTimes);
    this.m_txt_CurTimes.text = this.quantity.count;
    // Just the last ticket entry is shown. With no entry at all the item texts keep what they had.
    const need = Object.values(ticket).at(-1);
    if (!need) return;
    const colour = itemColour(need.itemCfg);
    this.m_txt_ItemName.text = itemName(need.itemCfg);
    this.m_txt_ItemName.color = colour;
    // Owned before needed: 3 of 5 reads "3/5" in the colour for a shortage, while 5 of 5 takes the
    // item's own colour.
    this.m_txt_ItemNum.text = `${need.num}/${need.needNum}`;
    this.m_txt_ItemNum.color = need.num >= need.needNum ? colour : SHORT;
  }

  onClickBtnDo(): void {
    exeCmd(cmdID.copyWipe, { copyId: this.m_copyId, num: this.quantity.count }, this);
  }
  on_cmd_copy_copyWipe(answer: Answer<SweepAnswer>): void {
    if (answer.errorId !== undefined) return;
    if ('noItem' in answer) raiseGainWay(answer.itemId, answer.buyNum);
    else if ('noCopyTimes' in answer) this.onClickBtnAddTimes();
    else Scene.loadDialog(screens.CopySweepReward.url, false, { result: answer, copyId: this.m_copyId });
  }

  onClickBtnAddTimes(): void {
    exeCmd(cmdID.buyCopyCount, { copyId: this.m_copyId }, this);
  }
  on_cmd_copy_buyCopyCount(_answer: Answer<PlainRecord>): void {
    // The answer is not examined: after a success and after a failure alike the figures are asked
    // for again.
    this.onRefresh();
  }

  onClickBtnCancel(): void {
    this.close();
  }
}

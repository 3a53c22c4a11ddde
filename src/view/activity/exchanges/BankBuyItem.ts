/*
 * Draws one rebate row of the bank and sends its purchase. The row carries both the player's own
 * state (`hasGet`) and the count of bonds bought (`buyNum`), and together they decide whether the
 * button works. The bank page builds these rows anew, and `dataChanged` redraws the cell from
 * them.
 */
import { exeCmd } from '../../../core/model/commands';
import * as Lang from '../../../defs/lang';
import { cmdID } from '../../../defs/models/activityEntity';
import { getLang } from '../../../defs/util/lang';
import type { DataOf } from '../../../rules/activity/forms';
import { stringFormat } from '../../../rules/text/parameters';
import { BankBuyItemUI } from '../../../ui/activity';
import { iconOf, itemCells } from '../shared/items';
import { diamondsIn, scoreIn } from '../shared/paying';
import { hangRowDots, showRowDot, type Dotted } from '../shared/rows';

/**
 * `index` is the row's place in the configured list, which stays the same when the page sorts
 * claimed rows to the end.
 */
export type BankRebate = DataOf<'exchangeBank'>['exchange'][number] &
  Dotted & { index: number; activityId: number; hasGet: boolean; buyNum: number };

/** Goods that are sold once enough bonds have been bought. */
export class BankBuyItem extends BankBuyItemUI {
  declare dataSource: BankRebate;

  override onAwake(): void {
    hangRowDots(this, this.m_btn_Buyreward);
  }

  dataChanged(): void {
    const {
      costItems: [[costId, price]],
      items,
      title,
      tips,
      buyLimit,
      buyNum,
      hasGet,
    } = this.dataSource;
    this.m_img_CostIcon.skin = iconOf(costId);
    this.m_txt_CostNum.text = price;
    this.m_txt_Title.text = stringFormat(title, [buyLimit]);
    this.m_txt_Discount.text = tips;
    this.m_list_Rewards.array = itemCells(items);
    this.m_btn_Buyreward.label = getLang(hasGet ? Lang.bought : Lang.buy);
    // With a `buyLimit` of 100, the button is greyed at 99 and opens at 100, until the goods are
    // bought.
    this.m_btn_Buyreward.disabled = hasGet || buyNum < buyLimit;
    showRowDot(this);
  }

  onClickBuyreward(): void {
    // The prefix `2_` marks a rebate; the third configured row sends `2_2`.
    exeCmd(cmdID.receive, { id: this.dataSource.activityId, index: `2_${this.dataSource.index}` });
  }

  getCostDiamond(): number {
    return diamondsIn(this.dataSource.costItems[0]);
  }
  getCostScore(): number {
    return scoreIn(this.dataSource.costItems[0]);
  }
}

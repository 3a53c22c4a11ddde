/*
 * Shows one exchange: what it gives, its price and how often it has been used. The click sends the
 * row's position back, and the new count returns with the next data for the list.
 */
import { exeCmd } from '../../../core/model/commands';
import * as Lang from '../../../defs/lang';
import { cmdID } from '../../../defs/models/activityEntity';
import { getLang } from '../../../defs/util/lang';
import type { Trade } from '../../../rules/activity/forms';
import { capOf } from '../../../rules/activity/limits';
import { CarnivalExchangeItemUI } from '../../../ui/activity';
import { iconOf, showPool } from '../shared/items';
import { showPrice } from '../shared/paying';
import { hangRowDots, showRowDot, type Dotted } from '../shared/rows';

/**
 * The table's row, widened with its position and the player's use of it. CarnivalExchange adds
 * these.
 */
export type CarnivalGoods = Trade &
  Dotted & { title: string; index: number; activityId: number; userNum: number };

export class CarnivalExchangeItem extends CarnivalExchangeItemUI {
  declare dataSource: CarnivalGoods;

  override onAwake(): void {
    hangRowDots(this, this.m_btn_Achieve);
  }

  dataChanged(): void {
    const {
      title,
      items,
      costItems: [[costId, price]],
      userNum,
    } = this.dataSource;
    const cap = capOf(this.dataSource);
    this.m_txt_Name.text = title;
    showPool([this.m_item_Icon], items);
    this.m_img_Monery.skin = iconOf(costId);
    showPrice(this.m_txt_Monery, [costId, price]);
    this.m_txt_Residual.text = getLang(Lang.exchanged, userNum, cap);
    // One test drives both the mark and the disabling. With a cap of 5, the fifth exchange turns
    // them on, and a reused cell below its cap turns them off.
    this.m_img_Received.visible = this.m_grp_Info.disabled = userNum >= cap;
    showRowDot(this);
  }

  onClickAchieve(): void {
    // The goods at position 2 are asked for as "6_2".
    exeCmd(cmdID.receive, { id: this.dataSource.activityId, index: `6_${this.dataSource.index}` });
  }
}

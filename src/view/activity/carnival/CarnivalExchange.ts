/*
 * Fills the exchange page with the player's tokens and the goods they buy. Each row carries its
 * own position and the number of exchanges already made, so the cell can show its limit and send
 * its command without this page.
 */
import { getEntityPoint } from '../../../core/model/commands';
import { spItemIdKey as item } from '../../../defs/enums/items';
import type { Shown } from '../../../model/activity/kinds';
import { usedOf } from '../../../rules/activity/limits';
import { CarnivalExchangeUI } from '../../../ui/activity';
import { iconOf } from '../shared/items';
import { dataOf, idOf } from '../shared/record';
import { layDots } from '../shared/rows';
import type { CarnivalGoods } from './CarnivalExchangeItem';
import { carnivalPanel } from './carnivalPanel';

/** Where the carnival's tokens are spent. */
export class CarnivalExchange extends carnivalPanel(CarnivalExchangeUI) {
  showCarnival(data: Shown<'carnival'>): void {
    // A carnival without an exchange table gives an empty list.
    const { exchange = [] } = dataOf(data);
    this.m_img_Token.skin = iconOf(item.token);
    this.m_txt_Token.text = data.bagData[item.token];
    this.m_list_Goods.array = exchange.map((row, index): CarnivalGoods => {
      // The position in the table identifies the goods both in the player's record and in the
      // cell's command, so rows must not be sorted or filtered before this.
      return { ...row, index, activityId: idOf(data), userNum: usedOf(data.userActivity?.exchange, index) };
    });
    getEntityPoint(['rd_carnivalExchangeList']);
  }

  set rd_carnivalExchangeList(flags: readonly boolean[]) {
    layDots(this.m_list_Goods, flags);
  }
}

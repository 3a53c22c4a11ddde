/*
 * Fills the cell of one gift pack: the shared code shows price and sale state, then its items
 * follow.
 */
import { RechargeGiftItemUI } from '../../../ui/activity';
import { itemCells } from '../shared/items';
import { giftCell } from './giftCell';

export class RechargeGiftItem extends giftCell(RechargeGiftItemUI) {
  override dataChanged(): void {
    super.dataChanged();
    this.m_list_Rewards.array = itemCells(this.dataSource.exchange.items);
  }
}

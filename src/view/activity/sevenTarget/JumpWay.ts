/*
 * Follows the ways to gain the one item whose id it is opened with, and lists them again whenever
 * that property comes.
 */
import { prop_BagEntity } from '../../../defs/models/bagEntity';
import { screens } from '../../../defs/screens/screens';
import type { ItemGainWayRecord } from '../../../rules/item/records';
import { JumpWayUI } from '../../../ui/zel';

/** Lists where an item can be had. */
export class JumpWay extends JumpWayUI {
  static url = screens.JumpWay.url;

  override onOpened({ itemId }: { itemId: number }): void {
    this.follow('bagEntity', prop_BagEntity, ['cp_itemGainWay', { itemId }]);
  }

  set cp_itemGainWay({ gainWayArr }: ItemGainWayRecord) {
    // The copy gives the list an array of its own, apart from the record's.
    this.m_list_JumpTo.array = [...gainWayArr];
  }
}

/*
 * Draws one row of the gold shop and sends the purchase when it is tapped. Amount, icon and price
 * come from the shop table row inside dataSource, and the price shown is the one getCostDiamond
 * reports.
 */
import { exeCmd } from '../../core/model/commands';
import { ResType } from '../../defs/consts/resources';
import { spItemIdKey } from '../../defs/enums/items';
import { shopTypeKey } from '../../defs/enums/shop';
import { cmdID } from '../../defs/models/shopEntity';
import { StoreGold } from '../../defs/screens/statics';
import { c_shop_id, c_shop_itemNum, c_shop_price } from '../../defs/tables/columns';
import { getResPath } from '../../defs/util/resPath';
import type { ShopGoods } from '../../model/shop/offers';
import { StoreGoldItemUI } from '../../ui/zel';

/** A heap of gold with its price. */
export class StoreGoldItem extends StoreGoldItemUI {
  declare dataSource: ShopGoods | undefined;

  dataChanged(): void {
    // Needs a row to be set, unlike the buy and cost methods, which put up with an empty cell.
    const row = this.dataSource!.c_shopData;
    this.m_txt_GetNum.text = row[c_shop_itemNum] ?? 0;
    // A row whose id has no icon of its own in itemIcoPair gets the common gold icon.
    this.m_img_Icon.skin = getResPath(
      ResType.rt_itemIcon,
      StoreGold.itemIcoPair[row[c_shop_id]] ?? spItemIdKey.gold,
    );
    this.m_txt_Cost.text = this.getCostDiamond();
  }

  onClickBuy(): void {
    // Sends the place of the goods in the offer, not their table id, and one piece per tap.
    if (this.dataSource) exeCmd(cmdID.buy, { index: this.dataSource.index, type: shopTypeKey.gold, num: 1 });
  }

  getCostDiamond(): number {
    return this.dataSource?.c_shopData[c_shop_price] ?? 0;
  }
  getCostScore(): number {
    return 0;
  }
}

/*
 * Fills one cell of a merchant's list with goods, price, currency icon and, when reduced, a
 * discount badge. A click opens the purchase dialog with the same goods.
 */
import { callHook } from '../../core/bridge/platform';
import { Scene } from '../../core/screen/Scene';
import { spItemIdKey } from '../../defs/enums/items';
import { screens } from '../../defs/screens/screens';
import { c_shop_discount, c_shop_price, t_item_id } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import type { ShopGoods } from '../../model/shop/offers';
import { formatByWan } from '../../rules/text/numbers';
import { ShopItemUI } from '../../ui/zel';
import { coinOf, DISCOUNT_TEXT, FULL_PRICE, showGoods } from './goodsCell';

/** One of a merchant's goods. */
export class ShopItem extends ShopItemUI {
  declare dataSource: ShopGoods;

  dataChanged(): void {
    const goods = this.dataSource;
    const price = goods.c_shopData[c_shop_price] ?? 0;
    // A discount of zero or none at all counts as full price, which hides the badge.
    const discount = goods.c_shopData[c_shop_discount] || FULL_PRICE;
    this.m_grp_Rebate.visible = discount !== FULL_PRICE;
    if (discount !== FULL_PRICE) {
      // A discount of 8000 is written as 8, and one of 8500 as 8.5.
      this.m_txt_Rebate.text = `${discount / 1000}${getLang(DISCOUNT_TEXT)}`;
      // Runs after the label is set, and for reduced goods only; it gets the raw discount, not a
      // fraction.
      callHook('fixed_OverloadRebate', this, discount, getLang);
    }
    showGoods(this, goods, discount);
    // Gold is shortened by formatByWan, while prices in other currencies are written in full.
    this.m_txt_CostNum.text = goods.currencyInfo[t_item_id] === spItemIdKey.gold ? formatByWan(price) : price;
    this.m_img_CostIcon.skin = coinOf(goods);
  }

  onClickBuy(): void {
    Scene.loadDialog(screens.ShopBuyConfirm.url, false, this.dataSource);
  }
}

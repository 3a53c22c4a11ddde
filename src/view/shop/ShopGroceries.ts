/*
 * Shows the grocer's offer by passing it to showPurse and its goods to the list. Unlike pages with
 * changing goods, it sets up no renewal time; the base from shopPage gets the shop type and talk
 * number.
 */
import { shopTypeKey } from '../../defs/enums/shop';
import { screens } from '../../defs/screens/screens';
import type { ShopView } from '../../model/shop/offers';
import { ShopGroceriesUI } from '../../ui/zel';
import { shopPage, showPurse } from './shopPage';

/** The grocer, who always has the same goods. */
export class ShopGroceries extends shopPage(ShopGroceriesUI, { type: shopTypeKey.normal, talk: 16 }) {
  static url = screens.ShopGroceries.url;
  static info = screens.ShopGroceries.info;

  protected showOffer(offer: ShopView): void {
    showPurse(this, offer);
    this.m_list_Goods.array = offer.itemList;
  }
}

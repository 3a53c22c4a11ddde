/*
 * Shows the purse and the gold offers of the gold shop; the shopPage base asks for the offer and
 * calls showOffer only when its shopType is the gold one.
 */
import { shopTypeKey } from '../../defs/enums/shop';
import { screens } from '../../defs/screens/screens';
import type { ShopView } from '../../model/shop/offers';
import { StoreGoldUI } from '../../ui/zel';
import { shopPage, showPurse } from './shopPage';

/** Gold for diamonds, a purchase with each tap. */
export class StoreGold extends shopPage(StoreGoldUI, { type: shopTypeKey.gold }) {
  static url = screens.StoreGold.url;
  static info = screens.StoreGold.info;

  protected showOffer(offer: ShopView): void {
    showPurse(this, offer);
    this.m_list_Exchange.array = offer.itemList;
  }
}

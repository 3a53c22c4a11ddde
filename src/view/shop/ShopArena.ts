/*
 * Shows the arena merchant's offer: the prestige owned, the goods and the time until renewal. The
 * base built by shopPage gets the shop type and talk number, and showOffer fills in what is
 * particular to this page.
 */
import { spItemIdKey } from '../../defs/enums/items';
import { shopTypeKey } from '../../defs/enums/shop';
import { screens } from '../../defs/screens/screens';
import type { ShopView } from '../../model/shop/offers';
import { ShopArenaUI } from '../../ui/zel';
import { shopPage } from './shopPage';

/** The merchant who takes the prestige of the arena. */
export class ShopArena extends shopPage(ShopArenaUI, { type: shopTypeKey.arena, talk: 18 }) {
  static url = screens.ShopArena.url;
  static info = screens.ShopArena.info;

  protected showOffer(offer: ShopView): void {
    this.m_txt_Prestige.text = offer.haveMoney[spItemIdKey.prestige] ?? 0;
    this.m_list_Goods.array = offer.itemList;
    // Keeps a row selected in the last offer from staying selected in this one.
    this.m_list_Goods.selectedIndex = -1;
    this.awaitRenewal(this.m_txt_RefreshTime, offer);
  }
}

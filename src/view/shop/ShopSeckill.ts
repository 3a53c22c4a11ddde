/*
 * Fills the flash sale page from the offer that the shopPage base asks for and passes to
 * showOffer. Showing it also restarts the countdown to the next offer, stores the offer's lastTime
 * locally and asks for the red dots of the rows.
 */
import { localStore } from '../../core/base/localStore';
import { getEntityPoint } from '../../core/model/commands';
import { LocalKeys } from '../../defs/consts/storage';
import { shopTypeKey } from '../../defs/enums/shop';
import { prop_PointEntity } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import type { ShopView } from '../../model/shop/offers';
import { ShopSeckillUI } from '../../ui/zel';
import { markRows } from '../../widgets/controls/rows';
import { shopPage, showPurse } from './shopPage';

/** The flash sale of the day, for holders of the month card. */
export class ShopSeckill extends shopPage(ShopSeckillUI, { type: shopTypeKey.trumpSelect, talk: 17 }) {
  static url = screens.ShopSeckill.url;
  static info = screens.ShopSeckill.info;

  override onAwake(): void {
    // The base watches the shop entity here and starts the merchant's line; without this call no
    // offer would reach the page.
    super.onAwake();
    this.watch('pointEntity', prop_PointEntity);
  }

  protected showOffer(offer: ShopView): void {
    showPurse(this, offer);
    this.m_list_Goods.array = offer.itemList;
    // Replaces any countdown and pending request of an earlier offer, so repeated offers don't
    // pile up timers.
    this.awaitRenewal(this.m_txt_RefreshTime, offer);
    localStore.set(LocalKeys.shopSeckill, offer.lastTime);
    getEntityPoint(['rd_shopSeckill']);
  }

  set rd_shopSeckillList(dots: boolean[]) {
    markRows(this.m_list_Goods, dots);
  }
}

/*
 * Shows an offer that changes with time, its goods fading out and in, and lets the player renew it
 * for diamonds. The base from shopPage does the common work, so the overrides of onAwake and
 * onDestroy call it first. The refresh command carries the shop type.
 */
import { localStore } from '../../core/base/localStore';
import { exeCmd } from '../../core/model/commands';
import { LocalKeys } from '../../defs/consts/storage';
import { shopTypeKey } from '../../defs/enums/shop';
import { cmdID } from '../../defs/models/shopEntity';
import { c_shop_id } from '../../defs/tables/columns';
import { screens } from '../../defs/screens/screens';
import type { ShopGoods, ShopView } from '../../model/shop/offers';
import { MYSTERY_RENEWAL } from '../../rules/shops';
import { ShopMysticUI } from '../../ui/zel';
import { FadingList } from '../../widgets/controls/FadingList';
import { shopPage, showPurse } from './shopPage';

const type = shopTypeKey.mystery;

/**
 * Tells one slot's content from another by place and goods id together: the same goods at another
 * place make a different slot.
 */
const slotOf = ({ index, c_shopData }: ShopGoods) => [index, c_shopData[c_shop_id]];

/** The merchant who has other goods every few hours, or at once for diamonds. */
export class ShopMystic extends shopPage(ShopMysticUI, { type, talk: 15 }) {
  static url = screens.ShopMystic.url;
  static info = screens.ShopMystic.info;

  private readonly goods = new FadingList(
    this.m_list_Goods,
    { out: 200, in: 150, stagger: 100, fromStart: true },
    slotOf,
  );

  override onAwake(): void {
    super.onAwake();
    this.m_txt_RefreshCost.text = MYSTERY_RENEWAL;
  }

  override onDestroy(): void {
    super.onDestroy();
    // Ends fades still under way, which would otherwise go on after the screen is gone.
    this.goods.stop();
  }

  protected showOffer(offer: ShopView): void {
    showPurse(this, offer);
    this.goods.show(offer.itemList);
    this.awaitRenewal(this.m_txt_RefreshTime, offer);
    // Stores the time of the offer just shown, so it can be compared with a later one.
    localStore.set(LocalKeys.shopMystic, offer.lastTime);
  }

  onClickRefresh(): void {
    exeCmd(cmdID.refresh, { type });
  }

  getCostDiamond(): number {
    // The same constant is written on the page, so the cost shown and the cost told here agree.
    return MYSTERY_RENEWAL;
  }
  getCostScore(): number {
    return 0;
  }
}

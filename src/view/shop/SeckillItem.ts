/*
 * Fills one cell of the flash sale with the goods, the discount label, and the price before and
 * after the discount. The stored price is the reduced one, and the full price is worked back from
 * it. A click hands the same goods to the purchase dialog, which does the buying.
 */
import { Game } from '../../core/app/Game';
import { callHook } from '../../core/bridge/platform';
import { Scene } from '../../core/screen/Scene';
import * as Lang from '../../defs/lang';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import { c_shop_discount, c_shop_price } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import type { ShopGoods } from '../../model/shop/offers';
import { fullPrice } from '../../rules/shops';
import { formatByWan } from '../../rules/text/numbers';
import { SeckillItemUI } from '../../ui/zel';
import type { Marked } from '../../widgets/controls/rows';
import { coinOf, DISCOUNT_TEXT, FULL_PRICE, showGoods } from './goodsCell';

/** Discounts are told in tenths, unless the edition counts otherwise. */
const TENTHS = 10;

/** One bargain of the flash sale. */
export class SeckillItem extends SeckillItemUI {
  declare dataSource: Marked<ShopGoods>;

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: [220, 152] }]);
  }

  dataChanged(): void {
    const goods = this.dataSource;
    const price = goods.c_shopData[c_shop_price] ?? 0;
    // Zero and a missing value both mean no discount, hence `||` and not `??`.
    const discount = goods.c_shopData[c_shop_discount] || FULL_PRICE;
    // Turns the discount into the units of the label: eight tenths of FULL_PRICE gives 8 with the
    // default of ten, or 80 if countSize is 100.
    const share = (discount * (Game.instance.config.countSize ?? TENTHS)) / FULL_PRICE;
    this.m_txt_Rebate.text =
      discount === FULL_PRICE ? getLang(Lang.fullPrice) : `${share}${getLang(DISCOUNT_TEXT)}`;
    // Called after the label is set, so that the lines above cannot overwrite what the hook does
    // to it. It gets the discount as a fraction of FULL_PRICE.
    callHook('fixed_OverloadRebate', this, discount / FULL_PRICE, getLang, 1);
    showGoods(this, goods, discount);
    this.m_txt_OriPrice.text = formatByWan(fullPrice(price, discount));
    this.m_txt_RebPrice.text = formatByWan(price);
    this.m_img_OriIcon.skin = this.m_img_RebIcon.skin = coinOf(goods);
    this.setupRedPoint(dot.rd_default1, goods[dot.rd_default1] ?? false);
  }

  onClickBuy(): void {
    Scene.loadDialog(screens.ShopBuyConfirm.url, false, this.dataSource);
  }
}

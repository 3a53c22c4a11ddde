/*
 * Lets the player choose a quantity of one kind of goods and sends the purchase. onOpened stores
 * the goods and fills the texts, then sets the count to 1. The Quantity keeps the count and draws
 * on this class for the upper limit and for showing number and total. While the dialog is open it
 * watches the shop, and closes if the goods at the chosen place are replaced. The cost methods
 * tell the total for the current count.
 */
import { Game } from '../../core/app/Game';
import { exeCmd } from '../../core/model/commands';
import { spItemIdKey as item } from '../../defs/enums/items';
import { shopTypeKey } from '../../defs/enums/shop';
import * as Lang from '../../defs/lang';
import { cmdID, prop_ShopEntity } from '../../defs/models/shopEntity';
import { screens } from '../../defs/screens/screens';
import {
  c_shop_id,
  c_shop_price,
  c_shop_type,
  t_item_id,
  t_item_note,
  t_item_note_para,
} from '../../defs/tables/columns';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import type { ShopGoods, ShopView } from '../../model/shop/offers';
import { dialogs } from '../../platform/screen/dialogs';
import { Quantity } from '../../rules/item/Quantity';
import { cellText } from '../../rules/text/cellText';
import { getPropHtmlString } from '../../rules/text/properties';
import { ShopBuyConfirmUI } from '../../ui/zel';
import { coinOf, nameGoods } from './goodsCell';

const STYLE = 43;
const DETAIL_WIDTH = 390;

/** Asks how many of some goods the player wants. */
export class ShopBuyConfirm extends ShopBuyConfirmUI {
  static url = screens.ShopBuyConfirm.url;

  declare private m_data: ShopGoods;
  /**
   * Both callbacks read m_data, so the count must not be set before onOpened has stored the goods.
   */
  private readonly quantity = new Quantity(this, {
    most: () => this.most,
    show: (count) => {
      this.m_txt_Num.text = count;
      this.m_txt_CostItemNum.text = this.price * count;
    },
  });

  override onOpened(goods: ShopGoods): void {
    const { itemInfo, itemProp, locLimit, c_shopData } = (this.m_data = goods);
    const isMystery = c_shopData[c_shop_type] === shopTypeKey.mystery;
    this.m_txt_Title.text = getLang(Lang.buyItems);
    nameGoods(this, goods);
    // A limit below zero means none, as `most` treats it, so no remaining number is shown then.
    this.m_txt_Info.visible = locLimit > 0;
    this.m_txt_Info.text = getLang(isMystery ? Lang.leftInOffer : Lang.leftToday, locLimit);
    // Goods with properties show those as markup; others show the plain note from the item table.
    // The two fields share the space, and one is visible at a time.
    this.m_txt_Detail.visible = !itemProp;
    this.m_txt_Detail.text = cellText(itemInfo[t_item_note], itemInfo[t_item_note_para]);
    this.m_div_Detail.visible = Boolean(itemProp);
    Object.assign(this.m_div_Detail.style, getStyle(STYLE), {
      width: Game.instance.config.detailWid ?? DETAIL_WIDTH,
    });
    this.m_div_Detail.innerHTML = getPropHtmlString(itemProp);
    this.m_img_CostItemIco.skin = coinOf(goods);
    this.quantity.count = 1;
    dialogs.coverFinger('brief');
    this.watch('shopEntity', prop_ShopEntity);
  }

  /** Goods are bought by their place, and in a renewed offer others may lie there. */
  set cp_shopDataByType({ shopType, itemList }: ShopView) {
    const { c_shopData, index } = this.m_data;
    const now = itemList.find((goods) => goods.index === index);
    // Offers of other shop types are ignored. If nothing lies at the place any more, `now` is
    // undefined, its id differs, and the dialog closes as well.
    if (shopType === c_shopData[c_shop_type] && now?.c_shopData[c_shop_id] !== c_shopData[c_shop_id])
      this.close();
  }

  private get price(): number {
    return this.m_data.c_shopData[c_shop_price] ?? 0;
  }

  /** One is always on offer: the model tells what is missing for it. */
  private get most(): number {
    const { haveMoney, currencyInfo, locLimit } = this.m_data;
    // With 250 owned and a price of 100 this gives 2; with 50 owned, the floor gives 0 and the
    // maximum lifts it to 1. A price of 0 is divided as 1, which avoids an infinite count.
    const affordable = Math.max(1, Math.floor((haveMoney[currencyInfo[t_item_id]] ?? 0) / (this.price || 1)));
    // With a limit of 3 and money for 5, the result is 3.
    return locLimit < 0 ? affordable : Math.min(locLimit, affordable);
  }

  onClickSure(): void {
    const { c_shopData, index } = this.m_data;
    exeCmd(cmdID.buy, { type: c_shopData[c_shop_type] ?? 0, index, num: this.quantity.count });
    // The dialog closes at once, without waiting for the answer to the purchase.
    this.closeTapped();
  }

  getCostDiamond(): number {
    return this.costIn(item.diamond);
  }
  getCostScore(): number {
    return this.costIn(item.dScore);
  }
  /**
   * The total counts in the currency of the goods alone: three at 100 diamonds make 300 for
   * getCostDiamond and 0 for getCostScore.
   */
  private costIn(currency: number): number {
    return this.m_data.currencyInfo[t_item_id] === currency ? this.price * this.quantity.count : 0;
  }
}

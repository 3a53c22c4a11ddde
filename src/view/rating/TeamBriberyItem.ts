/*
 * Draws one present with its count and offers one action: use it while some are held, buy it when
 * none are. Using opens the item's details; buying leads to the ways to gain it, an error or the
 * shop's confirmation, depending on the row and what is left to buy.
 */
import { Game } from '../../core/app/Game';
import { Scene } from '../../core/screen/Scene';
import { color } from '../../defs/consts/colors';
import { CommonState } from '../../defs/consts/states';
import * as Lang from '../../defs/lang';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import { t_item_id } from '../../defs/tables/columns';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import type { ShopGoods } from '../../model/shop/offers';
import { ItemData } from '../../rules/item/ItemData';
import { raiseGainWay } from '../../rules/item/raiseGainWay';
import { itemColour, itemName } from '../../rules/text/cellText';
import { TeamBriberyItemUI } from '../../ui/zel';
import type { Marked } from '../../widgets/controls/rows';

const STYLE = 37;
const WIDTH = 150;

/** One present. The first is not for sale. */
export class TeamBriberyItem extends TeamBriberyItemUI {
  declare dataSource: Marked<ShopGoods>;

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: [90, -5], parent: this.m_btn_Use }]);
    // The width comes last, so it wins over one in the shared style.
    Object.assign(this.m_div_Tips.style, getStyle(STYLE), { width: WIDTH });
  }

  dataChanged(): void {
    // A row that has not been marked yet lacks the dot's key and counts as unmarked.
    const { index, itemInfo, itemNum, leftBuyNum, [dot.rd_default1]: isMarked = false } = this.dataSource;
    this.m_item_Wine.dataChanged(null, new ItemData(itemInfo));
    this.m_txt_Name.text = itemName(itemInfo);
    this.m_txt_Name.color = itemColour(itemInfo);
    this.m_txt_Num.text = getLang(Lang.held, itemNum);
    // The count of purchases left means nothing for the first present, which is not sold.
    this.m_div_Tips.visible = index > 0;
    this.m_div_Tips.innerHTML = getLang(Lang.briberyLeft, color[103], leftBuyNum);
    // The two buttons exclude each other: holding 1 shows use, holding 0 shows buy.
    this.m_btn_Use.visible = itemNum > 0;
    this.m_btn_Buy.visible = itemNum <= 0;
    this.setupRedPoint(dot.rd_default1, isMarked);
  }

  onClickUse(): void {
    const item = new ItemData(this.dataSource.itemInfo);
    // Opens the details as if the item had been picked in the bag.
    item.m_operType = CommonState.item_oper_bag;
    Scene.loadDialog(screens.ItemDetail.url, false, item);
  }

  onClickBuy(): void {
    const goods = this.dataSource;
    // The index is tested before the purchases left: the first present is sent to its ways of gain
    // whatever its count. For the others a count of exactly 0 raises the error, and anything else
    // opens the confirmation.
    if (goods.index === 0) raiseGainWay(goods.itemInfo[t_item_id]);
    else if (goods.leftBuyNum === 0) Game.instance.error({ id: id_c_msgCode.buyLimitNow });
    else Scene.loadDialog(screens.ShopBuyConfirm.url, false, goods);
  }
}

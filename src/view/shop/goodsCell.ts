/*
 * Holds the drawing that shop cells share: the coin's picture, the name and amount of the goods,
 * the discount corner and the sold-out look. showGoods builds on nameGoods, which can also serve a
 * place that has only a name and an icon. The caller works out the discount and passes it in.
 */
import type { Box } from '../../platform/controls/Box';
import type { Label } from '../../platform/controls/Label';
import type { Picture } from '../../platform/controls/Picture';
import { color } from '../../defs/consts/colors';
import { ResFolder, ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { c_shop_itemNum, t_item_id } from '../../defs/tables/columns';
import { getResPath } from '../../defs/util/resPath';
import type { ShopGoods } from '../../model/shop/offers';
import { itemName } from '../../rules/text/cellText';
import { amountCell } from '../../widgets/item/amountCell';
import type { ItemIcon } from '../../widgets/item/ItemIcon';

/** Discounts are the share of the full price, in ten-thousandths. */
export const FULL_PRICE = 10_000;
export const DISCOUNT_TEXT = Lang.discountTenths;

interface Named {
  m_txt_Name: Label;
  m_item_Icon: ItemIcon;
}

interface Cell extends Named {
  m_grp_Info: Box;
  m_img_Rebate: Picture;
  m_txt_Rebate: Label;
  m_img_Received: Picture;
}

export const coinOf = ({ currencyInfo }: ShopGoods): string =>
  getResPath(ResType.rt_coinIcon, currencyInfo[t_item_id]);

export function nameGoods(place: Named, { itemInfo, c_shopData }: ShopGoods): void {
  place.m_txt_Name.text = itemName(itemInfo);
  place.m_item_Icon.dataChanged(null, amountCell(itemInfo, c_shopData[c_shop_itemNum]));
}

/** What the cells of all shops have in common. Half the price or less gets the louder corner. */
export function showGoods(cell: Cell, goods: ShopGoods, discount: number): void {
  // A lower number is a cheaper price: 5000 still counts as a bargain, 5001 does not. The flag
  // picks both the text colour and the corner picture, so the two agree.
  const isBargain = discount <= FULL_PRICE / 2;
  nameGoods(cell, goods);
  cell.m_txt_Rebate.color = color[isBargain ? 257 : 1];
  cell.m_img_Rebate.skin = getResPath(
    ResType.rt_commRes,
    isBargain ? 'sh_dis_1' : 'sh_dis_2',
    ResFolder.ui_shop,
  );
  // Exactly 0 left to buy shows the received mark and disables the info group together; any other
  // limit, a missing one included, clears both.
  cell.m_img_Received.visible = cell.m_grp_Info.disabled = goods.locLimit === 0;
}

/*
 * Writes the price of spirit draws onto a page: one currency picture shared by three images, then
 * three amounts as text.
 */
import { ResType } from '../../defs/consts/resources';
import { t_item_iconId } from '../../defs/tables/columns';
import { getResPath } from '../../defs/util/resPath';
import type { DrawPrice } from '../../model/equip/spirits';
import { SpiritTreasureUI } from '../../ui/zel';

/**
 * Just the six fields written here are asked for, so another view with the same fields can be
 * passed too.
 */
type Prices = Pick<SpiritTreasureUI, `m_${'img' | 'txt'}_${'All' | 'One' | 'Ten'}`>;

/** What the player holds for draws, and what one and ten of them cost. */
export function showPrices(page: Prices, { costCfg, costNum, cost1, cost10 }: DrawPrice): void {
  const picture = getResPath(ResType.rt_itemIcon, costCfg?.[t_item_iconId] ?? 0);
  page.m_img_All.skin = page.m_img_One.skin = page.m_img_Ten.skin = picture;
  page.m_txt_All.text = costNum;
  page.m_txt_One.text = cost1;
  page.m_txt_Ten.text = cost10;
}

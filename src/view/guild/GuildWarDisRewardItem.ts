/*
 * Shows one warehouse entry as an item cell and a name, both taken from the same item
 * configuration; the cell is given no count.
 */
import type { Stock } from '../../model/guild/war';
import { ItemData } from '../../rules/item/ItemData';
import { itemName } from '../../rules/text/cellText';
import { GuildWarDisRewardItemUI } from '../../ui/zel';

/** Something in the warehouse. */
export class GuildWarDisRewardItem extends GuildWarDisRewardItemUI {
  declare dataSource: Stock;

  dataChanged(): void {
    const { itemCfg } = this.dataSource.item;
    this.m_item_Item.dataChanged(0, new ItemData(itemCfg));
    this.m_txt_ItemName.text = itemName(itemCfg);
  }
}

import { localStore } from '../../core/base/localStore';
import { LocalKeys } from '../../defs/consts/storage';
import { spItemIdKey as item } from '../../defs/enums/items';
import { shopTypeKey as kind } from '../../defs/enums/shop';
import { t_item_id } from '../../defs/tables/columns';
import { player } from '../player';
import type { ShopEntity } from './ShopEntity';
import { pullPrice } from './slotMachine';

/** Whether a shop has something left, and an offer that the player has not seen. */
function isUnseen(shop: ShopEntity, type: number, mark: string): boolean {
  const view = shop.getShopDatabyType(type);
  if (!view?.itemList.some(({ locLimit }) => locLimit !== 0)) return false;
  return view.refreshTime <= 0 || localStore.get(mark) !== view.lastTime;
}

/** The checks behind the shops' red dots. */
export class News {
  checkShopPet(): boolean {
    return player().getItemNum(pullPrice().food) > 0;
  }

  /** Which goods of the flash sale can be had for gold. */
  checkShopSeckillList(this: ShopEntity): boolean[] {
    const goods = this.getShopDatabyType(kind.trumpSelect)?.itemList ?? [];
    return goods.map(({ locLimit, currencyInfo }) => locLimit !== 0 && currencyInfo[t_item_id] === item.gold);
  }

  checkShopSeckill(this: ShopEntity): boolean {
    return (
      this.checkShopSeckillList().includes(true) || isUnseen(this, kind.trumpSelect, LocalKeys.shopSeckill)
    );
  }

  checkShopMystic(this: ShopEntity): boolean {
    return isUnseen(this, kind.mystery, LocalKeys.shopMystic);
  }
}

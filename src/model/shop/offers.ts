import { newDate, type Time } from '../../core/base/serverClock';
import { equal } from '../../core/base/values';
import type { Feature, Later } from '../../core/model/Feature';
import { itemTypeKey, spItemIdKey as item } from '../../defs/enums/items';
import { shopTypeKey as kind } from '../../defs/enums/shop';
import { cmdID, prop_ShopEntity as key } from '../../defs/models/shopEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import type { Counts, Pairs } from '../../defs/tables/cells';
import {
  c_shop_currencyType,
  c_shop_itemId,
  cfg_c_game,
  cfg_c_shop,
  cfg_t_itemAngelDemon,
  t_item_type,
  t_itemAngelDemon_propertys,
} from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { getCurrencyTypeItemId, packItemStruct } from '../../rules/item/rewards';
import { BRIBE_COUNTERS } from '../../rules/shops';
import { readNumbers } from '../../rules/text/parameters';
import { getSecondsBetween } from '../../rules/time/dates';
import { addDays, addHours, getDateZeroTime, SECOND } from '../../rules/time/serverDays';
import { player } from '../player';
import type { ShopEntity } from './ShopEntity';

/** One shop as the server tells it. */
export interface ShopRecord {
  [key.type]?: number;
  /** Rows of `c_shop` with their remaining purchases. */
  [key.items]?: Pairs;
  [key.lastTime]?: Time;
  [key.refreshCount]?: number;
  [key.refreshCountResetTime]?: Time;
}

/** One of the goods in a shop. */
export interface ShopGoods {
  /** Its place in the server's list, by which it is bought. */
  index: number;
  c_shopData: Row<'c_shop'>;
  /** How many may still be bought, -1 without a limit. */
  locLimit: number;
  /** Purchases left today; only of the presents for the judges. */
  leftBuyNum: number;
  itemInfo: Row<'t_item'>;
  /** How many the player holds. */
  itemNum: number;
  currencyInfo: Row<'t_item'>;
  /** Only of contracts. */
  itemProp: Pairs | null;
  haveMoney: Counts;
}

export interface ShopView {
  shopType: number;
  itemList: ShopGoods[];
  /** What the player holds of each currency, by item id. */
  haveMoney: Counts;
  /** Milliseconds until the offer is renewed. */
  refreshTime: number;
  lastTime: Time | undefined;
}

/** Told as the time left of shops that show no countdown. */
const NEVER = 1_000_000;

const RENEWALS: Readonly<Record<number, ((last: Time | undefined) => Date) | undefined>> = {
  [kind.arena]: (last) => addHours(addDays(last, 1), 3),
  [kind.trumpSelect]: (last) => addDays(getDateZeroTime(last), 1),
  [kind.mystery]: (last) => addHours(last, 3),
};

/** Shows the stored offer of a shop, which is no longer waited for then. */
export function showOffer(shop: ShopEntity, type: number): void {
  shop.wanted.delete(type);
  const view = shop.getShopDatabyType(type);
  if (view) shop.tell('cp_shopDataByType', view);
}

/** What each shop offers, and until when. */
export const offers = {
  values: {
    cp_shopDataByType: (shop: ShopEntity, { shopType }: { shopType: number }): Later<ShopView> => {
      shop.wanted.add(shopType);
      if (!shop.m_shopMap.has(shopType) || shop.isNeedRefresh(shopType)) shop.fetch(shopType);
      else showOffer(shop, shopType);
    },
  },

  commands: {
    [cmdID.getShopData]: (shop: ShopEntity, { type }: { type: number }) => shop.fetch(type),
  },

  answers: {
    [cmdID.getShopData]: (shop: ShopEntity, record: ShopRecord = {}) => {
      const type = record[key.type];
      if (type === undefined) return;
      const old = shop.m_shopMap.get(type);
      shop.m_shopMap.set(type, record);
      shop.doubtful.delete(type);
      // The daily shops are renewed unasked, also under an open page, and a lost link may have taken along the answer to
      // a purchase or a paid renewal.
      const isRenewed = old !== undefined && !equal(old, record);
      if (isRenewed || shop.wanted.has(type)) showOffer(shop, type);
    },
  },
} satisfies Feature<'shopEntity'>;

export class Offers {
  readonly m_shopMap = new Map<number, ShopRecord>();
  /** The shops for whose offer a screen waits. */
  readonly wanted = new Set<number>();
  /** The shops that may have other goods than those stored, until they are told anew. */
  readonly doubtful = new Set<number>();

  fetch(this: ShopEntity, type: number): void {
    this.ask(cmdID.getShopData, 'a_shop_getInfo', { type });
  }

  getShopDatabyType(this: ShopEntity, shopType: number): ShopView | null {
    const record = this.m_shopMap.get(shopType);
    if (!record) return null;
    const user = player();
    const haveMoney: Record<number, number> = {};
    for (const id of [item.dScore, item.gold, item.diamond]) haveMoney[id] = user.getItemNum(id);

    const itemList = (record[key.items] ?? []).flatMap(([id, locLimit], index): ShopGoods[] => {
      const c_shopData = getItemById(cfg_c_shop, id);
      if (!c_shopData) return [];
      const currency = getCurrencyTypeItemId(c_shopData[c_shop_currencyType] ?? 0);
      haveMoney[currency] = user.getItemNum(currency);
      const { id: itemId, itemCfg: itemInfo } = packItemStruct(c_shopData[c_shop_itemId] ?? 0);
      const isContract = itemInfo[t_item_type] === itemTypeKey.angelDemon;
      const contract = isContract ? getItemById(cfg_t_itemAngelDemon, itemId) : null;
      return [
        {
          index,
          c_shopData,
          locLimit,
          leftBuyNum: shopType === kind.rebirth ? this.getItemShopLeftNum(index) : 0,
          itemInfo,
          itemNum: user.getItemNum(itemId),
          currencyInfo: packItemStruct(currency).itemCfg,
          itemProp: contract?.[t_itemAngelDemon_propertys] ?? null,
          haveMoney,
        },
      ];
    });
    const refreshTime = this.getReRefreshSeconds(shopType);
    return { shopType, itemList, haveMoney, refreshTime, lastTime: record[key.lastTime] };
  }

  /** Milliseconds until the renewal, cut to whole seconds. */
  getReRefreshSeconds(this: ShopEntity, type: number): number {
    const renewal = RENEWALS[type]?.(this.m_shopMap.get(type)?.[key.lastTime]);
    return renewal ? getSecondsBetween(newDate(), renewal) * SECOND : NEVER;
  }

  isNeedRefresh(this: ShopEntity, type: number): boolean {
    return this.getReRefreshSeconds(type) < 0;
  }

  /** Today's purchases of a present for the judges; -1 for a place without a counter. */
  getBuyRebirthCount(index: number): number {
    const counter = BRIBE_COUNTERS.at(index);
    return counter === undefined ? -1 : player().getTodayCount(counter);
  }

  getItemShopLeftNum(this: ShopEntity, index: number): number {
    const limit = readNumbers(getItemById(cfg_c_game, id_c_game.rebirth)?.[2]).at(index);
    return limit === undefined ? 0 : Math.max(0, limit - this.getBuyRebirthCount(index));
  }
}

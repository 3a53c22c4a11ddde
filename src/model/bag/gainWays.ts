import type { Feature } from '../../core/model/Feature';
import { Game } from '../../core/app/Game';
import { spItemIdKey as item } from '../../defs/enums/items';
import { shopTypeKey } from '../../defs/enums/shop';
import { getItemById } from '../../defs/tables/access';
import { c_shop_price, cfg_t_gainWay, cfg_t_item, t_item_dropId, t_item_id } from '../../defs/tables/columns';
import { id_c_open } from '../../defs/tables/rowIds';
import { getOpenConditon } from '../../defs/util/rowReaders';
import type { GainWayRow, ItemGainWayRecord, ShopOffer } from '../../rules/item/records';
import { createRewardItems, type Rewards } from '../../rules/item/rewards';
import type { BagEntity } from './BagEntity';

/** The ways that lead to a shop, with its kind. */
const SHOPS: Readonly<Record<number, number | undefined>> = { 36: shopTypeKey.normal, 39: shopTypeKey.arena };

/** Currencies that can be had elsewhere at once. */
const TO_BE_HAD: ReadonlySet<number> = new Set([item.gold, item.diamond, item.prestige, item.dScore]);

/** The ways to experience, with what opens them. */
const EXP_WAYS = [
  [48, id_c_open.paTa],
  [117, undefined],
  [66, id_c_open.reamCopy],
  [71, id_c_open.teamBoss],
] as const;

function offerOf(itemId: number, shopType: number): ShopOffer {
  const view = Game.getEntity('shopEntity').getShopDatabyType(shopType);
  // An expired offer has wrong purchase limits, so it is not used; opening the shop fetches the new one.
  const goods = view && view.refreshTime >= 0 ? view.itemList : [];
  const sold = goods.findLast(({ itemInfo }) => itemInfo[t_item_id] === itemId);
  if (!sold) return { shopType };
  const { index: buyIndex, c_shopData, currencyInfo, locLimit: limitNum } = sold;
  const costItemId = currencyInfo[t_item_id];
  const hideRechargeBtn = !TO_BE_HAD.has(costItemId);
  return { shopType, buyIndex, price: c_shopData[c_shop_price] ?? 0, costItemId, limitNum, hideRechargeBtn };
}

function wayOf(id: number, param?: number): GainWayRow[] {
  const row = getItemById(cfg_t_gainWay, id);
  return row ? [{ cfg_t_gainWay: row, param }] : [];
}

/** The ways to gain each item. */
export const gainWays = {
  values: {
    cp_itemGainWay: (_bag: BagEntity, { itemId }: { itemId: number }): ItemGainWayRecord | undefined => {
      const itemCfg = getItemById(cfg_t_item, itemId);
      if (!itemCfg) return undefined;
      const ways = itemCfg[t_item_dropId] ?? [];
      const shop = ways.findIndex(([id]) => SHOPS[id] !== undefined);
      const shopBuyData = shop < 0 ? undefined : offerOf(itemId, SHOPS[ways[shop][0]]!);
      // A shop that does not sell the item today is listed as an ordinary way.
      const isSold = shopBuyData?.price !== undefined;
      const others = ways.filter((_way, place) => !isSold || place !== shop);
      return { itemCfg, gainWayArr: others.flatMap(([id, param]) => wayOf(id, param)), shopBuyData };
    },

    cp_GetExpWay: ({ user }: BagEntity) => ({
      gainWayArr: EXP_WAYS.flatMap(([id, openId]) =>
        wayOf(id).map((way) =>
          Object.assign(way, {
            openData: openId === undefined ? undefined : user.checkOpen(getOpenConditon(openId)),
          }),
        ),
      ),
    }),

    cp_getItemCfg: (_bag: BagEntity, { rewardsInfo }: { rewardsInfo: Rewards }) => ({
      rewardsArr: createRewardItems(rewardsInfo),
    }),
  },
} satisfies Feature<'bagEntity'>;

/*
 * Sells goods from the stored offers and renews the mystery merchant's offer for diamonds. A
 * purchase passes its tests in a fixed order and reaches the server only if none objects. Answers
 * are merged into the record in `m_shopMap` and then shown, so the next purchase is judged by the
 * updated goods.
 */
import type { Feature } from '../../core/model/Feature';
import { spItemIdKey as item } from '../../defs/enums/items';
import { shopTypeKey as kind } from '../../defs/enums/shop';
import { cmdID, prop_ShopEntity as key } from '../../defs/models/shopEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById } from '../../defs/tables/access';
import { c_shop_currencyType, c_shop_price, c_shop_type, cfg_c_shop } from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { getCurrencyTypeItemId } from '../../rules/item/rewards';
import { MYSTERY_RENEWAL } from '../../rules/shops';
import { player } from '../player';
import { type ShopRecord, showOffer } from './offers';
import type { ShopEntity } from './ShopEntity';

const { shopData, isMail } = dsConsts.ExUserData;

interface Purchase {
  type: number;
  index: number;
  num: number;
}

interface ShopNews {
  [shopData]?: ShopRecord;
  [isMail]?: unknown;
}

/**
 * Each entry is a pair that starts with the row id. A missing record or place is looked up as id
 * 0.
 */
const rowAt = (record: ShopRecord | undefined, index: number) =>
  getItemById(cfg_c_shop, record?.[key.items]?.[index]?.[0] ?? 0);

function buy(shop: ShopEntity, { type, index, num }: Purchase): void {
  // By the time it gets there, something else may lie at this place.
  const isRenewing = type === kind.mystery && shop.client.isAwaited(cmdID.refresh);
  // Asks again, since the earlier question may have been lost too. During a renewal its own answer
  // will bring the goods.
  if (!isRenewing && shop.doubtful.has(type)) shop.fetch(type);
  if (isRenewing || shop.doubtful.has(type)) return shop.error(code.waiting);
  if (type === kind.trumpSelect && !player().isMonthUser()) return shop.error(code.monthcard);
  const row = rowAt(shop.m_shopMap.get(type), index);
  if (!row) return shop.error(code.noGoods);
  const total = (row[c_shop_price] ?? 0) * num;
  const currency = getCurrencyTypeItemId(row[c_shop_currencyType] ?? 0);
  // Only diamonds, gold and `dScore` are refused here; a lack of any other currency is left to the
  // server. The message for the latter two carries the whole total, not the shortfall.
  if (player().getItemNum(currency) < total) {
    if (currency === item.diamond) return shop.error(code.noDiamond);
    if (currency === item.gold || currency === item.dScore)
      return shop.error(code.gainWay, [currency, total]);
  }
  shop.buy(cmdID.buy, 'a_shop_buy', { index, type, num });
}

/** Takes some fields of an answer into the stored record, and shows it. */
function update(shop: ShopEntity, news: ShopRecord | undefined, fields: readonly (keyof ShopRecord)[]): void {
  // An answer without a type is assigned by the first of its goods, whose row names the shop.
  const type = news?.[key.type] ?? rowAt(news, 0)?.[c_shop_type];
  if (!news || type === undefined) return;
  const fresh = Object.fromEntries(fields.map((field) => [field, news[field]]));
  // Only the listed fields change, so a purchase, which lists just the goods, keeps the stored
  // `lastTime` and with it the countdown. If nothing is stored yet, the whole answer becomes the
  // record.
  shop.m_shopMap.set(type, { ...(shop.m_shopMap.get(type) ?? news), ...fresh });
  showOffer(shop, type);
}

/** Purchases, and the paid renewal of the mystery merchant. */
export const buying = {
  commands: {
    [cmdID.buy]: buy,
    [cmdID.refresh]: (shop: ShopEntity, { type }: { type: number }) => {
      if (type !== kind.mystery) shop.error(code.shopNotFresh);
      else if (player().getDiamond() < MYSTERY_RENEWAL) shop.error(code.noDiamond);
      else shop.buy(cmdID.refresh, 'a_shop_refreshExShop', { type, lvlRefresh: false });
    },
  },

  answers: {
    [cmdID.buy]: (shop: ShopEntity, news: ShopNews = {}) => {
      // Only a notice: the purchase still counts, and the goods are updated below.
      if (news[isMail]) shop.error(code.bagMaxMail);
      update(shop, news[shopData], [key.items]);
      return { buySucc: true };
    },
    [cmdID.refresh]: (shop: ShopEntity, news: ShopNews = {}) => {
      // The answer brings the new goods, so purchases may go on.
      shop.doubtful.delete(kind.mystery);
      update(shop, news[shopData], [key.items, key.refreshCount, key.refreshCountResetTime]);
    },
  },
} satisfies Feature<'shopEntity'>;

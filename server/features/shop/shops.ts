/*
 * Sells the rows of `c_shop` from a stock per player and shop type. `SHOPS` says how much is on
 * show and when an offer begins and ends; `stockOf` swaps a stock that is over for a new one
 * whenever somebody looks, so no timer is needed. Purchases are noted in the slots of the stock,
 * and `recordOf` turns them into what is left for the client. A slot is addressed by its place, so
 * the order of the slots must hold for as long as an offer does.
 */
import { rowOf, rowsOf } from '../../../content/data';
import { shopTypeKey as kind } from '../../../src/defs/enums/shop';
import { cTaskTypeKey as task } from '../../../src/defs/enums/tasks';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { cmdID } from '../../../src/defs/models/shopEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { getCurrencyTypeItemId } from '../../../src/rules/item/rewards';
import { BRIBE_COUNTERS, MYSTERY_RENEWAL, NO_LIMIT } from '../../../src/rules/shops';
import { HOUR } from '../../../src/rules/time/serverDays';
import { hasMonthCard } from '../../players/cards';
import type { Deeds } from '../../players/Deed';
import type { ById } from '../../players/records';
import { countToday } from '../../players/today';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { daysLater, hourOf, startOfDay } from '../../services/serverDay';
import { type Call, type Feature, keepsake } from '../Feature';

const field = dsConsts.ShopEntity;
const { shopData } = dsConsts.ExUserData;

const MOST = 99_999;

/** Rows of `c_shop` with the purchases made. */
type Slots = [id: number, bought: number][];

interface Stock {
  slots: Slots;
  since: number;
  renewals: number;
}

/**
 * `until` gives the first moment that no longer belongs to the offer.
 */
interface Rules {
  /** How many of its goods are on show; all when left out. */
  shown?: number;
  /** The moment that counts as the beginning of an offer made now. Clients work out its end from that. */
  since(now: number): number;
  until(since: number): number;
}

const DAILY: Rules = { since: startOfDay, until: (since) => daysLater(since, 1) };

/**
 * The arena's day runs from three to three. At 02:00 on the 5th, three hours earlier is still the
 * 4th, so the offer counts from midnight of the 4th and ends at its hour 27, which is 03:00 on the
 * 5th.
 */
const SHOPS: Readonly<Record<number, Rules | undefined>> = {
  [kind.normal]: DAILY,
  [kind.rebirth]: DAILY,
  [kind.diamond]: DAILY,
  [kind.gold]: DAILY,
  [kind.trumpSelect]: { ...DAILY, shown: 6 },
  [kind.arena]: { since: (now) => startOfDay(now - 3 * HOUR), until: (since) => hourOf(since, 24 + 3) },
  [kind.mystery]: { shown: 9, since: (now) => now, until: (since) => since + 3 * HOUR },
};

const deeds = { shopping: { task: task.shopBuy, opening: 'shop' } } satisfies Deeds;

const stocksOf = keepsake<ById<Stock>>('shops', () => ({}));

/**
 * Types without rules are refused here, before a stock is made for them.
 */
const rulesOf = (type: number): Rules => SHOPS[type] ?? refuse('paramsError');

function freshSlots({ random }: Call, type: number): Slots {
  const ids = rowsOf('c_shop').flatMap((row) => (row.type === type ? [row.id] : []));
  const { shown } = rulesOf(type);
  const chosen = shown === undefined ? ids : random.shuffled(ids).slice(0, shown);
  // Sorting undoes the shuffling, so the goods lie in the order of their ids. A shop that shows
  // everything therefore has the same places after each renewal.
  return chosen.toSorted((one, other) => one - other).map((id) => [id, 0]);
}

const isOver = ({ now }: Call, type: number, { since }: Stock): boolean => now >= rulesOf(type).until(since);

/** The offer of now. */
function stockOf(call: Call, type: number): Stock {
  const stocks = stocksOf(call.player);
  if (!stocks[type] || isOver(call, type, stocks[type])) {
    // `since` comes from the rules and may lie before now: a daily offer made at ten counts from
    // midnight and still ends at the next one.
    stocks[type] = { slots: freshSlots(call, type), since: rulesOf(type).since(call.now), renewals: 0 };
  }
  return stocks[type];
}

function leftOf([id, bought]: Slots[number]): number {
  const limit = rowOf('c_shop', id)?.limit;
  // Never below 0, even when more was bought than the limit in the table now allows.
  return limit === undefined ? NO_LIMIT : Math.max(0, limit - bought);
}

function recordOf(call: Call, type: number): object {
  const { slots, since, renewals } = stockOf(call, type);
  return {
    [field.userId]: call.player.id,
    [field.type]: type,
    [field.items]: slots.map((slot) => [slot[0], leftOf(slot)]),
    [field.lastTime]: since,
    [field.refreshCount]: renewals,
    [field.refreshCountResetTime]: since,
  };
}

function buy(call: Call, type: number, index: number, times: number): object {
  const { player, now } = call;
  // Read straight from the record, because `stockOf` would replace an offer that is over and the
  // check below would then find nothing wrong. Shops that show everything need no such check.
  const seen = stocksOf(player)[type];
  // Other goods lie at this place than those that the player has chosen.
  if (rulesOf(type).shown !== undefined && (!seen || isOver(call, type, seen))) refuse('noGoods');
  if (type === kind.trumpSelect && !hasMonthCard(player, now)) refuse('monthcard');
  const slot = stockOf(call, type).slots[index] ?? refuse('noGoods');
  const {
    itemId = 0,
    itemNum = 1,
    currencyType = 0,
    price = 0,
  } = rowOf('c_shop', slot[0]) ?? refuse('noGoods');
  const left = leftOf(slot);
  // With 3 left, asking for 4 is refused as over the limit; with 0 left the goods are sold out.
  if (left !== NO_LIMIT && left < times) refuse(left === 0 ? 'goodsSellOut' : 'buyLimitNow');
  player.pay([[getCurrencyTypeItemId(currencyType), price * times]]);
  player.give([[itemId, itemNum * times]]);
  // The slot belongs to the stored stock, so the record returned below already shows the smaller
  // rest.
  slot[1] += times;
  // The counters go by place, which works because this shop shows all its goods in the order of
  // their ids.
  if (type === kind.rebirth) for (let i = 0; i < times; i++) countToday(player, BRIBE_COUNTERS[index], now);
  // Counts once for a purchase, however many pieces it brings.
  player.did(deeds.shopping);
  return { [shopData]: recordOf(call, type) };
}

/** The shops that sell for the game's own money. */
export const shops: Feature = {
  deeds,

  clockBack({ player, now }) {
    // No offer may begin later than one made now would, or it would outlast its time after the
    // clock was set back.
    for (const [type, stock] of Object.entries(stocksOf(player)))
      stock.since = Math.min(stock.since, rulesOf(Number(type)).since(now));
  },

  /** Clients do not ask again for the shops that show no countdown. */
  newDay(call) {
    for (const type of Object.keys(stocksOf(call.player)).map(Number)) {
      // Compares the object itself. The shop for `trumpSelect` has a copy of these rules and is
      // therefore left out, like those with other hours.
      if (SHOPS[type] === DAILY) call.push(cmdID.getShopData, recordOf(call, type));
    }
  },

  answers: {
    a_shop_getInfo: (call, { type }) => recordOf(call, whole(type)),

    a_shop_buy: (call, { type, index, num }) => buy(call, whole(type), whole(index), whole(num, 1, MOST)),

    a_rebirth_buyRebirth: (call, { index, num }) =>
      buy(call, kind.rebirth, whole(index), whole(num, 1, MOST)),

    a_shop_refreshExShop(call, { type }) {
      if (type !== kind.mystery) refuse('shopNotFresh');
      call.player.pay([[item.diamond, MYSTERY_RENEWAL]]);
      // If the old offer is over, this begins a new one first, with its own time and no renewals.
      const stock = stockOf(call, kind.mystery);
      // `since` is left as it is, so paying brings new goods but no more time.
      stock.slots = freshSlots(call, kind.mystery);
      stock.renewals++;
      return { [shopData]: recordOf(call, kind.mystery) };
    },
  },
};

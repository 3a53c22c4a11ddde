import { ENTRIES } from '../../content/activities/calendar';
import type { Prize } from '../../content/activities/Plan';
import { rowsOf } from '../../content/data';
import { smeltOf } from '../../content/spoils';
import type { Pairs } from '../../src/defs/tables/cells';
import { getCurrencyTypeItemId } from '../../src/rules/item/rewards';

/** A way to turn goods into others. What a chest may hold counts as if it were certain. */
export interface Trade {
  takes: Pairs;
  gives: Pairs;
}

/** More than the longest chain of trades. */
const ROUNDS = 100;

/** What an activity's data says of something that has a price. */
interface Priced {
  items?: Pairs;
  costItems?: Pairs;
  costItemId?: number;
  price?: number;
  price10?: number;
}

/** What one draw brings on average. */
function meanOf(prizes: readonly Prize[]): Pairs {
  const all = prizes.reduce((sum, [, , weight]) => sum + weight, 0);
  return prizes.map(([id, count, weight]) => [id, (count * weight) / all]);
}

/** Exchanges and paid draws, however deep they lie in an activity's data. */
function tradesIn(data: unknown, prizes?: readonly Prize[]): Trade[] {
  if (typeof data !== 'object' || data === null) return [];
  const { items, costItems, costItemId, price, price10 }: Priced = data;
  if (items && costItems) return [{ takes: costItems, gives: items }];
  const inner = Object.values(data).flatMap((part) => tradesIn(part, prizes));
  if (!prizes || !costItemId || !price) return inner;
  return [...inner, { takes: [[costItemId, price10 ? price10 / 10 : price]], gives: meanOf(prizes) }];
}

/** Buying, selling, opening, composing, smelting, and what the activities offer. Their limits are left aside. */
export const allTrades = (): Trade[] => [
  ...ENTRIES.flatMap(({ plan }) => tradesIn(plan.data, plan.prizes)),
  ...rowsOf('c_shop').map(({ currencyType, price, itemId, itemNum }) => ({
    takes: [[getCurrencyTypeItemId(currencyType!), price!]],
    gives: [[itemId!, itemNum!]],
  })),
  ...rowsOf('t_sellItem').map(({ id, sells = [], items = [] }) => ({
    takes: [[id, 1], ...sells],
    gives: items,
  })),
  ...rowsOf('t_itemLogic').map(({ id, create = [] }) => ({ takes: [[id, 1]], gives: create })),
  ...rowsOf('c_compound').map(({ id, reqItems1, reqCount1 }) => ({
    takes: [[reqItems1!, reqCount1!]],
    gives: [[id, 1]],
  })),
  ...rowsOf('t_itemEquip').map(({ id }) => ({ takes: [[id, 1]], gives: smeltOf(id) })),
];

/** Items that can be had for ever less by trading in a circle: their cheapest price never settles. */
export function madeFromNothing(trades: readonly Trade[]): number[] {
  const prices = new Map<number, number>();
  const priceOf = (id: number): number => prices.get(id) ?? 1;
  const falling = new Set<number>();
  for (let round = 0; round < ROUNDS; round++) {
    falling.clear();
    for (const { takes, gives } of trades) {
      const cost = takes.reduce((sum, [id, count]) => sum + priceOf(id) * count, 0);
      for (const [id, count] of gives) {
        if (cost / count >= priceOf(id) * (1 - 1e-9)) continue;
        prices.set(id, cost / count);
        falling.add(id);
      }
    }
  }
  return [...falling];
}

import { rowsOf } from '../../content/data';
import { smeltOf } from '../../content/spoils';
import type { Pairs } from '../../src/defs/tables/cells';
import { getCurrencyTypeItemId } from '../../src/rules/item/rewards';

/** A way to turn goods into others. What is drawn by lot counts as if it were certain. */
export interface Trade {
  takes: Pairs;
  gives: Pairs;
}

/** More than the longest chain of trades. */
const ROUNDS = 100;

/** Buying, selling, opening, composing and smelting. */
export const allTrades = (): Trade[] => [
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

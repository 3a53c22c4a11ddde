import { localStore } from '../../core/base/localStore';
import { isPlainObject } from '../../core/base/values';
import { playerKeys } from '../../defs/consts/storage';
import { player } from '../player';

const name = (): string => playerKeys.pendingOrders(player().getId());

/** Paid orders whose check the server has not answered, the oldest first. They outlive the program. */
export function pendingOrders(): string[] {
  const stored = localStore.get(name());
  if (!isPlainObject(stored)) return [];
  return Object.keys(stored).sort((one, other) => Number(stored[one]) - Number(stored[other]));
}

/** Stores each order's position too: an object would reorder keys made of digits. */
function store(orders: readonly string[]): void {
  if (orders.length === 0) localStore.clear(name());
  else localStore.insist(name(), Object.fromEntries(orders.map((orderNo, i) => [orderNo, i + 1])));
}

export const cacheSuccOrder = (orderNo: string): void => store([...new Set([...pendingOrders(), orderNo])]);

export const clearSuccOrder = (orderNo: string): void =>
  store(pendingOrders().filter((one) => one !== orderNo));

import { userRefreshCountKey as counter } from '../defs/enums/player';

/** Stands for the remaining purchases of goods without a limit. */
export const NO_LIMIT = -1;

/** Diamonds for other goods of the mystery merchant. */
export const MYSTERY_RENEWAL = 50;

/** The daily counters of the presents for the judges, by their place in the shop. */
export const BRIBE_COUNTERS = [
  counter.buyPrimaryRebirth,
  counter.buyMidRebirth,
  counter.buyAdvancedRebirth,
] as const;

const FULL = 10_000;

/** The price before a discount in ten-thousandths. Dividing by a fraction could land just above a whole number. */
export const fullPrice = (price: number, discount?: number): number =>
  Math.ceil((price * FULL) / (discount || FULL));

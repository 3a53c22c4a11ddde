import type { Counts } from '../defs/tables/cells';
import type { GameRows } from '../defs/tables/gameRows';

interface Mercenary {
  /** The row of `t_employ`, which is the quality: 1 D to 6 SS. */
  id: number;
  hero: number;
  /** How much of the cave he explores, in percent. */
  degree: number;
  gold: number;
  /** Above 0 he is paid in diamonds. */
  diamond: number;
}

export interface MercenaryOffer extends Mercenary {
  /** Seconds. */
  duration: number;
}

export interface Expedition extends Mercenary {
  succ: boolean;
  /** Seconds, as of the answer that told them. */
  leftTime: number;
  /** One item for each box. */
  items: readonly Counts[];
  extItems?: Counts;
  isGetExtItems: number;
  /** The boxes that are open. */
  reward: number[];
}

export interface EmployData {
  eplist: readonly MercenaryOffer[];
  eper?: Expedition;
  /** Seconds, as of the answer that told them. */
  leftRefreshTm: number;
}

/** A failure brings back so many times the wages. */
export const COMPENSATION = 2;

const USUAL_PRICE = 50;

/** Boxes that the player may open after a success. */
export const picksOf = (hasMonthCard: boolean): number => (hasMonthCard ? 3 : 2);

/** Diamonds for another list. */
export const renewalPrice = (row: GameRows[117] | null | undefined): number => row?.[6] || USUAL_PRICE;

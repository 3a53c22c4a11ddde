import { Scale_Num } from '../defs/consts/scale';
import { type ListText, readNumbers } from './text/parameters';

/** Something that the cafe gathers by itself. */
export interface Flow {
  perSecond: number;
  cap: number;
}

/** The experience in store, some milliseconds after it was last counted. */
export function storedExp(counted: number, ms: number, { perSecond, cap }: Flow): number {
  const seconds = ms / 1000;
  return Math.min(cap, counted + (seconds > 1 ? Math.round(perSecond * seconds) : 0));
}

/** The star dust in store, some milliseconds after it was last collected. */
export const storedDust = (ms: number, { perSecond, cap }: Flow): number =>
  Math.min(cap, Math.ceil((perSecond * Math.max(0, ms)) / 1000));

/** Diamonds for an opening, after so many on the same day. */
export function openingPrice(prices: ListText, today: number): number {
  const list = readNumbers(prices);
  return list[today] > 0 ? list[today] : (list.at(-1) ?? 0);
}

/** The experience of an opening with the bonus of its streak, which is in 1/10000. */
export const openingExp = (base: number, bonus: number): number =>
  base + Math.floor((base * bonus) / Scale_Num);

import type { Tables } from './table';

type Gift = readonly [item: number, count: number];

/** Six days of a week; they grow from week to week. */
const WEEKDAYS: readonly Gift[] = [
  [200, 20],
  [18, 60],
  [99, 30_000],
  [19, 10],
  [1808, 1],
  [1550, 1],
];

/** Every seventh day. The last is shown large above the month. */
const FEASTS: readonly Gift[] = [
  [1807, 2],
  [1551, 2],
  [11_210, 1],
  [218_000, 1],
];

/** What a day of the month gives, from 1. */
export function signGift(day: number): Gift {
  const week = Math.ceil(day / 7);
  if (day % 7 === 0) return FEASTS[week - 1];
  const [item, count] = WEEKDAYS[(day % 7) - 1];
  return [item, count * week];
}

export const signing: Tables = { c_game: { 23: [20] } };

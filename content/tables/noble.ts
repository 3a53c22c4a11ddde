import { NOBLE_STEP } from '../../src/rules/player';
import { join, type Tables } from './table';
import { reward } from './task';

/** Points of the levels. Joining brings the first one. */
const POINTS = [1, 3, 6, 12, 20, 35, 60, 100, 160, 250];
const JOIN_PRICE = 300;
const FIRST_GIFT = 44_001;
const FIRST_SALE = 44_101;
/** Diamonds for each level of a discount gift: 58 % of the usual price of its goods. */
const SALE_PRICE = 232;

export const nobles: Tables = {
  c_reward: POINTS.flatMap((_, i) => [
    reward(FIRST_GIFT + i, { gold: 20_000 * (i + 1), diamond: 10 * (i + 1), items: { 18: 50 * (i + 1) } }),
    reward(FIRST_SALE + i, { items: { 1551: 1 + i, 19: 50 * (i + 1), 39: 5 * (i + 1) } }),
  ]),
  c_game: {
    152: [
      JOIN_PRICE,
      NOBLE_STEP,
      0,
      join(POINTS),
      join(POINTS.map((_, i) => FIRST_GIFT + i)),
      join(POINTS.map((_, i) => `${FIRST_SALE + i}:${SALE_PRICE * (i + 1)}`)),
    ],
  },
};

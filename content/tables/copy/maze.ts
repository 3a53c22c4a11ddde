import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { join, type Tables } from '../table';
import { reward } from '../task';

const [COPPER, SILVER, GOLD] = [item.copperKey, item.silverKey, item.goldenKey];

/** The better the key, the better the door. `type` is its look; a win is worth `score`, a failure a fifth. */
const DOORS = [
  { type: 0, key: COPPER, gives: [item.intensify, 60], score: 10 },
  { type: 0, key: COPPER, gives: [item.gold, 20_000], score: 10 },
  { type: 1, key: COPPER, gives: [item.candy, 20], score: 14 },
  { type: 1, key: COPPER, gives: [item.realmTessera, 1], score: 14 },
  { type: 2, key: SILVER, gives: [item.starStone, 20], score: 30 },
  { type: 2, key: SILVER, gives: [item.shenyuanTessera, 1], score: 30 },
  { type: 3, key: GOLD, gives: [item.catFood, 1], score: 80 },
  { type: 3, key: GOLD, gives: [item.diamond, 80], score: 80 },
];
/** In ten-thousandths, by type. */
const OPENS = [9000, 7500, 7000, 6500];

/** The rewards of a week: the first rank of each tier, and the points that it asks for. */
const TIERS = [
  [1, 800],
  [2, 600],
  [3, 450],
  [4, 300],
  [5, 150],
  [6, 30],
];
const FIRST_REWARD = 46_101;

export const maze: Tables = {
  c_infiniteMaze: DOORS.map(({ type, key, gives, score }, i) => ({
    id: i + 1,
    items: [gives],
    doorType: type,
    // The left door is always a cheap one, the right one never.
    rate1: key === COPPER ? 3000 : 0,
    rate2: key === GOLD ? 0 : 3000,
    rate3: key === COPPER ? 0 : 3000,
    minLvl: 1,
    maxLvl: 999,
    needItems: [[key, 1]],
    successRate: OPENS[type],
    successScore: score,
    failScore: Math.floor(score / 5),
  })),
  c_reward: TIERS.map((_, i) =>
    reward(FIRST_REWARD + i, {
      diamond: 400 - i * 60,
      items: { [GOLD]: 6 - i, [item.starStone]: 120 - i * 20 },
    }),
  ),
  c_game: {
    157: [
      join(TIERS.map((_, i) => FIRST_REWARD + i)),
      join(TIERS.map(([rank]) => rank)),
      join(TIERS.map(([, score]) => score)),
      '12:00~13:00,20:00~21:00',
    ],
  },
};

import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { clockTime, HOURS } from '../../hours';
import { COPPER_MINUTES } from '../chests';
import { goldOfMinute } from '../curves';
import { join, round, type Tables } from '../table';
import { reward } from '../task';

const [COPPER, SILVER, GOLD] = [item.copperKey, item.silverKey, item.goldenKey];

/** Players meet the doors of their levels. Each range has its first level, and one by which its doors give. */
const RANGES = [
  { from: 1, level: 50 },
  { from: 70, level: 80 },
  { from: 100, level: 115 },
  { from: 140, level: 150 },
];

/**
 * The better the key, the better the door, which gives about as much as a chest of that key. `type` is its look; a win
 * is worth `score`, a failure a fifth. Diamonds buy keys, so no door gives more of them later.
 */
const doorsOf = (level: number) => [
  { type: 0, key: COPPER, gives: [item.plumage, round(level / 5)], score: 10 },
  { type: 0, key: COPPER, gives: [item.gold, round(COPPER_MINUTES * goldOfMinute(level))], score: 10 },
  { type: 1, key: COPPER, gives: [item.candy, round(level / 2.5)], score: 14 },
  { type: 1, key: COPPER, gives: [item.realmTessera, 1], score: 14 },
  { type: 2, key: SILVER, gives: [item.starStone, round(level / 2.5)], score: 30 },
  { type: 2, key: SILVER, gives: [item.shenyuanTessera, 1], score: 30 },
  { type: 3, key: GOLD, gives: [item.catFood, Math.floor(level / 50)], score: 80 },
  { type: 3, key: GOLD, gives: [item.diamond, 80], score: 80 },
];
const DOORS = RANGES.flatMap(({ from, level }, i) =>
  doorsOf(level).map((door) => ({ ...door, from, until: (RANGES[i + 1]?.from ?? 1000) - 1 })),
);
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
  c_infiniteMaze: DOORS.map(({ type, key, gives, score, from, until }, i) => ({
    id: i + 1,
    items: [gives],
    doorType: type,
    // The left door is always a cheap one, the right one never.
    rate1: key === COPPER ? 3000 : 0,
    rate2: key === GOLD ? 0 : 3000,
    rate3: key === COPPER ? 0 : 3000,
    minLvl: from,
    maxLvl: until,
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
      join(HOURS.mazes.map((span) => span.map(clockTime).join('~'))),
    ],
  },
};

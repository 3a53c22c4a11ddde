/*
 * Builds the rank rewards of the arena and of the duels, and a week of daily prizes. Arena bands
 * and daily prizes point by id to rows of c_reward made here, while duel rows carry their amounts
 * themselves. Amounts shrink with the place in the list.
 */
import { WEEK_PRIZES } from './chests';
import { goldOfMinute } from './curves';
import { join, range, round, type Tables } from './table';
import { reward } from './task';
import { say } from './words';

/** Bands of the arena: the last rank of each, and the reward that it gets. */
const ARENA = [
  [1, 40_005],
  [2, 40_008],
  [3, 40_010],
  [21, 40_014],
  [50, 40_018],
  [100, 40_021],
  [200, 40_022],
  [500, 40_023],
  [1000, 40_024],
  [100_000, 40_025],
] as const;

/**
 * The first three are single places, the later ones read as "the first 10" and so on; the wording
 * goes by position.
 */
const DUELS = [1, 2, 3, 10, 20, 50, 100, 500];

/**
 * A band begins right after the last rank of the one before, so bands must ascend: the fourth runs
 * from 4 to 21.
 */
const firstOf = (bands: readonly (readonly [last: number, ...rest: number[]])[], i: number) =>
  i === 0 ? 1 : bands[i - 1][0] + 1;

const DAYS = 7;
const FIRST_WEEK_REWARD = 45_001;
/**
 * Leaves room for ten prizes a day: day 2, place 3 is 45024.
 */
const weekReward = (day: number, place: number) => FIRST_WEEK_REWARD + day * 10 + place;
const weekRewards = range(0, DAYS - 1).map((day) => WEEK_PRIZES.map((_, place) => weekReward(day, place)));

const CHALLENGES = 10;

export const contests: Tables = {
  c_arenaRankReward: ARENA.map(([rangeEnd, rewardId], i) => ({
    id: i + 1,
    rangeStart: firstOf(ARENA, i),
    rangeEnd,
    rewardId,
  })),
  c_reward: [
    ...ARENA.map(([, id], i) =>
      reward(id, {
        gold: round(20 * goldOfMinute(60 - i * 5)),
        diamond: round(200 * 0.7 ** i),
        prestige: 1200 - i * 110,
      }),
    ),
    ...weekRewards.flatMap((places) =>
      places.map((id, place) => reward(id, { items: { [WEEK_PRIZES[place]]: 1 } })),
    ),
  ],
  c_pvpRankReward: DUELS.map((last, i) => ({
    id: i + 1,
    name: say(i < 3 ? '第%s名' : '前%s名'),
    name_para: [last],
    range: last,
    gold: round(10 * goldOfMinute(60 - i * 5)),
    diamond: round(100 * 0.7 ** i),
    starStone: 40 - i * 4,
  })),
  c_game: {
    11: [5, 0, 0, 0, 1200, 60, 100, 0, 0, 0, 0, 20],
    33: [0, CHALLENGES, 0, 20, 50, 0, 600, 20, 12, 1800],
    56: [10],
    118: weekRewards.map(join),
  },
};

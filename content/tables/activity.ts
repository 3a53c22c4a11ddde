/*
 * Builds the tables for fishing, for the chests earned by a number of draws, and for the
 * blessings. Most ids are a first number plus the place in a list, and the same sums are repeated
 * where c_game names the rewards and chests. Adding to the end of a list therefore carries
 * through, while inserting in the middle renumbers what follows.
 */
import { otherBuffIdKey } from '../../src/defs/enums/player';
import { thing, thingTables } from './item';
import { join, range, type Tables } from './table';
import { reward } from './task';
import { say } from './words';

/** Blessings that a player can be under, with what they add in 1/10000. */
const BLESSINGS: readonly (readonly [key: keyof typeof otherBuffIdKey, name: string, worth: number])[] = [
  ['boss', '世界首领鼓舞', 1000],
  ['king', '霸主的祝福', 1000],
  ['week', '周卡加成', 1000],
  ['month', '月卡加成', 2000],
  ['inspireGuildWar', '行会战鼓舞', 500],
  ['expAdd15', '挂机经验提升', 1500],
  ['expAdd50', '挂机经验大幅提升', 5000],
  ['goldAdd15', '挂机金币提升', 1500],
  ['spdAdd75', '脚步轻快', 7500],
  ['honorAdd30', '号角更响', 3000],
  ['ancientlord', '遗迹之主', 500],
  ['hpBUFF5', '王者之气', 500],
];

/**
 * Entry i becomes item 680 + i and row i + 1 of c_fish. The fourth value is the fishType: type 1
 * gets the higher grade 5 as an item, but a normal bait rate of 100 instead of 900.
 */
const FISH = [
  ['小丑鱼', 1, 1, 2, 1],
  ['比目鱼', 1, 2, 2, 2],
  ['灯笼鱼', 1, 3, 1, 30],
  ['熔岩鳉', 2, 4, 2, 3],
  ['双尾锦鲤', 2, 5, 2, 4],
  ['紫晶水母', 2, 6, 1, 45],
  ['海之幼龙', 3, 7, 1, 90],
  ['呼呼鲸', 3, 8, 1, 120],
  ['红钳王', 3, 9, 2, 6],
  ['八腕先生', 3, 10, 1, 60],
] as const;

const FIRST_FISH = 680;
const SEAWEED_CHEST = 100_304;
const CORAL_CHEST = 100_305;
/**
 * The same chest may lie in two regions, so the rows are told apart by their own ids, 101 to 103,
 * clear of the fish.
 */
const CHESTS = [
  [SEAWEED_CHEST, 1],
  [SEAWEED_CHEST, 2],
  [CORAL_CHEST, 3],
] as const;

const FIRST_FISH_REWARD = 46_001;

/**
 * More than ten places would need new sums: the count of item 100307 falls from 10 to 1 and would
 * be 0 at the eleventh.
 */
const PLACES = 10;

/**
 * Paired by place with the chest ids in c_game 120: 10 goes with 47001 and 300 with 47007.
 */
const DRAW_CHESTS = [10, 30, 60, 100, 150, 220, 300];
const FIRST_DRAW_CHEST = 47_001;

/**
 * The times in c_game 161 are written out and agree with HOURS.fishing; a change there must be
 * repeated here.
 */
export const events: Tables = {
  ...thingTables(
    FISH.map(([name, , , kind], i) =>
      thing(FIRST_FISH + i, name, kind === 1 ? 5 : 3, '新鲜的！可以卖给厨房。', {
        icon: 593,
        ways: ['fishing'],
      }),
    ),
  ),
  t_itemLogic: DRAW_CHESTS.map((_, i) => ({
    id: FIRST_DRAW_CHEST + i,
    create: [
      [1551, 1 + i],
      [200, 50 * (i + 1)],
    ],
  })),
  t_otherBuff: BLESSINGS.map(([key, name, worth]) => ({
    id: otherBuffIdKey[key],
    name: say(name),
    addHurt: worth,
    icon: otherBuffIdKey[key],
  })),
  c_fish: [
    ...FISH.map(([, regionType, , fishType, weight], i) => ({
      id: i + 1,
      itemId: FIRST_FISH + i,
      regionType,
      fishType,
      weight,
      nornalBaitRate: fishType === 1 ? 100 : 900,
      goldBaitRate: fishType === 1 ? 500 : 500,
      picture: FIRST_FISH + i,
    })),
    ...CHESTS.map(([itemId, regionType], i) => ({
      id: 101 + i,
      itemId,
      regionType,
      fishType: 3,
      nornalBaitRate: 50,
      goldBaitRate: 200,
    })),
  ],

  c_reward: [
    ...range(0, PLACES - 1).map((i) =>
      reward(FIRST_FISH_REWARD + i, { diamond: 500 - i * 40, items: { 100307: 10 - i } }),
    ),
  ],
  c_game: {
    120: [join(DRAW_CHESTS), join(range(FIRST_DRAW_CHEST, FIRST_DRAW_CHEST + DRAW_CHESTS.length - 1))],

    161: [
      join(range(FIRST_FISH_REWARD, FIRST_FISH_REWARD + PLACES - 1)),
      join(range(FIRST_FISH_REWARD, FIRST_FISH_REWARD + PLACES - 1)),
      20,
      1,
      '19:00',
      '20:00',
      10,
      40,
      0,
    ],
  },
};

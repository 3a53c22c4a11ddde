/*
 * Lists the goods of each shop by hand and flattens them into the rows of `c_shop`. A row's id
 * comes from its shop's first id and the good's place in the list, so the order of goods is part
 * of the data. The presents reuse the prices and limits of `PRESENT_OFFERS`, which keeps this shop
 * and the rating table in agreement. The wares of the abyss and the pulls of the slot machine are
 * only exported here and add no rows to `c_shop`.
 */
import { currencyTypeKey as pay, shopTypeKey } from '../../src/defs/enums/shop';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { CAPSULE_IDS } from './medal';
import { PRESENT_OFFERS } from './rating';
import { FIRST_SOULS, SOUL_DUST } from './starSoul';
import type { Tables } from './table';

/**
 * Discounts count in ten-thousandths, so 8000 is 80 percent and this value means no reduction.
 * Goods that name no discount get it when the rows are built.
 */
const FULL = 10_000;
/**
 * Fills the place of the limit when a good has a discount but no limit, since the tuple is read by
 * position. It is not the same as 0: the first present has a limit of 0, and that number reaches
 * its row.
 */
const ANY = undefined;

/** The limit counts purchases between two renewals of the shop. */
type Good = readonly [
  item: number,
  count: number,
  currency: number,
  price: number,
  limit?: number,
  discount?: number,
];

/**
 * One shop as it is written by hand; `shops` spreads it into one row for each good.
 */
interface Shop {
  /**
   * Id of the first good; the others count up from it. The fourth good of the normal shop has id
   * 1004. A good put in the middle renumbers all that follow, and a list must end before the first
   * id of the next range, such as 2001 after 1001. In the shop of presents the ids equal the item
   * ids, because both run from 71_001 in the same order.
   */
  first: number;
  /**
   * A key of `shopTypeKey`, so a misspelt shop fails to compile; the row stores the value behind
   * the key.
   */
  type: keyof typeof shopTypeKey;
  /**
   * An item may stand here more than once, as 99 does in the gold shop with six amounts, because
   * the row id and not the item tells the goods apart.
   */
  goods: readonly Good[];
}

/**
 * The mystery merchant and the flash sale show some of their goods, the others all. Add rows at the end. Players who
 * have seen a shop today see a new ware tomorrow.
 */
const SHOPS: readonly Shop[] = [
  {
    first: 1001,
    type: 'normal',
    // Single pieces: the quick purchase buys as many times as pieces are missing.
    goods: [
      [18, 1, pay.gold, 400],
      [19, 1, pay.diamond, 4, ANY, 8000],
      [30, 1, pay.diamond, 6, ANY, 7500],
      [52, 1, pay.diamond, 15],
      [1545, 1, pay.diamond, 4, 50, 8000],
      [1550, 1, pay.diamond, 15],
      [1551, 1, pay.diamond, 50],
      [1807, 1, pay.diamond, 80, 3, 8000],
      [1808, 1, pay.diamond, 10],
      [58, 1, pay.diamond, 4],
      [600, 1, pay.diamond, 3],
      [610, 1, pay.gold, 2500],
      [2, 1, pay.diamond, 20],
      [39, 1, pay.diamond, 20],
      [8, 1, pay.diamond, 20],
      [100240, 1, pay.diamond, 30],
      [696, 1, pay.diamond, 8],
      [100306, 1, pay.diamond, 5],
      [2007, 1, pay.diamond, 50],
      [1564, 1, pay.diamond, 90],
      [2003, 1, pay.diamond, 200],
      [963, 1, pay.diamond, 3],
      [965, 1, pay.diamond, 3],
      [1_100_001, 1, pay.diamond, 1500],
      [1_200_001, 1, pay.diamond, 1500],
      [45, 1, pay.diamond, 5],
      [100_245, 1, pay.diamond, 12],
      [SOUL_DUST, 1, pay.diamond, 12],
      ...FIRST_SOULS.map((soul): Good => [soul, 1, pay.gold, 200_000]),
      [2008, 1, pay.diamond, 48],
      [2013, 1, pay.diamond, 48],
    ],
  },
  {
    first: 2001,
    type: 'arena',
    goods: [
      [19, 30, pay.prestige, 600, 3],
      [39, 5, pay.prestige, 800, 2],
      [1551, 1, pay.prestige, 1000, 2],
      [600, 40, pay.prestige, 500, 3],
      [1807, 1, pay.prestige, 900, 2],
      [2_005_000, 1, pay.prestige, 6000, 1],
      [30, 20, pay.prestige, 640, 3, 8000],
      [1808, 2, pay.prestige, 200, 3],
      [71_001, 1, pay.prestige, 300, 5],
      [1_400_003, 1, pay.prestige, 400, 3],
      ...CAPSULE_IDS.map((capsule): Good => [capsule, 1, pay.prestige, 500, 2]),
    ],
  },
  {
    first: 71_001,
    type: 'rebirth',
    goods: PRESENT_OFFERS.map(({ id, price, limit }) => [id, 1, pay.diamond, price, limit]),
  },
  {
    first: 8001,
    type: 'diamond',
    goods: [
      [1551, 1, pay.diamond, 50],
      [1807, 1, pay.diamond, 100],
      [100240, 1, pay.diamond, 30],
      [52, 10, pay.diamond, 150],
      [39, 10, pay.diamond, 200],
      [601, 10, pay.diamond, 150],
      // The boxes of the world boss's first three places.
      [1422, 1, pay.diamond, 600],
      [1421, 1, pay.diamond, 400],
      [1840, 1, pay.diamond, 200],
    ],
  },
  {
    first: 9001,
    type: 'gold',
    goods: [
      [99, 50_000, pay.diamond, 20],
      [99, 150_000, pay.diamond, 50],
      [99, 500_000, pay.diamond, 150],
      [99, 2_000_000, pay.diamond, 500],
      [99, 5_000_000, pay.diamond, 1180],
      [99, 12_000_000, pay.diamond, 2680],
    ],
  },
  {
    first: 10_001,
    type: 'trumpSelect',
    goods: [
      [18, 200, pay.gold, 16_000, 1, 2000],
      [1808, 3, pay.gold, 30_000, 1, 4000],
      [19, 50, pay.diamond, 100, 1, 4000],
      [1551, 3, pay.diamond, 75, 1, 5000],
      [1807, 3, pay.diamond, 180, 1, 6000],
      [39, 10, pay.diamond, 100, 1, 5000],
      [56, 100, pay.diamond, 90, 1, 3000],
      [30, 50, pay.diamond, 160, 1, 4000],
      [71_003, 1, pay.dScore, 70, 1, 7000],
    ],
  },
  {
    first: 11_001,
    type: 'mystery',
    goods: [
      [950, 5, pay.diamond, 120, 2, 8000],
      [640, 10, pay.diamond, 100, 2, 8000],
      [621, 1, pay.diamond, 500, 1],
      [630, 5, pay.diamond, 250, 2],
      [1_500_311, 10, pay.diamond, 180, 2],
      [1_500_310, 1, pay.diamond, 300, 1],
      [3, 5, pay.gold, 200_000, 3],
      [4, 5, pay.gold, 200_000, 3],
      [5, 5, pay.gold, 200_000, 3],
      [6, 5, pay.gold, 200_000, 3],
      [30, 20, pay.diamond, 80, 3, 5000],
      [39, 5, pay.diamond, 70, 2, 7000],
      [601, 10, pay.diamond, 120, 2, 8000],
      [620, 5, pay.gold, 50_000, 3],
      [1551, 2, pay.diamond, 50, 1, 5000],
      [1_100_001, 1, pay.dScore, 180, 1],
      [1_200_001, 1, pay.dScore, 180, 1],
      [964, 5, pay.diamond, 60, 2, 8000],
      [966, 5, pay.diamond, 60, 2, 8000],
      [695, 1, pay.diamond, 200, 1],
      [696, 100, pay.diamond, 560, 1, 7000],
      [100_245, 5, pay.gold, 300_000, 3],
      [1_400_003, 2, pay.diamond, 80, 3],
      ...CAPSULE_IDS.map((capsule): Good => [capsule, 1, pay.diamond, 60, 3]),
    ],
  },
];

/** What the trader of the abyss may have under his cards. */
export const ABYSS_WARES = [
  [19, 60],
  [30, 40],
  [39, 12],
  [52, 15],
  [601, 15],
  [1551, 4],
  [1807, 2],
  [71_003, 1],
  [100_240, 8],
] as const;

/** The slot machine: how often each grade of a pull comes, and what comes beside the pet. */
export const PULLS = {
  weights: [600, 300, 90, 10],
  extras: [
    [56, 5],
    [58, 3],
    [99, 2000],
  ],
} as const;

/**
 * The default discount applies only where the tuple has none, while a missing limit stays
 * undefined. The price is written as listed, with the discount beside it and not worked in. The
 * third good of the gold shop becomes id 9003 with item 99, count 500_000, price 150 and discount
 * 10_000.
 */
export const shops: Tables = {
  c_shop: SHOPS.flatMap(({ first, type, goods }): NamedRow<'c_shop'>[] =>
    goods.map(([itemId, itemNum, currencyType, price, limit, discount = FULL], i) => ({
      id: first + i,
      type: shopTypeKey[type],
      itemId,
      itemNum,
      limit,
      currencyType,
      price,
      discount,
    })),
  ),
};

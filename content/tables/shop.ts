import { currencyTypeKey, shopTypeKey } from '../../src/defs/enums/shop';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { join, range, type Tables } from './table';
import { reward } from './task';
import { say } from './words';

const pay = currencyTypeKey;
const FULL = 10_000;

type Good = readonly [item: number, count: number, currency: number, price: number, discount?: number];

interface Shop {
  first: number;
  type: keyof typeof shopTypeKey;
  goods: readonly Good[];
}

/** What the shops can offer; the server picks from it, and says how many are left. */
const SHOPS: readonly Shop[] = [
  {
    first: 1001,
    type: 'normal',
    goods: [
      [18, 50, pay.gold, 20_000],
      [25501, 5, pay.diamond, 25],
      [1545, 5, pay.diamond, 20],
      [1550, 2, pay.diamond, 28, 9300],
      [19, 20, pay.diamond, 80, 8000],
      [30, 10, pay.diamond, 64, 8000],
      [2003, 1, pay.diamond, 200],
      [1564, 1, pay.diamond, 90],
      [610, 20, pay.gold, 50_000],
    ],
  },
  {
    first: 2001,
    type: 'arena',
    goods: [
      [19, 30, pay.prestige, 600],
      [39, 5, pay.prestige, 800],
      [1551, 1, pay.prestige, 1000],
      [600, 40, pay.prestige, 500],
      [1807, 1, pay.prestige, 900],
      [2005000, 1, pay.prestige, 6000],
    ],
  },
  {
    first: 71_001,
    type: 'rebirth',
    goods: [
      [71_001, 1, pay.diamond, 50],
      [71_002, 1, pay.diamond, 120],
      [71_003, 1, pay.diamond, 300],
    ],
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
      [1422, 1, pay.diamond, 888],
      [1421, 1, pay.diamond, 588],
      [1840, 1, pay.diamond, 388],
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
      [99, 5_000_000, pay.dScore, 980],
      [99, 12_000_000, pay.dScore, 1980],
    ],
  },
  {
    first: 10_001,
    type: 'trumpSelect',
    goods: [
      [19, 50, pay.diamond, 100, 4000],
      [1551, 3, pay.diamond, 75, 5000],
      [1807, 3, pay.diamond, 150, 5000],
      [39, 10, pay.diamond, 100, 5000],
      [56, 100, pay.diamond, 90, 3000],
      [30, 50, pay.diamond, 160, 4000],
    ],
  },
  {
    first: 11_001,
    type: 'mystery',
    goods: [
      [950, 5, pay.diamond, 120, 8000],
      [640, 10, pay.diamond, 100, 8000],
      [621, 1, pay.diamond, 500],
      [630, 5, pay.diamond, 250],
      [1500311, 10, pay.diamond, 180],
      [1500310, 1, pay.diamond, 300],
      [3, 5, pay.gold, 200_000],
      [6, 5, pay.gold, 200_000],
    ],
  },
];

const goods = SHOPS.flatMap(({ first, type, goods: list }): NamedRow<'c_shop'>[] =>
  list.map(([itemId, itemNum, currencyType, price, discount = FULL], i) => ({
    id: first + i,
    type: shopTypeKey[type],
    itemId,
    itemNum,
    currencyType,
    price,
    discount,
  })),
);

type Offer = readonly [id: number, type: number, name: string, cost: number, diamond: number, item: number];

const OFFERS: readonly Offer[] = [
  [1, 1, '一小把钻石', 6, 60, 200],
  [2, 1, '一袋钻石', 30, 330, 200],
  [3, 1, '一盒钻石', 68, 780, 200],
  [4, 1, '一箱钻石', 128, 1500, 200],
  [5, 1, '一车钻石', 328, 4000, 200],
  [6, 1, '一屋子钻石', 648, 8400, 200],
  [21, 2, '周卡', 12, 0, 1811],
  [22, 2, '月卡', 30, 0, 1810],
  [31, 3, '天命基金', 98, 0, 1809],
  [41, 4, '喂养礼包一', 6, 0, 56],
  [42, 4, '喂养礼包二', 12, 0, 56],
  [43, 4, '喂养礼包三', 30, 0, 58],
  [44, 4, '喂养礼包四', 68, 0, 58],
  [45, 4, '喂养礼包五', 98, 0, 1807],
  [46, 4, '喂养礼包六', 128, 0, 1807],
];

const SCORE_FOR_ONE = 10;
const LOCAL = 99_999;

const CARD_GIFTS = [
  { price: 300, daily: 120 },
  { price: 120, daily: 60 },
];

/** Points of the noble levels, and their gifts of every day. */
const NOBLE = [1, 10, 30, 60, 100, 160, 240, 350, 500, 700];
const FIRST_NOBLE_GIFT = 44_001;
const FIRST_NOBLE_SALE = 44_101;

export const shops: Tables = {
  c_shop: goods,
  c_recharge: OFFERS.map(([id, type, name, cost, diamond, displayId]) => ({
    id,
    name: say(name),
    type,
    diamond,
    payId: id,
    cost,
    desc: say('多送一点点，谢谢支持。'),
    visible: type === 1 ? 1 : undefined,
    displayId,
    dscore: cost * SCORE_FOR_ONE,
    items: type === 4 ? [[displayId, cost * 5]] : undefined,
  })),
  c_payInfo: OFFERS.map(([id, , , cost]) => ({ id, [LOCAL]: [id, cost], 17: [id, cost] })),
  c_reward: NOBLE.flatMap((_, i) => [
    reward(FIRST_NOBLE_GIFT + i, {
      gold: 20_000 * (i + 1),
      diamond: 10 * (i + 1),
      items: { 18: 50 * (i + 1) },
    }),
    reward(FIRST_NOBLE_SALE + i, { items: { 1551: 1 + i, 19: 50 * (i + 1), 39: 5 * (i + 1) } }),
  ]),
  c_game: {
    151: [CARD_GIFTS[0].price, CARD_GIFTS[1].price, 0, 0, CARD_GIFTS[0].daily, CARD_GIFTS[1].daily],
    152: [
      300,
      100,
      0,
      join(NOBLE),
      join(range(FIRST_NOBLE_GIFT, FIRST_NOBLE_GIFT + NOBLE.length - 1)),
      NOBLE.map((_, i) => `${FIRST_NOBLE_SALE + i}:${100 * (i + 1)}`).join(','),
    ],
  },
};

import { spItemIdKey as item } from '../../src/defs/enums/items';
import type { Goods, Targets, Trade } from '../../src/rules/activity/forms';
import { PARTNER_ITEMS } from '../../src/rules/partner';
import type { Prize } from './Plan';

/** Short names for what activities give and take. */
export const goods = {
  ...item,
  gemDust: 600,
  fineGemDust: 601,
  runeDust: 610,
  present: 620,
  pledgeRing: 621,
  artifactShard: 630,
  starDust: 640,
  purse: 54,
  bigPurse: 55,
  bigExp: 33,
  knightChest: 1840,
  generalChest: 1421,
  kingChest: 1422,
  royalChest: 218_000,
  rareEgg: 1980,
  angel: 1_100_001,
  devil: 1_200_001,
  dragonScale: 100_401,
  dragonClaw: 100_402,
  dragonHeart: 100_403,
  summons: 100_404,
} as const;

export type Name = keyof typeof goods;
type Counts = { readonly [N in Name]?: number } & { partner?: number };

export const partner = (heroId: number): number => PARTNER_ITEMS + heroId;

/** `pack({ diamond: 50, candy: 10, partner: 101 })`, in the order given. */
export const pack = (counts: Counts): Goods =>
  Object.entries(counts).map(([name, count]) =>
    name === 'partner' ? [partner(count), 1] : [goods[name as Name], count],
  );

export const prize = (what: Name | number, count: number, weight: number): Prize => [
  typeof what === 'number' ? what : goods[what],
  count,
  weight,
];

export const cellsOf = (prizes: readonly Prize[]): Goods => prizes.map(([id, count]) => [id, count]);
export const idsOf = (prizes: readonly Prize[]): number[] => prizes.map(([id]) => id);

/**
 * Rewards by their thresholds, the lowest first. Saves know them by their places, so while a round runs, a new
 * threshold must lie above all others.
 */
export const steps = (rows: Readonly<Record<number, Counts>>): Omit<Targets, 'title'> => ({
  paras: Object.keys(rows).map(Number),
  itemsArr: Object.values(rows).map(pack),
});

export const trade = (items: Counts, price: Counts, num: number): Trade => ({
  items: pack(items),
  costItems: pack(price),
  num,
});

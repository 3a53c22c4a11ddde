/*
 * Derives one row of `t_employ` for each of six qualities of mercenaries, from D to SS. The place
 * of a mark in `QUALITY` drives everything: price, time, finds and the partners who lend their
 * looks or names by `heroIds`.
 */
import { HEROES } from '../../art/cast';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import type { Tables } from './table';
import { say } from './words';

/**
 * `MINUTES`, `TREASURES` and both lists of weights are read by the same index, so a further
 * quality needs an entry in each. The first three cost 3000, 6000 and 9000 gold, the others 40, 60
 * and 80 diamonds.
 */
const QUALITY = ['D', 'C', 'B', 'A', 'S', 'SS'];
const MINUTES = [10, 30, 60, 90, 120, 180];
/**
 * Dealt out in turn: with six qualities, the first, seventh and thirteenth partner go to D.
 */
const partners = HEROES.filter(({ id }) => id > 100).map(({ id }) => id);

/** What lies deepest in the caves, by quality. The hiring screen advertises the last three. */
const TREASURES = [
  [[56, 10]],
  [[56, 20]],
  [[1807, 1]],
  [
    [1551, 1],
    [11_210, 1],
  ],
  [
    [1551, 2],
    [11_210, 1],
    [218_000, 1],
  ],
  [
    [1551, 3],
    [218_000, 1],
    [1_000_302, 1],
  ],
];

/** Mercenaries go into the caves; the better ones stay longer and bring more. */
const mercenary = (mark: string, i: number): NamedRow<'t_employ'> => ({
  id: i + 1,
  name: say('%s级佣兵'),
  name_para: mark,
  heroIds: partners.filter((_, n) => n % QUALITY.length === i),
  quality: i + 1,
  costDiamond: i < 3 ? 0 : 20 * (i - 1),
  costGold: i < 3 ? 3000 * (i + 1) : 0,
  goldWeight: [40, 30, 20, 8, 2, 0][i],
  diamondWeight: [10, 20, 30, 25, 11, 4][i],
  exploreBaseTime: MINUTES[i] * 60,
  minExplore: 30 + i * 8,
  maxExplore: 60 + i * 8,
  exploreSucc: 7000 + i * 500,
  items: [
    [18, 20 * (i + 1)],
    [1545, 1 + i],
    [99, 4000 * (i + 1)],
  ],
  items2: [
    [19, 4 * (i + 1)],
    [1550, 1 + Math.floor(i / 2)],
  ],
  items3: TREASURES[i],
  extItems:
    i < 2
      ? undefined
      : [
          [1808, 1],
          [71_001, 1],
        ],
});

export const mercenaries: Tables = {
  t_employ: QUALITY.map(mercenary),
  c_game: { 117: [0, 0, 0, 0, 0, 0, 50] },
};

/*
 * Builds two ladders of hero bonuses, the letter grades in `t_rebirth` and the numbered steps in
 * `t_junxian`, together with the presents that go with them. Both ladders take hit points, attack
 * and the two defences from `flat`, each with its own level and worth, and add their own
 * properties on top. The presents become items through `thingTables`, while their prices and daily
 * limits go out as parallel columns in row 72 of `c_game`.
 */
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { armour, might } from './curves';
import { thing, thingTables, withYield } from './item';
import { join, range, round, type Tables } from './table';
import { say } from './words';

/** Who has no rating yet counts as D. */
const GRADES = ['C', 'B', 'BB', 'BBB', 'A', 'AA', 'AAA', 'S', 'SS', 'SSS', 'EX'];
/**
 * Each title spans `RANK_STEPS` ids, so one more name here makes the ladder five steps longer and
 * moves its end.
 */
const RANKS = ['新兵', '步兵', '哨兵', '弓骑', '百夫长', '千夫长', '骑士团长', '将军', '元帅', '军神'];
const RANK_STEPS = 5;

const flat = (level: number, worth: number) => ({
  maxHpTemp: Math.round(1200 * worth * might(level)),
  attackTemp: Math.round(100 * worth * might(level)),
  defenceTemp: Math.round(100 * worth * armour(level)),
  magicDefenceTemp: Math.round(100 * worth * armour(level)),
});

const grade = (name: string, i: number): NamedRow<'t_rebirth'> => ({
  id: i + 1,
  rebirthLvl: i + 1,
  name,
  lvl: 40 + i * 15,
  exp: round(500 * 1.6 ** i),
  ...flat(40 + i * 15, 0.1 + i * 0.04),
  hitTemp: 40 * (i + 1),
  dodgeTemp: 8 * (i + 1),
  criticalTemp: 10 * (i + 1),
  disCriticalTemp: 30 * (i + 1),
  maxHpScale: 200 * (i + 1),
  attackScale: 200 * (i + 1),
});

/**
 * Ids count from 1, hence the `id - 1` before dividing: id 7 gives title index 1 and step 2. The
 * background changes at every second title, and the last id asks for 0 exp because nothing follows
 * it.
 */
const rank = (id: number): NamedRow<'t_junxian'> => ({
  id,
  name: say(`${RANKS[Math.floor((id - 1) / RANK_STEPS)]}%s阶`),
  name_para: [((id - 1) % RANK_STEPS) + 1],
  exp: id < RANKS.length * RANK_STEPS ? round(50 + id * 40) : 0,
  ...flat(20 + id * 3, 0.05 + id * 0.004),
  effect: [[44, id * 20]],
  icon: 1 + Math.floor((id - 1) / RANK_STEPS),
  picBg: 1 + Math.floor((id - 1) / (2 * RANK_STEPS)),
});

/** Presents that put the judges in a good mood; the first one cannot be bought. */
const PRESENTS = [
  thing(71_001, '蜂蜜小罐', 3, '评审们开会时总说嗓子干。', {
    icon: 595,
    holds: [[86, 100]],
    ways: ['mercenaries', 'arenaShop'],
  }),
  thing(71_002, '草莓蛋糕', 4, '切得很公平，每位评审一块。', {
    icon: 592,
    holds: [[86, 300]],
    ways: ['rating'],
  }),
  thing(71_003, '四季果篮', 5, '收到它的评审连眼镜都笑歪了。', {
    icon: 594,
    holds: [[86, 1000]],
    ways: ['rating', 'sale'],
  }),
];

/** Diamonds for each of them, and how many are sold in a day. */
export const PRESENT_OFFERS = [
  { id: 71_001, price: 0, limit: 0 },
  { id: 71_002, price: 120, limit: 5 },
  { id: 71_003, price: 300, limit: 3 },
];

/**
 * Keeps the order of `PRESENT_OFFERS`, so the same position in all three columns means the same
 * present.
 */
const column = (name: keyof (typeof PRESENT_OFFERS)[number]) => join(PRESENT_OFFERS.map((one) => one[name]));

export const ratings: Tables = {
  ...thingTables(PRESENTS.map((one) => withYield({ ...one, type: 'commonUseItem' }))),
  t_rebirth: GRADES.map(grade),
  t_junxian: range(1, RANKS.length * RANK_STEPS).map(rank),
  c_game: { 72: [column('id'), column('price'), column('limit')] },
};

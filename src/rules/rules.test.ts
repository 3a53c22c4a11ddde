/*
 * Checks the rules for copies, equipment, monsters and players against small made-up tables. The
 * tables are installed once before the tests, which share them and look rows up by id as the rules
 * do. Many cases pin the edges: missing cells, stored zeros, unknown kinds and values just below a
 * threshold.
 */
import { beforeAll, expect, test } from 'vitest';
import { getItemById, type Row } from '../defs/tables/access';
import { cfg_t_copy, cfg_t_itemEquipEnchant, cfg_t_monster } from '../defs/tables/columns';
import { useTables } from './testing/useTables';
import { get_t_copy_cond, getInitCopyId } from './copies';
import { get_t_itemEquipEnchant_equipProp, getEquipStrengthValue, getSpiritEquipType } from './equipment';
import {
  change_t_monster,
  get_t_monster_attackType,
  get_t_monster_disBenyumbPro,
  get_t_monster_level,
  get_t_monster_magicDefence,
  get_t_monster_moveSpeed,
  get_t_monster_scale,
  get_t_monster_seeDistance,
  get_t_monster_skillIds,
  get_t_monster_userExp,
} from './monsters';
import { getArmIdCloth, getCombatByPropObj, getNobleLvByData } from './player';

beforeAll(() => {
  // Monster 1 leaves out what monster 2 holds as 0, so the two rows show where a reader tells
  // these apart. In c_game, row 28 holds the combat weights and row 152 the noble thresholds at
  // place 3.
  useTables({
    t_copy: {
      8005: { type: 8 },
      100002: { type: 0 },
      2002: { type: 1, cond: [[1, 80]] },
      2003: { type: 1 },
      8006: { type: 8, cond: [] },
    },
    t_hero: { 1: { displayID: '60017,60000' } },
    t_itemEquipEnchant: { 1: { weapon: [[34, 5]], clothes: [[35, 6]] } },
    t_monster: {
      1: { defense: 30 },
      2: {
        defense: 30,
        magicDefence: 0,
        disBenyumbPro: 0,
        moveSpeed: 0,
        userExp: 0,
        scale: 0,
        seeDistance: 0,
        level: 0,
        attackType: 0,
      },
    },
    c_game: {
      28: [10_000, 20_000, 10_000, 10_000, 10_000, 10_000, 10_000, 10_000, 500],
      152: [0, 0, 0, '2,5,10'],
    },
  });
});

test('strengthening multiplies the base by level and refinement', () => {
  // These rows are keyed by column letters directly, as they do not pass through the table loader.
  const equip = { G: 100 } as unknown as Row<'t_itemEquip'>;
  const refine = { E: 2000 } as unknown as Row<'t_strengthRefine'>;
  expect([5, 0].map((level) => getEquipStrengthValue(level, equip, refine))).toEqual([600, 0]);
  // Without a refinement row the result is 0, whatever the level.
  expect(getEquipStrengthValue(5, equip, null)).toBe(0);
});

test('combat power sums eight properties by their weights', () => {
  // 10.9 is floored before weighting, the weight 20,000 doubles property 34, and property 41 adds
  // nothing.
  expect(getCombatByPropObj({ 33: 10.9, 34: 20, 40: 3, 41: 999 })).toBe(10 + 2 * 20 + 3);
});

// A score of 1499 makes two full steps of 500, which reaches the threshold 2 but not 5, so level
// 1. With the third place at 0 no amount counts.
test.each([
  [[1499, 0, 1], 1],
  [[0, 5, 1], 2],
  [[0, 12, 1], 3],
  [[0, 1, 1], 0],
  [[100_000, 50, 0], 0],
  [null, 0],
])('the noble record %j is of level %i', (noble, level) => {
  expect(getNobleLvByData(noble)).toBe(level);
});

test('a hero shows the first artifact that he wears, else his clothes', () => {
  // Fills only place 8 of an array, where the artifacts are looked up.
  const hero = (artifacts?: object): object[] => Object.assign([], { 8: artifacts });
  // Both 9 and 12 are worn; integer keys are listed in ascending order, so 9 wins.
  const worn = { 5: [1, 0], 9: [1, 1], 12: [1, 1] };
  expect([hero(worn), hero({ 5: [1, 0] }), hero()].map((data) => getArmIdCloth(1, { 1: data }))).toEqual([
    '9',
    '60017',
    '60017',
  ]);
});

// Copies 8005 and 100002 have no condition of their own and get one naming the id before theirs.
// An empty list, as in 8006, is kept.
test.each([
  [8005, [[5, 8004]]],
  [100002, [[2, 100001]]],
  [2002, [[1, 80]]],
  [2003, undefined],
  [8006, []],
])('what opens copy %i', (id, conditions) => {
  expect(get_t_copy_cond(getItemById(cfg_t_copy, id)!)).toEqual(conditions);
});

test('unknown kinds', () => {
  expect([getInitCopyId(18), getInitCopyId(2)]).toEqual([20049, -1]);
  expect([23, 24, 12].map(getSpiritEquipType)).toEqual([5, 4, -1]);
  const enchant = getItemById(cfg_t_itemEquipEnchant, 1)!;
  const properties = [9, 8, 12].map((slot) => get_t_itemEquipEnchant_equipProp(enchant, slot));
  expect(properties).toEqual([[[34, 5]], [[35, 6]], []]);
});

test.each([
  ['magic defence', get_t_monster_magicDefence, 30, 0],
  ['stun resistance', get_t_monster_disBenyumbPro, 6500, 0],
  ['speed', get_t_monster_moveSpeed, 300, 0],
  ['experience', get_t_monster_userExp, 455528, 0],
  ['size', get_t_monster_scale, 14300, 10_000],
  ['sight', get_t_monster_seeDistance, 10, 0],
  ['level', get_t_monster_level, 0, 0],
  ['kind of attack', get_t_monster_attackType, 1, 1],
  ['skills', get_t_monster_skillIds, [1], [1]],
] as const)('%s of a monster whose row leaves it out, or holds 0', (_name, read, unset, zero) => {
  // Row 2 also leaves out its skills, so both rows give [1].
  expect([1, 2].map((id) => read(getItemById(cfg_t_monster, id)!))).toEqual([unset, zero]);
});

test('a monster told by the server reads like a row', () => {
  const monster = change_t_monster({ id: 4, maxHp: 500, skillIds: [3] });
  expect(monster).toEqual({ A: 4, H: 500, W: [3] });
  // The scale was not told, so the reader's usual value applies.
  expect(get_t_monster_scale(monster)).toBe(14300);
});

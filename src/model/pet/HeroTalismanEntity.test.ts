/*
 * Checks the pet model against small tables that are set up anew for each test. The cases cover
 * the combat power of a hero's pets, the properties that a single pet adds, and the order of the
 * pet list. The expected powers are written as sums, so that the weight of each property stays
 * visible.
 */
import { beforeEach, expect, test } from 'vitest';
import { Game } from '../../core/app/Game';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getPropObjBy, type PetEntry } from '../../rules/pet';
import { useTables } from '../../rules/testing/useTables';
import { useGame } from '../testing/useGame';

const { id, tempId, talismanData, talismanFg } = dsConsts.HeroEntity;
const HERO = 7;
const [HP, ATTACK, SCALE] = [33, 34, 50];
const [CAT, FOX, OWL, TOAD] = [1000, 2000, 3000, 4000];
const [TRIO, PAIR] = [1, 2];
const [STRONGER, WISER] = [61, 62];

beforeEach(() => {
  useTables({
    // Hit points count a fifth, attack three times, and the interval halves all.
    c_game: { 28: [2000, 30_000, 0, 0, 0, 0, 0, 0, 1000] },
    t_hero: { 1: { job: 1, skillIds: [] } },
    t_item: { [CAT]: {}, [FOX]: {}, [OWL]: {}, [TOAD]: {} },
    t_talisman: {
      [CAT]: { job: 1, isOpen: 1, skillStar: 1 },
      [FOX]: { job: 1, isOpen: 1, skillStar: 2 },
      [OWL]: { job: 1, isOpen: 1, skillStar: 3 },
      [TOAD]: { job: 2, isOpen: 1, skillStar: 4 },
    },
    t_talismanLvl: {
      [CAT + 1]: { propertys: [[HP, 100]] },
      [FOX + 1]: {
        propertys: [
          [HP, 101],
          [ATTACK, 50],
        ],
      },
    },
    t_talismanRes: {
      [TRIO]: {
        type: 1,
        resonance: [CAT, FOX, OWL],
        extraPro: [
          [HP, 10],
          [SCALE, 7],
        ],
      },
      [PAIR]: { type: 2, resonance: [CAT, FOX], extraPro: [[HP, 999]] },
    },
    t_talismanSkill: {
      [STRONGER]: { type: 1, effect: [[ATTACK, 100]] },
      [WISER]: { type: 2, effect: [[HP, 999]] },
    },
  });
});

/**
 * Starts a new game with one hero at place 0, who has the given active pets and group flags. The
 * bag maps item ids to counts.
 */
function given(pets: Record<number, PetEntry>, flags: Record<number, number[]> = {}, bag = {}) {
  useGame();
  Game.getEntity('bagEntity').init({ 16: bag });
  Game.getEntity('heroManagerEntity').init({}, [
    { [id]: HERO, [tempId]: 1, [talismanData]: pets, [talismanFg]: flags },
  ]);
  return Game.getEntity('heroTalismanEntity');
}

// In the second case the cat's 100 hit points grow by 505 thousandths to 150.5, and the fox adds
// 101. The sum 251.5 is cut to 251, whereas cutting each pet first would give the same only by
// luck of the numbers. In the third case the group adds 10 to 100 hit points, and the first
// skill's 100 attack counts 300, so the power is (22 + 300) / 2 = 161.
test.each<[string, Record<number, PetEntry>, Record<number, number[]>, object]>([
  ['none without pets', {}, { [TRIO]: [1, 1, 1] }, [0, {}, 0, 0, 0]],
  [
    'fractions of single pets add up',
    { [CAT]: [1, 505, 0, 0], [FOX]: [1, 0, 0, 0] },
    { [TRIO]: [1, 1, 0] },
    // 150.5 and 101 hit points.
    [Math.trunc((251 * 0.2 + 50 * 3) / 2), { [HP]: 251, [ATTACK]: 50 }, 2, 0, 0],
  ],
  [
    'skills count for the power alone, and only complete groups of the first kind add something',
    { [CAT]: [1, 0, 2, 0, { 1: STRONGER, 2: WISER }] },
    { [TRIO]: [1, 1, 1], [PAIR]: [1, 1] },
    [Math.trunc((110 * 0.2 + 100 * 3) / 2), { [HP]: 110, [ATTACK]: 0, [SCALE]: 7 }, 1, 2, 1],
  ],
])('combat power of pets: %s', (_, pets, flags, expected) => {
  // A partial match: the property object may hold further ids, but the listed ones must agree.
  expect(given(pets, flags).calTaliCombat(HERO)).toMatchObject(expected);
});

test('pages show what one pet adds, without its fraction', () => {
  // An aptitude of 250 adds a quarter: 126.25 hit points and 62.5 attack, both cut down.
  expect(getPropObjBy(FOX, 250, 1)).toEqual({ [HP]: 126, [ATTACK]: 62 });
  // The table has no row for the fox at level 2, so nothing is added.
  expect(getPropObjBy(FOX, 250, 2)).toEqual({});
});

test("pets of the hero's job: those that wait to be activated, the active ones, the others, rare ones first", () => {
  const order = (pets: Record<number, PetEntry>, bag: object) =>
    given(pets, {}, bag)
      .getPetList(0)
      .map((pet) => [pet.id, pet.isHave, pet.isActive]);
  // The toad is in the bag too, but belongs to another job and is left out.
  expect(order({ [FOX]: [1, 0, 0, 0] }, { [CAT]: 1, [TOAD]: 1 })).toEqual([
    [CAT, true, 0],
    [FOX, false, 1],
    [OWL, false, 0],
  ]);
  expect(order({}, {}).map(([pet]) => pet)).toEqual([OWL, FOX, CAT]);
  // There is no hero at place 5.
  expect(given({}).getPetList(5)).toEqual([]);
});

/*
 * Tests star counting, skill texts, tray slots and the composing tree against small made-up
 * tables. Before each test the tables, the texts and a game are set up anew, so a test only has to
 * fill the bag and the sign record it needs. The expectations lean on the numbers in those tables,
 * and changing a row there can shift several results.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Game } from '../../core/app/Game';
import { CommonState as state } from '../../defs/consts/states';
import { starSoulTypeKey as kind } from '../../defs/enums/heroes';
import { itemTypeKey } from '../../defs/enums/items';
import { prop_HeartStuntEntity as key } from '../../defs/models/heartStuntEntity';
import { prop_UserEntity as user } from '../../defs/models/userEntity';
import { setLangTexts } from '../../defs/util/lang';
import { useTables } from '../../rules/testing/useTables';
import { useGame } from '../testing/useGame';
import { getSkillDes } from './skillText';

/**
 * LION has ten stars to a layer and two skills. EAGLE has a series of 0 and the same skill in both
 * columns, to cover the plain cases.
 */
const [LION, EAGLE] = [100, 200];
/**
 * One sign at place 0 without lit stars; place 1 stays free, which the tray test relies on.
 */
const SIGNED = { [key.stateArr]: [LION], [key.heartLvlArr]: [0] };
/** Souls have ids of their kind and level, such as 1_05. */
const soul = (type: number, lvl: number): number => type * 100 + lvl;
const LEVELS = [1, 2, 3, 4, 5, 6, 7, 8, 9];
/**
 * Added to a kind it gives the id of that kind's dust: kind 1 is made of item 10, far below the
 * soul ids, which start at 101.
 */
const DUST = 9;

beforeEach(() => {
  // Nine levels of every kind, so there are always rows above the highest level that the tree
  // usually shows.
  const souls = Object.values(kind).flatMap((type) => LEVELS.map((lvl) => ({ type, lvl })));
  useTables({
    c_game: { 92: [0, 3] },
    c_open: { 54: { openRequired: [[1, 50]] }, 55: { openRequired: [[1, 51]] } },
    c_heartStunt: {
      [LION]: { series: 10, layer: 3, skillId: 1, skillId2: 2 },
      [EAGLE]: { series: 0, layer: 3, skillId: 3, skillId2: 3 },
    },
    // Each level is made of dust: as many as its level.
    c_starSoul: Object.fromEntries(
      souls.map(({ type, lvl }) => [soul(type, lvl), { type, lvl, needItems: [[DUST + type, lvl]] }]),
    ),
    t_item: Object.fromEntries(
      souls.map(({ type, lvl }) => [soul(type, lvl), { type: itemTypeKey.starsoul }]),
    ),
    t_skill: {
      1: { desc: 11, cd: 450, damage: 1250, damageScaleA: 10 },
      2: { desc: 12, cd: 600, buffID: '5,6' },
      3: { desc: 13 },
    },
    t_buff: {
      5: { baseValue1: 1000, linerScale: 60, propertyID: 2 },
      6: { baseValue1: 7, linerScale: 2, propertyID: 33 },
    },
  });
  // Text 11 takes two values, 12 takes three and 13 none, matching the skills that point to them.
  setLangTexts({ 11: '%s%, %s s', 12: '%s%, %s, %s s', 13: 'plain' });
  useGame();
});
// The texts are set globally, so they are emptied again to keep them from outlasting a test.
afterEach(() => setLangTexts({}));

const signs = () => Game.getEntity('heartStuntEntity');
const carry = (bag: Record<number, number>): void => Game.getEntity('bagEntity').init({ 16: bag });

// With 29 lit, 29 / 10 rounds down to 2, which means layer 3 with 9 stars. With 30 the sum would
// give layer 4, but the sign has only 3, so the last layer is shown full with 10.
test.each([
  [0, [0, 1, 0]],
  [9, [9, 1, 9]],
  [10, [10, 2, 0]],
  [29, [29, 3, 9]],
  [30, [30, 3, 10]],
])('%i lit stars lie in three layers of ten', (lit, expected) => {
  // LION stands second, so its count is found only if the place in one array is used for the
  // other.
  signs().set({ [key.stateArr]: [EAGLE, LION], [key.heartLvlArr]: [2, lit] });
  expect(signs().getHeartStuntArr(LION)).toEqual(expected);
  // Without a length of its own a layer is one star long.
  expect(signs().getHeartStuntArr(EAGLE)).toEqual([2, 3, 0]);
  // 300 is not among the signed signs.
  expect(signs().getHeartStuntArr(300)).toEqual([-1]);
});

// In the third layer the buffs have grown by two steps: 1000 + 2 * 60 = 1120 reads as 11%, and 7 +
// 2 * 2 = 11 is shown as it is. Cooldowns are in hundredths of a second, so 450 reads as 4.5 s.
test.each([
  ['damage, rounded towards the smaller half', LION, 1, '12%, 4.5 s'],
  ['damage grows with the layer', LION, 2, '13%, 4.5 s'],
  ['from the third layer on the second skill, with its buffs', LION, 3, '11%, 11, 6 s'],
  ['neither damage nor buffs', EAGLE, 0, 'plain'],
])('the skill of a sign: %s', (_, sign, layer, text) => {
  expect(getSkillDes(sign, layer)).toBe(text);
});

test('the tray tells for each slot what can be done', () => {
  // The first soul beats the worn one of its kind, level 5 against 3. The other matches no worn
  // kind.
  carry({ [soul(kind.taiTan, 5)]: 1, [soul(kind.jiMie, 1)]: 1 });
  signs().set(SIGNED);
  // A 0 in the middle is an empty slot, which must not shift the soul after it.
  const worn = [[soul(kind.taiTan, 3), 1], [0, 1], [soul(kind.shengBi, 3), 1]]; // prettier-ignore
  Game.getEntity('userEntity').init({ [user.lvl]: 50, [user.propertyData]: { 3: { 0: worn } } });
  expect(
    signs()
      .getStarSoulSlotList(0)
      .map((slot) => slot.state),
  ).toEqual([
    state.star_soul_change,
    state.star_soul_null,
    // The better soul in the bag is of another kind.
    state.star_soul_weared,
    state.star_soul_lock,
    ...Array<number>(5).fill(state.star_soul_unlock),
  ]);
  expect(signs().getStarSoulSlotList(1)).toEqual([]);
});

// Eight dust pay for level 8 but not for level 9, so the last case stops at 8. Level 1 is never
// listed.
test.each([
  ['up to the sixth level', kind.xiuLuo, {}, [2, 3, 4, 5, 6]],
  ['of the rarest kind up to the fifth', kind.jiMie, {}, [2, 3, 4, 5]],
  ['further when a higher one can be made', kind.xiuLuo, { [DUST + kind.xiuLuo]: 8 }, [2, 3, 4, 5, 6, 7, 8]],
])('souls to compose: %s', (_, unfolded, bag, levels) => {
  carry(bag);
  const tree = signs().getStarSoulComposeList(unfolded);
  // The kinds keep the order of the composing list, which is not the order of their numbers.
  expect(tree.flatMap((row) => (row.isParent ? [row.type] : []))).toEqual([1, 2, 4, 3]);
  expect(tree.flatMap((row) => (row.isParent ? [] : [[row.type, row.lv]]))).toEqual(
    levels.map((level) => [unfolded, level]),
  );
  // Indexes run through parents and levels together, without starting again under a kind.
  expect(tree.map(({ index }) => index)).toEqual([...tree.keys()]);
});

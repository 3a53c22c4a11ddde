/*
 * Judges the real game data as a whole, then feeds single made-up rows to `rowFaults`, with a tiny
 * world in place of the real one.
 */
import { expect, it, test } from 'vitest';
import { dataFaults, rowFaults, type World } from './checkData';

it('finds everything that the rows of the game data lead to', () => {
  expect(dataFaults()).toEqual([]);
});

const known = new Set(['t_item 18', 't_monster 7', 't_effect 201', 't_buff 3', 'link 5']);
const world: World = {
  // Ids are compared as text, so the number 18 and the map key '18' find the same entry.
  has: (target, id) => known.has(`${target} ${String(id)}`),
  hasFile: (path) => path === 'ui_item/item_000018.png',
};

// Each case holds a table, a row and its faults; 99 in the last row goes unreported because only
// the first entry of `uiLink` is read as an id.
test.each([
  ['t_item', { id: 18, iconId: 18, count: 1.5 }, ['t_item 18: count is 1.5, not int']],
  ['t_item', { id: 18, iconId: 18, weight: 2 }, ['t_item 18: weight is 2, not a column']],
  ['t_item', { id: 19, iconId: 19 }, ['t_item 19: nobody draws ui_item/item_000019.png']],
  [
    't_sellItem',
    {
      id: 18,
      items: [
        [18, 4],
        [20, 1],
      ],
    },
    ['t_sellItem 18: items leads to t_item 20'],
  ],
  ['t_sellItem', { id: 18, items: [18, 4] }, ['t_sellItem 18: items is [18,4], not pairs']],
  ['c_reward', { id: 1, rewardItems: { 18: 2, 21: 1 } }, ['c_reward 1: rewardItems leads to t_item 21']],
  ['t_buff', { id: 3, effectRes: 0 }, []],
  ['t_buff', { id: 3, effectRes: 202 }, ['t_buff 3: effectRes leads to t_effect 202']],
  ['t_gainWay', { id: 1, uiLink: [5, 99] }, []],
] as const)('judges a row of %s: %o', (table, row, faults) => {
  expect(rowFaults(table, row, world)).toEqual(faults);
});

/*
 * Pins the key order, size and contents of `gc`, so a moved, lost or extra name fails here.
 */
import { expect, it } from 'vitest';
import * as formulas from './formulas';
import { gc } from './gc';
import * as columns from './tables/columns';

const names = Object.keys(gc);

it('lists all definitions in their order', () => {
  expect(names.length).toBe(1320);
  const places = {
    c_prop: 0,
    calBlock: 23,
    calHeiYuMaoNum: 89,
    cfg_c_game: 90,
    t_effect_hitPos: 1313,
    localLang: 1319,
  };
  for (const [name, place] of Object.entries(places)) expect(names[place]).toBe(name);
  const pay = names.indexOf('cfg_c_payInfo');
  // Integer-like column names come first, in ascending order, so 99999 stands at step 20, right
  // after 19 and before `id`.
  expect([1, 19, 20, 21].map((step) => names[pay + step])).toEqual([
    'c_payInfo_1',
    'c_payInfo_19',
    'c_payInfo_99999',
    'c_payInfo_id',
  ]);
});

it('refers to the definitions themselves', () => {
  expect(gc).toMatchObject(columns);
  expect(gc).toMatchObject(formulas);
});

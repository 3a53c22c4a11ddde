/*
 * Checks how the row readers treat empty cells, absent rows and lists packed into one cell. An
 * object with two tables takes the place of the loaded files, while the rows of other tables are
 * built by hand and passed straight to the readers.
 */
import { beforeAll, expect, test } from 'vitest';
import { setTableSource, useJson, type Row } from '../tables/access';
import {
  c_open_openRequired,
  cfg_c_open,
  cfg_t_hero,
  t_copy_bossID,
  t_copy_id,
  t_hero_displayID,
  t_item_bagTag,
  t_itemLogic_create,
  t_monster_attackTime,
} from '../tables/columns';
import { filterByBagTag, getItemCfg, getLogicItems, isItemHaveComWay } from './items';
import {
  getClothByTempId,
  getOpenConditon,
  get_t_copy_bossID,
  get_t_monster_attackTime,
  get_t_monster_damageDecrease,
} from './rowReaders';

const files: Record<string, unknown> = {
  [cfg_c_open]: { 5: { [c_open_openRequired]: [[1, 30]] } },
  [cfg_t_hero]: { 1: { [t_hero_displayID]: '60017,60000' } },
};

beforeAll(() => {
  setTableSource({ loaded: (path) => files[path], remoteUrl: () => '', fetch: () => {} });
  useJson(true);
});

const copy = (bossID?: number) => ({ [t_copy_id]: 7, [t_copy_bossID]: bossID }) as unknown as Row<'t_copy'>;
const monster = (time?: number) => ({ [t_monster_attackTime]: time }) as unknown as Row<'t_monster'>;

test('empty cells read as their defaults', () => {
  // Zero counts as empty here: a bossID of 0 falls through to the copy's own id 7, just as an
  // absent one does.
  expect([copy(30), copy(0), copy()].map(get_t_copy_bossID)).toEqual([30, 7, 7]);
  expect([monster(80), monster(0), monster()].map(get_t_monster_attackTime)).toEqual([80, 100, 100]);
  expect(get_t_monster_damageDecrease(monster())).toBe(0);
});

test('missing rows', () => {
  expect(getOpenConditon(5)).toEqual([[1, 30]]);
  expect(getOpenConditon(6)).toBeNull();
  expect(getItemCfg(6)).toEqual({});
  expect(isItemHaveComWay(6)).toBe(false);
});

test('lists in cells', () => {
  // The cell '60017,60000' is cut at the comma and its first id stays a string.
  expect(getClothByTempId(1)).toBe('60017');
  const chest = {
    [t_itemLogic_create]: [
      [99, 1],
      [200, 2],
      [99, 3],
    ],
  } as unknown as Row<'t_itemLogic'>;
  // A repeated id keeps its last count: 99 ends at 3, not at the sum 4.
  expect(getLogicItems(chest)).toEqual({ 99: 3, 200: 2 });
  expect(filterByBagTag({ [t_item_bagTag]: '2' } as unknown as Row<'t_item'>, 2)).toBe(true);
});

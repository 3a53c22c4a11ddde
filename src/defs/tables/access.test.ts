/*
 * Exercises the table functions against both places that rows can come from: files already loaded,
 * read through a cache, and the store of a native shell. A fake source serves whatever the shared
 * files record holds, so a test makes a table arrive by assigning to it. Setup runs before each
 * test because the source, the cache and the mode are module state that would otherwise leak from
 * one test into the next.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import {
  findItems,
  getAllItems,
  getItemById,
  getItemKeys,
  getRemoteItemById,
  iterItems,
  namedCell,
  setTableSource,
  useJson,
  type TableSource,
} from './access';
import { c_compound_id, cfg_c_compound, cfg_c_game, cfg_t_item, t_item_color, t_item_name } from './columns';
import { id_c_game } from './rowIds';

const files: Record<string, unknown> = {};
const fetch = vi.fn();
const source: TableSource = { loaded: (path) => files[path], remoteUrl: () => 'https://rows', fetch };

beforeEach(() => {
  // Emptied in place, because the source's loaded function reads this same object.
  for (const path in files) delete files[path];
  // Written out of order on purpose: integer-like keys are enumerated ascending, which gives 2, 3,
  // 10.
  files[cfg_t_item] = { 3: { A: 3, C: 30, M: 0 }, 10: { A: 10, M: 2 }, 2: { A: 2, M: 2 } };
  fetch.mockClear();
  // Also clears the cached tables; without it rows of an earlier test would still be found.
  setTableSource(source);
  useJson(true);
});

describe('loaded tables', () => {
  it('finds a row by number and by text, and tells an empty cell from a zero', () => {
    const row = getItemById(cfg_t_item, 3)!;
    expect(getItemById(cfg_t_item, '3')).toBe(row);
    expect([row[t_item_name], row[t_item_color]]).toEqual([30, 0]);
    expect(getItemById(cfg_t_item, 10)![t_item_name]).toBeUndefined();
    expect(getItemById(cfg_t_item, 4)).toBeNull();
  });

  it('visits rows by ascending id until told to stop', () => {
    const seen: string[] = [];
    iterItems(cfg_t_item, (_row, id) => {
      seen.push(id);
      return id === '3';
    });
    expect(seen).toEqual(['2', '3']);
    expect(getItemKeys(cfg_t_item)).toEqual(['2', '3', '10']);
    expect(findItems(cfg_t_item, (row) => row[t_item_color] === 2)).toEqual([
      { A: 2, M: 2 },
      { A: 10, M: 2 },
    ]);
  });

  it('reads parameter rows by position and numbered columns by name', () => {
    files[cfg_c_game] = { 1: [400, null, 200] };
    files[cfg_c_compound] = { 7: { A: 7, H: 55 } };
    expect(getItemById(cfg_c_game, id_c_game.initCfg)![2]).toBe(200);
    const recipe = getItemById(cfg_c_compound, 7)!;
    expect(recipe[c_compound_id]).toBe(7);
    // The row has only cells A and H. reqItems2 is column H and gives 55, while the other two
    // names find no cell.
    expect([1, 2, 9].map((n) => namedCell('c_compound', recipe, `reqItems${n}` as 'reqItems1'))).toEqual([
      undefined,
      55,
      undefined,
    ]);
  });

  it('gives nothing for a missing table and finds it once it has arrived', () => {
    expect(getItemById(cfg_c_compound, 1)).toBeNull();
    expect(getAllItems(cfg_c_compound)).toBeNull();
    expect(findItems(cfg_c_compound, () => true)).toEqual([]);
    // Works without setting the source again, because a failed lookup is not cached.
    files[cfg_c_compound] = { 1: { A: 1 } };
    expect(getItemById(cfg_c_compound, 1)).toEqual({ A: 1 });
  });
});

it('reads from the shell store when the files are switched off, and nothing without one', () => {
  useJson(false);
  // The files still hold row 3, but this mode never looks at them.
  expect(getItemById(cfg_t_item, 3)).toBeNull();
  expect(getItemKeys(cfg_t_item)).toEqual([]);
  const table: Record<string, unknown> = { 5: { A: 5 } };
  const store = {
    // A null id asks for the whole table, which is how getItemKeys gets its ids in this mode.
    getItemById: (_path: string, id: number | string | null) => (id === null ? table : table[id]),
    findItems: () => [table[5]],
    iterItems: vi.fn(),
  };
  setTableSource({ ...source, store });
  expect(getItemById(cfg_t_item, 5)).toBe(table[5]);
  expect(getItemKeys(cfg_t_item)).toEqual(['5']);
  expect(findItems(cfg_t_item, () => true)).toEqual([table[5]]);
});

it('asks the remote service for single rows', () => {
  const answer = () => {};
  const screen = {};
  const address = 'https://rows/data?name=shared/c_lang.json&id=1200';
  // The address is returned as well as fetched, and the row id follows the table path as a further
  // query parameter.
  expect(getRemoteItemById('shared/c_lang.json', 1200, answer, screen)).toBe(address);
  expect(fetch).toHaveBeenCalledWith(address, answer, screen);
});

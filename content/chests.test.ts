import { expect, test } from 'vitest';
import { rowsOf } from './data';

test('what a key opens can be found in the field', () => {
  const found = new Set(rowsOf('t_copyLoot').flatMap(({ exItems = [] }) => exItems.map(([item]) => item)));
  const chests = rowsOf('t_itemLogic').flatMap(({ id, needItems: [key] = [] }) => (key ? [{ id, key }] : []));
  const useful = new Set(chests.flatMap(({ id, key }) => (found.has(id) ? [key] : [])));
  expect(useful).toEqual(new Set(chests.map(({ key }) => key)));
});

/*
 * Walks the registry two tables at a time, because its order is the only thing that ties a key
 * table to its labels.
 */
import { expect, test } from 'vitest';
import { c_prop } from '../src/defs/enums/c_prop';

test('the registry holds 87 pairs, each key table before the labels of all its values', () => {
  const tables = Object.entries<Record<string, string | number | undefined>>(c_prop);
  expect(tables.length).toBe(174);
  for (let i = 0; i < tables.length; i += 2) {
    const [[keyName, keys], [labelName, labels]] = [tables[i], tables[i + 1]];
    expect(keyName).toBe(`${labelName}Key`);
    const values = Object.values(keys);
    expect(new Set(values).size, keyName).toBe(values.length);
    const unlabelled = values.filter((value) => !labels[value!]);
    // An empty label counts as missing, and `worldBossType` alone may leave its values 0, 1 and 2
    // without one.
    expect(unlabelled, labelName).toEqual(labelName === 'worldBossType' ? [0, 1, 2] : []);
  }
});

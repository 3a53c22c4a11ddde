/*
 * Compares the keys of the stored records with the members of screens and controls, because a
 * followed value is written to the member of its name and would replace a field or method there.
 */
import { expect, test } from 'vitest';
import { List } from '../../platform/controls/List';
import { Panel } from '../../platform/controls/Panel';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { Dialog } from './Dialog';
import { Scene } from './Scene';
import { View } from './View';

/** Everything that an object has, from itself up to the root of its classes. */
function membersOf(object: object): string[] {
  const names: string[] = [];
  // Stops before `Object.prototype`, so what every object inherits is left out, while getters and
  // methods of the classes count.
  for (let at = object; at !== Object.prototype; at = Object.getPrototypeOf(at) as object) {
    names.push(...Object.getOwnPropertyNames(at));
  }
  return names;
}

test('no screen has a member that a value of a model would overwrite', () => {
  const stored = new Set(Object.values(dsConsts).flatMap((record) => Object.keys(record)));
  stored.delete('name'); // Arrives as `ename`.
  const taken = [new View(), new Dialog(), new Scene(), new List(), new Panel()].flatMap(membersOf);
  expect([...new Set(taken)].filter((name) => stored.has(name))).toEqual([]);
});

/*
 * Puts three atlases into the file cache, changes the cast with keepLooks and runs the cache sweep
 * before reading which atlases are still there.
 */
import { expect, test } from 'vitest';
import { files } from '../platform/files/Files';
import { keepLooks } from './looks';
import { putAtlas } from './world/testing/putAtlas';
import { World } from './world/World';

test('the sweep leaves the pictures of a cast until another one is kept', () => {
  const world = World.create();
  const paths = ['role/r12_m/2.atlas', 'monster/m34_s/0.atlas', 'monster/m34_r/0.atlas'];
  const isThere = (): boolean[] => {
    world.checkAllCaches();
    return paths.map((path) => files.get(path) !== undefined);
  };
  for (const path of paths) putAtlas(path, 6);
  keepLooks(['role/r12', 'monster/m34'], []);
  expect(isThere()).toEqual([true, true, true]);
  // A look given as later is held for Action.idle alone, so m34_s outlasts this sweep while m34_r
  // goes.
  keepLooks(['role/r12'], ['monster/m34']);
  expect(isThere()).toEqual([true, true, false]);
  keepLooks([], []);
  expect(isThere()).toEqual([false, false, false]);
});

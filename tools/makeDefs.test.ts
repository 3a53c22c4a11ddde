/*
 * A test around `makeDefs` that expects an empty list of stale paths and has thirty seconds.
 */
import { existsSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { makeDefs } from './makeDefs';

it('finds the generated vocabulary up to date with the lists', async () => {
  const stale = [];
  for (const [path, text] of await makeDefs()) {
    if (!existsSync(path) || readFileSync(path, 'utf8') !== text) stale.push(path);
  }
  expect(stale).toEqual([]);
}, 30_000);

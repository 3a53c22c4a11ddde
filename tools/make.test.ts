/*
 * Runs each generator without writing and expects no stale path.
 */
import { expect, test } from 'vitest';
import { GENERATORS, make } from './make';

test.each(Object.keys(GENERATORS))('the files of %s are as "npm run make" writes them', async (generator) => {
  expect(await make(generator, false)).toEqual([]);
});

/*
 * Kills a server three times and expects the faults of all rounds together to be none.
 */
import { expect, test } from 'vitest';
import { killServer } from './killServer';

test('whenever the server dies, all that was answered is saved, and every sum is right', async () => {
  const faults = [];
  for await (const kill of killServer(3)) faults.push(...kill.faults);
  expect(faults).toEqual([]);
});

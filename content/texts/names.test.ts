/*
 * Checks that `playerName` repeats nothing in its first `NAMES` results.
 */
import { expect, it } from 'vitest';
import { NAMES, playerName } from './names';

it('gives every invented player a name of their own', () => {
  // 32 moods by 32 beings give 1024.
  expect(NAMES).toBeGreaterThan(1000);
  expect(new Set(Array.from({ length: NAMES }, (_, n) => playerName(n))).size).toBe(NAMES);
});

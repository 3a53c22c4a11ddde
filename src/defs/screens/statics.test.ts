/*
 * Pins the picture names that bgHook forms from state and index.
 */
import { expect, test } from 'vitest';
import { StarSoulItem } from './statics';

// Index 8 is matched before parity, so it gives 'fi' although it is even.
test.each([
  [0, 6, 'ss_de_lock'],
  [1, 3, 'ss_at_lock'],
  [2, 8, 'ss_fi_open'],
  [4, 8, 'ss_fi_wear'],
  [5, 1, 'ss_at_wear'],
])('a star soul slot in state %i at %i shows %s', (state, index, picture) => {
  expect(StarSoulItem.bgHook(state, index)).toBe(picture);
});

/*
 * Counts the calls `insist` makes: five repeats follow the first try, so five cuts still end well
 * and six end in the fault.
 */
import { expect, test } from 'vitest';
import { clock } from '../clock/Clock';
import { insist } from './insist';

test.each([
  [0, 'arrives', 1],
  [5, 'arrives', 6],
  [6, 'cut', 6],
])('what is cut %i times on its way: %s', async (cuts, end, wanted) => {
  let tries = 0;
  const load = () => (++tries > cuts ? Promise.resolve('arrives') : Promise.reject(new Error('cut')));
  const loaded = insist(load).catch((fault: Error) => fault.message);
  for (let i = 0; i < 10; i++) {
    // Lets the rejection settle, so that the pause is set before the clock moves.
    await new Promise(setImmediate);
    clock.advance(2000);
  }
  expect([await loaded, tries]).toEqual([end, wanted]);
});

/*
 * Checks whether a cost can be met from a bag, directly or by composing, using two recipes that
 * build on each other.
 */
import { expect, test } from 'vitest';
import { useTables } from '../../rules/testing/useTables';
import { canCompose } from './canCompose';

const [SAND, STONE, CORE] = [1, 2, 3];

test.each([
  ['everything is held', [[STONE, 2]], { [STONE]: 2 }, true],
  ['two missing stones are six sand', [[STONE, 2]], { [SAND]: 6 }, true],
  ['five sand are too few', [[STONE, 2]], { [SAND]: 5 }, false],
  ['materials of two depths add up', [[CORE, 1]], { [STONE]: 1, [SAND]: 3 }, true],
  [
    'what the star needs itself is not spare',
    [
      [CORE, 1],
      [STONE, 1],
    ],
    { [STONE]: 2 },
    false,
  ],
])('%s', (_, cost, bag: Record<number, number>, expected) => {
  // A stone takes three sand and a core two stones, so a core is worth six sand.
  useTables({
    c_compound: { [STONE]: { reqItems1: SAND, reqCount1: 3 }, [CORE]: { reqItems1: STONE, reqCount1: 2 } },
  });
  // Items that are not in the bag count as 0.
  expect(canCompose(cost, (item) => bag[item] ?? 0)).toBe(expected);
});

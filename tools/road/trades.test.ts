/*
 * Runs the search for price circles over the real trades, then over the same trades with one bad
 * sale added, to show that it would notice.
 */
import { expect, test } from 'vitest';
import { goods } from '../../content/activities/goods';
import { allTrades, madeFromNothing } from './trades';

test('no circle of trades makes something from nothing', () => {
  expect(madeFromNothing(allTrades())).toEqual([]);
});

test.each([
  ['a stone that sells for more than the grocer asks', goods.intensify, goods.gold, 500],
  ['a bait that sells for more than the weekly shop asks', goods.normalFishBait, goods.gold, 5000],
  ['a shard that brings back more summons than it has cost', goods.artifactShard, goods.summons, 4],
])('%s would be found', (_, sold, paid, count) => {
  // With a cheaper way to get what is sold, this closes a circle, and the price of what it pays
  // keeps falling.
  const sale = { takes: [[sold, 1]], gives: [[paid, count]] };
  expect(madeFromNothing([...allTrades(), sale])).toContain(paid);
});

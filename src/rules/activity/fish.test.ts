/*
 * Checks zones of the timing bar and weight texts at their edges.
 */
import { expect, test } from 'vitest';
import { FishKind, getColorType, rankWeightText } from './fish';

test('a zone of the timing bar holds its left edge, but not its right one', () => {
  // 329 is still in zone 1, but 330 already belongs to zone 2.
  const places = [134, 135, 170, 205, 260, 329, 330, 365, 410, 455];
  expect(places.map(getColorType)).toEqual([undefined, 4, 3, 2, 1, 1, 2, 3, 4, undefined]);
});

test('rankings cut tonnes and never round them up', () => {
  expect([rankWeightText(FishKind.big, 2999), rankWeightText(FishKind.small, 19)]).toEqual([
    '2.99T',
    '1.9KG',
  ]);
});

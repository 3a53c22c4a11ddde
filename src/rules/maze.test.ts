/*
 * Checks the reward row that a score and a rank earn together.
 */
import { expect, test } from 'vitest';
import { mazeRewardId } from './maze';

// Score 500 at rank 1 starts at place 0 but first reaches a least score, 400, at place 3, hence
// 14.
test.each([
  ['the tier of the rank', 700, 5, 14],
  ['a lower tier for too few points', 500, 1, 14],
  ['the best tier', 1000, 1, 11],
  ['nothing below all scores', 100, 20, undefined],
  ['nothing without a rank', 5000, undefined, undefined],
])('the maze gives %s', (_what, score, rank, reward) => {
  expect(mazeRewardId(['11,12,13,14,15', '1,2,3,4,11', '1000,800,600,400,200'], score, rank)).toBe(reward);
});

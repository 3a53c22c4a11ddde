import { type ListText, readNumbers } from './text/parameters';

/** The row of the reward for a place in the maze. With too few points it falls to a lower tier, or to none. */
export function mazeRewardId(settings: readonly ListText[], score = 0, rank = 0): number | undefined {
  const [rewards, ranks, scores] = [0, 1, 2].map((place) => readNumbers(settings[place]));
  const tier = ranks.findLastIndex((least) => rank >= least);
  return tier < 0 ? undefined : rewards.find((_id, place) => place >= tier && score >= scores[place]);
}

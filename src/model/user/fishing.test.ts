/*
 * Checks how a fish ranking is cut to length and which window of the contest it reports. Each case
 * pushes a server reply into a fresh game and reads the stored ranking, so the whole path from
 * answer to value is covered.
 */
import { beforeEach, expect, test } from 'vitest';
import { Game } from '../../core/app/Game';
import { setStandard } from '../../core/base/serverClock';
import { cmdID, prop_UserEntity as key } from '../../defs/models/userEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { useTables } from '../../rules/testing/useTables';
import { DAY, HOUR, setServerDate } from '../../rules/time/serverDays';
import { useGame } from '../testing/useGame';
import { type FishRanking, FishWindow } from './fishing';

const { fishId, weight } = dsConsts.Rank;
const [BIG, SMALL] = [1, 2];
const SUNDAY = 0;
/**
 * This day is a Sunday in the +08:00 zone, which matches the contest day in the table below.
 */
const MIDNIGHT = Date.parse('2027-01-10T00:00+08:00');

function rankingOf(fish: number, weights: readonly number[]): FishRanking {
  useGame().push(cmdID.getFishRankData, {
    [dsConsts.FishRankData.rankList]: weights.map((one) => ({ [fishId]: fish, [weight]: one })),
  });
  return Game.getEntity('userEntity').get<FishRanking>(key.cp_fishRank)!;
}

beforeEach(() => {
  setServerDate(MIDNIGHT, MIDNIGHT, MIDNIGHT - 6 * DAY);
  // The first two columns hold the reward ids, three for big fish and two for small ones, followed
  // by the figures for the least weights and the opening hours.
  useTables({
    c_game: { 161: ['1,2,3', '1,2', 1000, 5, '19:00', '20:00', 0, 0, SUNDAY] },
    c_fish: { [BIG]: { fishType: 1, itemId: 1 }, [SMALL]: { fishType: 2, itemId: 1 } },
    c_reward: { 1: {}, 2: {}, 3: {} },
    t_item: { 1: {} },
  });
});

test.each([
  ['no more than there are rewards', BIG, [5000, 4000, 3000, 2000, 1000], 3],
  ['no big fish below the least weight', BIG, [1000, 999], 1],
  ['no small one either, weighed in tenths', SMALL, [50, 49], 1],
  ['by the rewards of its own kind', SMALL, [70, 60, 50], 2],
])('a ranking lists %s', (_what, fish, weights, places) => {
  expect(rankingOf(fish, weights).ranklist).toHaveLength(places);
});

// The opening minute itself counts as open with the full hour left. In the last case the hour is
// right but the day is Monday, so the window is still before.
test.each([
  [19 * HOUR - 1, FishWindow.before, undefined],
  [19 * HOUR, FishWindow.open, HOUR],
  [20 * HOUR + 1, FishWindow.after, undefined],
  [DAY + 19 * HOUR, FishWindow.before, undefined],
])('%i ms into the day', (time, window, left) => {
  // The clock must be set before the reply is pushed, since the window is worked out when the
  // reply arrives.
  setStandard(MIDNIGHT + time);
  const { type, leftsecond } = rankingOf(BIG, []);
  expect([type, leftsecond]).toEqual([window, left]);
});

/*
 * Checks how arena challenges come back over time, how new opponents are asked for, and which
 * reward belongs to a rank. Each test starts from a new game with small tables, puts values into
 * the entity or plays the server with push, and then looks at the entity or at the frames sent.
 * Tests that need their own table rows set them after useGame.
 */
import { beforeEach, expect, test } from 'vitest';
import { Game } from '../../core/app/Game';
import { newDate } from '../../core/base/serverClock';
import { doCmd } from '../../core/model/commands';
import { spItemIdKey as item } from '../../defs/enums/items';
import { cmdID, prop_ArenaEntity } from '../../defs/models/arenaEntity';
import { prop_UserEntity } from '../../defs/models/userEntity';
import { useTables } from '../../rules/testing/useTables';
import { getSecondsBetween } from '../../rules/time/dates';
import { addSeconds } from '../../rules/time/serverDays';
import { player } from '../player';
import { useGame } from '../testing/useGame';
import type { ArenaRanking } from './ranking';

beforeEach(() => {
  useGame();
  useTables({ c_game: { 33: [0, 10, 0, 0, 0, 0, 0, 0, 0, 600] } });
});

// The columns are the challenges left, the intervals and extra seconds passed, the challenges
// expected, and the part of an interval expected to remain. In the third row 2.5 intervals turn 3
// into 5 and half an interval is kept. In the fourth 9 + 2 would be 11, so it stops at 10 and no
// time is kept.
test.each([
  ['nothing after exactly one interval', 3, 1, 0, 3, 1],
  ['one a second later', 3, 1, 1, 4, 0],
  ['two, and keeps the rest of the time', 3, 2.5, 0, 5, 0.5],
  ['no more than there can be', 9, 2.5, 0, 10, 0],
  ['less when there were too many', 12, 0.5, 0, 10, 0],
])('challenges come back: %s', (_what, left, intervals, seconds, expected, rest) => {
  const arena = Game.getEntity('arenaEntity');
  const { interval } = arena.settings;
  // The stored time is placed in the past by the whole span, measured in the interval the entity
  // itself uses.
  arena.merge({ [prop_ArenaEntity.reNumData]: [left, addSeconds(null, -intervals * interval - seconds)] });
  const [count, since] = arena.getReNumData();
  expect(count).toBe(expected);
  // Compared only closely, since the clock runs on between the setup and this line.
  expect(getSecondsBetween(newDate(since), newDate()) / interval).toBeCloseTo(rest);
});

test('a double tap for new opponents does not pay without asking', () => {
  const game = useGame();
  useTables({ c_game: { 33: [0, 10, 0, 0, 0, 0, 600, 20] } });
  game.answer = 'no';
  // No answer from the server comes between the taps, so the second one meets the same state as
  // the first. It must send nothing, and the player has already refused any question.
  for (let tap = 0; tap < 2; tap++) doCmd(cmdID.resetFightRanks);
  expect([game.sent.length, game.said]).toEqual([1, []]);
});

test('only a paid reset sends an empty record', () => {
  const game = useGame();
  useTables({ c_game: { 33: [0, 10, 0, 0, 0, 0, 600, 20] } });
  player().set({ [prop_UserEntity.diamond]: 20 });
  doCmd(cmdID.resetFightRanks);
  // The answer carries the present time in its last place, which turns the next reset into a paid
  // one. The first frame then holds null and the second an empty record.
  game.push(cmdID.resetFightRanks, { [prop_ArenaEntity.reNumData]: [9, null, 0, newDate()] });
  doCmd(cmdID.resetFightRanks);
  // Other commands may send frames too, so only those of the reset are compared.
  expect(game.sent.filter((frame) => (frame as unknown[])[0] === cmdID.resetFightRanks)).toEqual([
    [cmdID.resetFightRanks, null],
    [cmdID.resetFightRanks, {}],
  ]);
});

test('places without a lower border are the best ones, and are paid', () => {
  const game = useGame();
  // The first row has no rangeStart, yet rank 1 must find it and get 50 gold, not the 20 of the
  // second row.
  useTables({
    c_arenaRankReward: { 1: { rangeEnd: 1, rewardId: 1 }, 2: { rangeStart: 2, rangeEnd: 9, rewardId: 2 } },
    c_reward: { 1: { gold: 50 }, 2: { gold: 20 } },
    t_item: { [item.gold]: {} },
  });
  const arena = Game.getEntity('arenaEntity');
  arena.merge({ [prop_ArenaEntity.rank]: 1 });
  // An empty list is enough, because the player's own reward comes from the rank set before and
  // not from an entry in the list.
  game.push(cmdID.getRankList, []);
  const { myReward } = arena.get<ArenaRanking>(prop_ArenaEntity.cp_rankList)!;
  expect(myReward.map(({ num }) => num)).toEqual([50]);
});

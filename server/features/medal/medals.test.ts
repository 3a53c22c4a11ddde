/*
 * Plays title requests against an in-memory world whose clock the tests move by hand. The second
 * test follows one title through activation, raising, wearing, ending and activation again, so its
 * steps depend on their order.
 */
import { expect, test } from 'vitest';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { LEVEL_ROWS } from '../../../src/rules/medals';
import { NOVICE } from '../../players/guests';
import { Playground } from '../../testing/Playground';
import { takeEarned } from './earning';

const { lvl, combat, medalTitle, medalData } = dsConsts.UserEntity;
const [FIRST, CHAMPION, FEATHER] = [11_516, 11_410, 52];

test('a title is earned once', () => {
  const { player } = new Playground(Date.UTC(2027, 0, 4)).join(NOVICE);
  expect(takeEarned(player)).toEqual([]);
  player.user[lvl] = 10;
  expect([takeEarned(player), takeEarned(player)]).toEqual([[FIRST], []]);
});

test("the champion's title strengthens the heroes for a week, and keeps its level for the next time", () => {
  const world = new Playground(Date.UTC(2027, 0, 4));
  const guest = world.join(NOVICE);
  const { player } = guest;
  const before = player.user[combat];
  // Two titles, because an activation uses one up and the test activates twice.
  player.give([
    [CHAMPION, 2],
    [FEATHER, 15],
  ]);
  guest.ask('a_user_activeMedal', { warPrintedId: CHAMPION });
  guest.ask('a_user_warPrintedStrength', { warPrintedId: CHAMPION });
  guest.ask('a_user_setMedalTitle', { warPrintedId: CHAMPION });
  expect(player.user[combat]).toBeGreaterThan(before);
  world.now += 7 * 24 * 3_600_000;
  // A request of another feature is enough to drop the ended title.
  guest.ask('a_heartStunt_getInfo');
  expect([player.user[medalTitle], player.user[medalData], player.user[combat]]).toEqual([0, {}, before]);
  guest.ask('a_user_activeMedal', { warPrintedId: CHAMPION });
  // The 1 is the level from the strengthening before the title ended.
  expect(player.user[medalData][CHAMPION][0]).toBe(CHAMPION * LEVEL_ROWS + 1);
});

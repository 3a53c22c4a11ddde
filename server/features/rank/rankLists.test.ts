/*
 * Plays four guests with set achievement levels, points and strength through the rank route, and
 * checks that the rows come back in the order of the table below.
 */
import { expect, test } from 'vitest';
import { rankTypeKey } from '../../../src/defs/enums/ranks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { ById } from '../../players/records';
import { serverTime } from '../../services/serverDay';
import { Playground } from '../../testing/Playground';

const { UserEntity: user, ExUserRankData: field, UserRankEntity: row } = dsConsts;

test('players are ranked by their stars, then by the points towards the next one, then by strength', () => {
  const ground = new Playground(serverTime('2027-01-05T10:00'));
  const standings = [
    [1002, 0, 10],
    [1001, 5, 10],
    [1001, 3, 30],
    [1001, 3, 20],
  ];
  // They join as the last, first, third and second of the table, so joining order cannot produce
  // the right answer by chance.
  const [guest] = [3, 0, 2, 1].map((place) => {
    const joined = ground.join();
    const { user: record } = joined.player;
    [record[user.achieveLvl], record[user.achieveExp], record[user.combat]] = standings[place];
    return joined;
  });
  const list = guest.ask('a_rank_allRankArr', { rankType: rankTypeKey.achieveRank }) as ById<ById<number>[]>;
  // The list may hold other players of the server below them, so it is cut to the four places
  // under test.
  const best = list[field.userRankList].slice(0, standings.length);
  expect(best.map((one) => [one[row.rankValue], one[row.pkWinCount], one[row.combat]])).toEqual(standings);
});

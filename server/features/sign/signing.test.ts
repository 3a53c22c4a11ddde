/*
 * Follows one guest through signing, buying a missed day and the start of another month. Days are
 * signed in order, so on the 2nd the free signature is for day 1 and the bought one for day 2.
 */
import { expect, test } from 'vitest';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { MASTER } from '../../players/guests';
import { serverTime } from '../../services/serverDay';
import { Playground } from '../../testing/Playground';
import { refusalOf } from '../../testing/refusalOf';

const { sign } = dsConsts.UserEntity;

test('one day is free, missed ones are sold up to today, and each month begins anew', () => {
  const ground = new Playground(serverTime('2027-03-02T23:59'));
  const anna = ground.join(MASTER);
  const free = () => refusalOf(() => anna.ask('a_user_signReward'));
  const patch = () => refusalOf(() => anna.ask('a_user_patchSign'));
  expect(refusalOf(() => ground.join().ask('a_user_signReward'))).toBe('formulaNoOpen');
  expect([patch(), free(), free()]).toEqual(['cannotSign', undefined, 'todayHasSigned']);
  expect([patch(), patch(), anna.player.user[sign][0]]).toEqual([undefined, 'todayHasSigned', 2]);
  // The same month a year later: comparing the month alone would carry on with day 3.
  ground.now = serverTime('2028-03-05T10:00');
  expect([free(), anna.player.user[sign][0]]).toEqual([undefined, 1]);
});

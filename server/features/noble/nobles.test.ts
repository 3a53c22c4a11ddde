/*
 * Follows one player from joining to the second rank and over a change of day, with each gift
 * asked for at the wrong and at the right moment.
 */
import { expect, test } from 'vitest';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { GiftKind } from '../../../src/rules/nobles';
import { NOVICE } from '../../players/guests';
import { daysLater, serverTime } from '../../services/serverDay';
import { Playground } from '../../testing/Playground';
import { refusalOf } from '../../testing/refusalOf';
import { nobleLevel, nobles } from './nobles';

test('spent score raises the rank, whose gifts are given once and for the levels reached', () => {
  const ground = new Playground(serverTime('2027-01-04T10:00'));
  const anna = ground.join({ ...NOVICE, level: 45 });
  const { player } = anna;
  const take = (type: number, level: number) =>
    refusalOf(() => anna.ask('a_user_nobleReceive', { type, nobleLevel: level }));
  player.give([
    [item.dScore, 1300],
    [item.diamond, 1000],
  ]);
  player.settle();
  expect(take(GiftKind.daily, 1)).toBe('needNoble');

  anna.ask('a_user_activeNoble');
  expect(refusalOf(() => anna.ask('a_user_activeNoble'))).toBe('hasReceivedReward');
  expect([nobleLevel(player), take(GiftKind.daily, 2)]).toEqual([1, 'nobleLvlUnenough']);
  expect([take(GiftKind.daily, 1), take(GiftKind.daily, 1)]).toEqual([undefined, 'hasReceivedReward']);

  // Pays outside a request, but within actFor, so that the spending is still counted towards the
  // rank.
  ground.game.actFor(player, () => player.pay([[item.dScore, 700]]));
  expect(nobleLevel(player)).toBe(2);
  ground.now = daysLater(ground.now, 1);
  // The new day is started by hand. It notes level 2, and with that the daily gift of level 1 is
  // gone.
  ground.game.actFor(player, (call) => nobles.newDay?.(call));
  expect([take(GiftKind.daily, 1), take(GiftKind.daily, 2)]).toEqual(['noRewardGift', undefined]);
  // The discount of a level left behind can still be bought, but once.
  expect([take(GiftKind.discount, 1), take(GiftKind.discount, 1)]).toEqual([undefined, 'buyLimitNow']);
});

/*
 * Checks what a running month card changes for a guest: which requests he may make, and how much
 * he gains. `begin` builds a playground at a fixed time and joins one guest, with or without the
 * card. `gainOf` then adds up what a deed gives him, and the last test divides the gain with the
 * card by the gain without it. The playground is shared by the whole module, so deeds can read its
 * clock and `afterEach` can close it.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { otherBuffIdKey as buff } from '../../src/defs/enums/player';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { DAY, HOUR } from '../../src/rules/time/serverDays';
import { offline, seenOf } from '../features/user/offline';
import type { ById } from './records';
import { serverTime } from '../services/serverDay';
import { type Guest, Playground } from '../testing/Playground';
import { refusalOf } from '../testing/refusalOf';
import { MASTER, NOVICE } from './guests';

const CARD_COPY = 6601;

let ground: Playground;
afterEach(() => ground.close());

/** Both kinds of player meet the same chances. */
function begin(hasCard: boolean, career = MASTER): Guest {
  ground = new Playground(serverTime('2027-01-04T10:00'));
  const guest = ground.join(career);
  // The second number is the moment when the card ends, and `hasMonthCard` wants it later than
  // now.
  if (hasCard) guest.player.user[dsConsts.UserEntity.buff][buff.month] = [0, ground.now + DAY];
  guest.player.settle();
  return guest;
}

test("the month card's copy is entered and bought only while the card runs", () => {
  const guest = begin(true);
  const tries = () =>
    (['a_copy_start', 'a_copy_buyCopyCount'] as const).map((route) =>
      refusalOf(() => guest.ask(route, { copyId: CARD_COPY })),
    );
  expect(tries()).toEqual([undefined, undefined]);
  // Moves the clock exactly onto the card's end, where it no longer counts.
  ground.now += DAY;
  expect(tries()).toEqual(['copyOnlyMonthlyVip', 'copyOnlyMonthlyVip']);
});

const FIGHTER = { ...NOVICE, level: 30, stage: 20 };

/** Counts what is given, because experience is used up by new levels. */
function gainOf(guest: Guest, id: number, deed: (guest: Guest) => void): number {
  const give = vi.spyOn(guest.player, 'give');
  deed(guest);
  // Adds over all calls: [[id, 5], [other, 3]] and then [[id, 2]] make 7.
  return give.mock.calls
    .flatMap(([goods]) => goods)
    .reduce((sum, [one, count]) => sum + (one === id ? count : 0), 0);
}

function winWave(guest: Guest): void {
  const [loots] = guest.ask('a_fight_getAndInitNextLoot') as [ById<unknown>];
  guest.ask('a_fight_pickLoot', { uidArr: Object.keys(loots) });
}

function stayAway({ player }: Guest): void {
  // Puts the last sign of him a quarter of an hour back, so that there is an absence to reward.
  seenOf(player).at = ground.now - HOUR / 4;
  ground.game.actFor(player, offline.entered!);
}

function winInArena(guest: Guest): void {
  const [rank] = (guest.ask('a_arena_getInfo') as ById<number[]>)[dsConsts.ArenaEntity.fightRanks];
  guest.ask('a_arena_fightStart', { rank });
  guest.ask('a_arena_fightEnd', { rank, isWin: true });
}

test.each([
  ['experience in the field', item.exp, winWave, 1.1],
  ['gold in the field', item.gold, winWave, 1.3],
  ['experience while away', item.exp, stayAway, 1.1],
  ['gold while away', item.gold, stayAway, 1.3],
  ["the arena's horns", item.prestige, winInArena, 1.3],
])('the month card raises %s as its page says', (_what, id, deed, rate) => {
  const [without, withCard] = [false, true].map((hasCard) => gainOf(begin(hasCard, FIGHTER), id, deed));
  // One digit allows a difference below 0.05, so 1.3 accepts about 1.25 to 1.35 and leaves room
  // for rounded amounts.
  expect(withCard / without).toBeCloseTo(rate, 1);
});

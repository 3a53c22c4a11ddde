/*
 * Checks the table that ties routes to openings. For each route it looks for arguments that lead
 * to an opening, brings a player just short of the conditions and expects a refusal that leaves
 * the state untouched, then fulfils them and expects that refusal to be gone. Routes marked as
 * only reading are asked without such conditions and must leave the player's numbers and bag as
 * they were.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { rowOf, rowsOf } from '../../content/data';
import { copyTypeKey } from '../../src/defs/enums/fights';
import { openRequireTypeKey as need, otherBuffIdKey as buff } from '../../src/defs/enums/player';
import { taskTypeKey } from '../../src/defs/enums/tasks';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { iface } from '../../src/defs/protocol/iface';
import type { Route } from '../../src/defs/protocol/routeArgs';
import { id_c_open } from '../../src/defs/tables/rowIds';
import { DAY } from '../../src/rules/time/serverDays';
import { isOpen, type Opening } from '../players/openings';
import type { Player } from '../players/Player';
import { copiesOf } from '../players/story';
import { serverTime } from '../services/serverDay';
import { type Guest, Playground } from '../testing/Playground';
import { refusalOf } from '../testing/refusalOf';
import { openingOf, READS, ROUTE_OPENINGS } from './routeOpenings';

const user = dsConsts.UserEntity;
const { copyObj } = dsConsts.CopyProgressEntity;

const COPIES = new Set(rowsOf('t_copy').map(({ type }) => type));

/** What arguments can name: small numbers, a copy of each kind, and an achievement. */
const VALUES = [
  ...Array(20).keys(),
  ...[...COPIES].map((kind) => rowsOf('t_copy').find(({ type }) => type === kind)!.id),
  rowsOf('c_task').find(({ taskType }) => taskType === taskTypeKey.honor)!.id,
];

/**
 * Each argument of the route gets the same value, whatever its name. A route without listed
 * arguments gets an empty object.
 */
const argumentsOf = (route: Route, value: number): object => {
  const names = Object.keys(((iface as Record<string, unknown>)[`${route}_args`] ?? {}) as object);
  return Object.fromEntries(names.map((name) => [name, value]));
};

let ground: Playground;
let guest: Guest;

beforeEach(() => {
  ground = new Playground(serverTime('2027-01-06T12:30'));
  guest = ground.join();
});
afterEach(() => ground.close());

/** Brings a player as far as a condition asks, or falls short of it by one. */
const REACH: Readonly<Record<number, (player: Player, value: number) => void>> = {
  [need.lvl]: (player, value) => void (player.user[user.lvl] = value),
  // For a required copy 105, falling short by one gives 104 passed and 105 not; in full it is 105
  // passed and 106 not.
  [need.passCopy]: (player, value) =>
    void (copiesOf(player, copyTypeKey.normal)[copyObj] = { [value]: 1, [value + 1]: 0 }),
  // A condition of 1 that is missed by one ends at this very moment; fulfilled, it ends a day from
  // now.
  [need.isMonthUser]: (player, value) =>
    void (player.user[user.buff][buff.month] = [0, ground.now + value * DAY]),
};

/**
 * Only the first condition is missed and the others are met in full, so that one alone has to
 * cause the refusal. A kind of condition without an entry above makes the test fail.
 */
function come(player: Player, opening: Opening, missing: number): void {
  for (const [place, [kind, value]] of rowOf('c_open', id_c_open[opening])!.openRequired!.entries())
    REACH[kind](player, place === 0 ? value - missing : value);
}

/** Every route with each opening that its arguments can lead to. */
const gated = (Object.keys(ROUTE_OPENINGS) as Route[]).flatMap((route) => {
  // Many values can lead to the same opening; the first one found stands for them all, which gives
  // one test for each pair of route and opening.
  const found = new Map<Opening, number>();
  for (const value of VALUES) {
    const opening = openingOf(route, argumentsOf(route, value));
    if (opening && opening !== 'guildTreasure') found.set(opening, found.get(opening) ?? value);
  }
  return [...found].map(([opening, value]) => [route, opening, value] as const);
});

test.each(gated)('%s is refused until %s is open', (route, opening, value) => {
  const { player } = guest;
  const ask = () => refusalOf(() => guest.ask(route, argumentsOf(route, value)));
  come(player, opening, 1);
  // Settling comes before the snapshot, so that what it changes is not blamed on the refused
  // request.
  player.settle();
  const before = JSON.stringify(player.state);
  const refusal = ask();
  expect([isOpen(player, opening, ground), refusal]).toEqual([false, expect.any(String)]);
  expect(JSON.stringify(player.state)).toBe(before);
  come(player, opening, 0);
  expect(isOpen(player, opening, ground)).toBe(true);
  // The arguments are only guesses, so the route may well refuse them for another reason. Just the
  // refusal of the closed opening must not come again.
  expect(ask()).not.toBe(refusal);
});

test('routes that are answered at any level because they only read give and take nothing', () => {
  // The bag is copied, because a reference to the live one would change along with it and the
  // comparison could not fail.
  const owned = () => ({
    numbers: Object.values(guest.player.user).filter((value) => typeof value === 'number'),
    bag: { ...guest.player.user[user.bag] },
  });
  const before = owned();
  for (const [route, opening] of Object.entries(ROUTE_OPENINGS) as [Route, unknown][]) {
    if (opening !== READS) continue;
    // A refusal is fine here and is ignored; only a change in what the player owns counts.
    for (const value of [0, 1, 2]) refusalOf(() => guest.ask(route, argumentsOf(route, value)));
    // The route is passed as the message, so a failure inside the loop tells which one caused it.
    expect(owned(), route).toEqual(before);
  }
});

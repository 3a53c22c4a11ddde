/*
 * Plays copies through a running game over a real connection and compares answers, bag and
 * counters. Each test gets a fresh game and a new player, whose level and goods are set directly
 * on the server. The clock is a variable that the game reads through a function, so a test lets
 * hours pass by adding to it. The helpers give the code of a refusal, and undefined stands for
 * success. The last two tests need no client and check the content tables alone.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { rowOf, rowsOf } from '../../../content/data';
import { SOUL_DUST } from '../../../content/tables/starSoul';
import { range } from '../../../content/tables/table';
import { copyTypeKey as kind } from '../../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_msgCode as code } from '../../../src/defs/tables/rowIds';
import { getInitCopyId } from '../../../src/rules/copies';
import { timesDone } from '../../players/countDeeds';
import { asGoods } from '../../players/goods';
import type { Player } from '../../players/Player';
import { copiesOf } from '../../players/story';
import type { Keys } from '../../services/Accounts';
import type { Services } from '../../services/startServices';
import { HeadlessClient } from '../../testing/HeadlessClient';
import { MORNING } from '../../testing/morning';
import { PlainLink } from '../../testing/PlainLink';
import { type RunningGame, startGame } from '../../testing/startGame';
import { abysses } from './abyss';

const user = dsConsts.UserEntity;
const copy = dsConsts.CopyProgressEntity;
const result = dsConsts.ExCopyProgress;
const WEEK_CARD = 3;
const HOUR = 3_600_000;
/** A point of strength comes back. */
const POINT = HOUR / 10;
const GARDEN = 6501;
const EXP = 3001;
const FLOOR = 8001;
const ABYSS = getInitCopyId(kind.abyss);

let game: RunningGame;
let services: Services;
let client: HeadlessClient;
let player: Player;
let now: number;

beforeEach(async () => {
  now = MORNING;
  game = await startGame({ now: () => now });
  ({ services } = game);
  client = new HeadlessClient(game.port);
  await client.enter('Register', 'mo');
  player = services.players.find(1001, 26)!;
  player.user[user.lvl] = 60;
  // Later sums start from these amounts, such as the 4980 diamonds after two purchases and the one
  // ticket left after a fight and a sweep.
  player.give([
    [item.diamond, 5000],
    [item.realmTessera, 3],
  ]);
  player.settle();
});

afterEach(async () => {
  client.close();
  await game.stop();
});

/** Fights a copy; gives the code of a refusal. */
async function win(copyId: number, isWin = true): Promise<number | undefined> {
  // A refused start has no fight to end, so its code is returned at once. A lost fight gives
  // undefined too, since it was allowed to begin.
  const { m } = await client.ask('a_copy_start', { copyId, manyNum: 1 });
  if (m === undefined) await client.ask('a_copy_end', { copyId, isWin, fightData: { 2: isWin ? 3 : 0 } });
  return m;
}
const sweep = async (copyId: number, num: number) =>
  (await client.ask('a_copy_copyWipe', { copyId, num })) as {
    m?: number;
    v: Record<number, Record<number, number>>;
  };
const buy = async (copyId: number) => (await client.ask('a_copy_buyCopyCount', { copyId })).m;

test('a dungeon opens some times a day, more often for money or with a card', async () => {
  expect(await win(GARDEN + 3)).toBe(code.formulaNoOpen);
  // Both gardens draw on the same entry of the day, so the second is refused although it was never
  // fought.
  expect([await win(GARDEN), await win(GARDEN + 1)]).toEqual([undefined, code.noCopyTimes1]);
  expect([await buy(GARDEN), await win(GARDEN), await win(GARDEN)]).toEqual([
    undefined,
    undefined,
    code.noCopyTimes1,
  ]);
  // The two purchases so far cost 20 diamonds together, and a third is refused without payment.
  // The entry just bought is still unused.
  expect([await buy(GARDEN), await buy(GARDEN), player.count(item.diamond)]).toEqual([
    undefined,
    code.noCopyTimes1,
    4980,
  ]);
  player.user[user.buff][WEEK_CARD] = [0, now + 48 * HOUR];
  player.settle();
  // One of these fights uses the bought entry, the other that of the card.
  expect([await win(GARDEN), await win(GARDEN), await win(GARDEN)]).toEqual([
    undefined,
    undefined,
    code.noCopyTimes1,
  ]);
  // The entry of the card is not written into the count but comes on top of it: 1 of the day plus
  // 2 bought less 4 fights is -1.
  expect(copiesOf(player, kind.vip7)[copy.timesPerDay]).toEqual({ [kind.vip7]: -1 });
  now += 24 * HOUR;
  expect(await win(GARDEN)).toBe(undefined);
});

test.each([GARDEN, EXP])(
  'a purchase opens copy %i once more after a card has ended whose entries are used',
  async (copyId) => {
    // One of the two copies costs a ticket for each fight. With too few of them the loop below
    // would stop for want of tickets while entries were left.
    player.give([[item.realmTessera, 9]]);
    player.user[user.buff][WEEK_CARD] = [0, now + HOUR];
    player.settle();
    while ((await win(copyId)) === undefined);
    // The card is over now, but the fight it allowed has left the garden's count at -1. Merely
    // adding one would give 0 and open nothing, so a purchase has to make up for that too.
    now += 2 * HOUR;
    expect([await win(copyId), await buy(copyId), await win(copyId), await win(copyId)]).toEqual([
      code.noCopyTimes1,
      undefined,
      undefined,
      code.noCopyTimes1,
    ]);
  },
);

test.each([
  ['start, open anew', 0, 0],
  ['start, open anew, open anew', 0, 0],
  ['start, open anew, lose', 0, 0],
  ['start, open anew, win', 0, 0],
  ['start, open anew, start, win', 1, 1],
  ['start, lose the link, open anew', 0, 0],
  ['start, lose the link, lose, open anew', 0, 0],
  ['start, lose the link, win, open anew', 1, 1],
  ['start, win, open anew', 1, 1],
])('an abyss keeps only the tickets of a win, whatever became of the page: %s', async (deeds, paid, won) => {
  const account = services.accounts.get(1001)!;
  let link: PlainLink;
  let keys: Keys;
  const enter = async (): Promise<void> => {
    link = await PlainLink.connect(game.port, account.id, keys);
    await link.enter();
    await link.beat();
  };
  const end = (isWin: boolean) => link.ask('a_copy_end', { copyId: ABYSS, isWin, fightData: {} });
  const does: Record<string, () => Promise<unknown>> = {
    async 'open anew'() {
      // New keys make the game see a client that was started anew, while a lost link comes back
      // with the old ones. That difference decides whether a running fight is lost at once or may
      // still be reported.
      keys = await services.accounts.giveKeys(account);
      await enter();
    },
    'lose the link': enter,
    start: () => link.ask('a_copy_start', { copyId: ABYSS }),
    win: () => end(true),
    lose: () => end(false),
  };
  player.give([[item.shenyuanTessera, 9]]);
  player.settle();
  // The first opening supplies the keys and the link that the other deeds need. A fight that has
  // ended must not be settled again by a later opening, neither refunded twice nor refunded after
  // a win.
  for (const deed of ['open anew', ...deeds.split(', ')]) await does[deed]();
  expect([9 - player.count(item.shenyuanTessera), timesDone(player, abysses.deeds!.abyssWins)]).toEqual([
    paid,
    won,
  ]);
});

test('a sweep brings as often as entries and tickets allow what a fight brings', async () => {
  expect((await sweep(EXP, 1)).m).toBe(code.notPerfect);
  await win(EXP);
  const before = player.count(610);
  // Nine are asked for and one is done. Of 3 tickets the fight took one and the sweep one, so the
  // ticket left over shows that the entries set the limit.
  const { v } = await sweep(EXP, 9);
  expect([v[result.wipeCount], player.count(item.realmTessera), player.count(610)]).toEqual([
    1,
    1,
    before + v[result.items][610],
  ]);
  expect((await sweep(EXP, 1)).m).toBe(code.noCopyTimes1);
  // No entry is left here, so this code also shows that the number is checked before the entries.
  for (const num of [0, -1, 1.5, '1']) expect((await sweep(EXP, num as number)).m).toBe(code.paramsError);
});

test('a sweep needs the level that the fight needs', async () => {
  await win(GARDEN);
  // The bought entry leaves the level as the reason for the first refusal, and the second sweep
  // shows that this refusal did not use it up.
  await buy(GARDEN);
  expect([(await sweep(GARDEN + 3, 1)).m, (await sweep(GARDEN, 1)).m]).toEqual([
    code.formulaNoOpen,
    undefined,
  ]);
});

test('the tower is climbed floor by floor with strength that comes back', async () => {
  const strength = (): number => player.user[user.strength];
  const full = strength();
  expect([await win(FLOOR + 1), (await client.ask('a_copy_paTaTreasury', { free: 1 })).m]).toEqual([
    code.copyNotPass,
    code.noLevelDown,
  ]);
  expect([await win(FLOOR, false), await win(FLOOR), await win(FLOOR)]).toEqual([
    undefined,
    undefined,
    code.copyNotPass,
  ]);
  // The defeat and the win cost 6 each, and the refused attempts cost nothing. An hour brings ten
  // points, so 12 missing become 2, and the next hour stops at the full store.
  expect([strength(), player.user[user.highPaTa]]).toEqual([full - 12, 1]);
  now += HOUR;
  await client.ask('a_user_heartbeat');
  expect(strength()).toBe(full - 2);
  now += HOUR;
  await client.ask('a_user_heartbeat');
  expect(strength()).toBe(full);

  const poor = player.count(item.diamond);
  const { v } = await client.ask('a_copy_paTaTreasury', { free: 0 });
  expect([
    Object.keys((v as Record<number, object>)[result.items]),
    poor - player.count(item.diamond),
  ]).toEqual([[expect.any(String)], 1000]);
});

test('strength that is given comes on top of what has come back, also beyond a full store', async () => {
  const strength = (): number => player.user[user.strength];
  const full = strength();
  await win(FLOOR);
  now += POINT;
  player.give([[item.strength, 10]]);
  await client.ask('a_copy_initData', { types: [] });
  // The fight took 6, one point came back and 10 were given: -6 + 1 + 10 = 5 above full. None of
  // it lands in the bag as an item.
  expect([strength(), player.count(item.strength)]).toEqual([full + 5, 0]);
  await win(FLOOR + 1);
  // From 5 above full the second fight leads to 1 below. The wait for that point starts with this
  // fight, so it returns after exactly one whole interval and not a millisecond sooner.
  for (const [wait, left] of [
    [POINT - 1, full - 1],
    [1, full],
  ]) {
    now += wait;
    await client.ask('a_user_heartbeat');
    expect(strength()).toBe(left);
  }
});

test('each treasury that is announced is better, and stays open on the floors above', () => {
  const floors = rowsOf('t_paTaTreasury').map(({ preview, treasury = [] }) => ({
    isNew: preview === 1,
    counts: new Map(asGoods(treasury)),
  }));
  // Floors before the first announced treasury are left out, since there is nothing yet to compare
  // with.
  const opened = floors.slice(floors.findIndex(({ isNew }) => isNew));
  for (const [i, { isNew, counts }] of opened.slice(1).entries()) {
    // The loop skips the first floor but counts from 0, so the same index in the full list is the
    // floor below. An item that is missing there fails the comparison as well.
    const below = opened[i].counts;
    for (const [id, count] of counts) expect(count).toBeGreaterThanOrEqual(below.get(id)!);
    if (isNew) expect(counts.get(SOUL_DUST)).toBeGreaterThan(below.get(SOUL_DUST)!);
  }
});

test('a material dungeon drops one kind of item, since its row shows one picture for all', () => {
  for (const { copyIds: [first, last] = [] } of rowsOf('c_vipCopy')) {
    for (const id of range(first, last)) {
      const { exItems = [], showItems } = rowOf('t_copyLoot', Number(rowOf('t_copy', id)!.lootDisplay))!;
      // Just the item and its count are compared, whatever else an entry holds, because the
      // picture shows no more than these two.
      expect(exItems.map(([item, count]) => [item, count])).toEqual(showItems);
      expect(exItems).toHaveLength(1);
    }
  }
});

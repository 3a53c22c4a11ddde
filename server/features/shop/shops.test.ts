/*
 * Plays the shops, the abyss trader and the slot machine through their requests on a playground
 * whose clock the tests set by hand. Each test gets a new ground and a new guest, so neither
 * purchases nor time carry over. Refusals are compared by name, and `undefined` means that a
 * request went through.
 */
import { beforeEach, expect, test } from 'vitest';
import { rowOf, rowsOf } from '../../../content/data';
import { through } from '../../../content/tables/ways';
import { itemTypeKey, spItemIdKey as item } from '../../../src/defs/enums/items';
import { shopTypeKey as kind } from '../../../src/defs/enums/shop';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { MASTER } from '../../players/guests';
import { serverTime } from '../../services/serverDay';
import { type Guest, Playground } from '../../testing/Playground';
import { refusalOf } from '../../testing/refusalOf';
import { callTrader } from './abyssTrader';

const { items, lastTime } = dsConsts.ShopEntity;

let ground: Playground;
let anna: Guest;

/**
 * Asking also makes the offer when there is none or the old one is over.
 */
const offer = (type: number) =>
  anna.ask('a_shop_getInfo', { type }) as { [items]: [id: number, left: number][]; [lastTime]: number };
const buy = (type: number, index: number, num = 1) =>
  refusalOf(() => anna.ask('a_shop_buy', { type, index, num }));

beforeEach(() => {
  ground = new Playground(serverTime('2027-01-04T10:00'));
  anna = ground.join(MASTER);
});

test.each([
  ['shop', kind.normal],
  ['arenaShop', kind.arena],
  ['trader', kind.mystery],
  ['sale', kind.trumpSelect],
] as const)('what the way "%s" promises is sold there', (name, type) => {
  // The number under which items name this shop as a source in their `dropId`.
  const [[way]] = through([name]);
  const sold = new Set(rowsOf('c_shop').flatMap((row) => (row.type === type ? row.itemId : [])));
  // Contracts are sold at their first level only.
  const promised = rowsOf('t_item').filter(
    (row) => row.type !== itemTypeKey.angelDemon && row.dropId?.some(([id]) => id === way),
  );
  // Checked in both directions: nothing promised is missing from the shop, and nothing sold lacks
  // a row in `t_item`.
  expect(promised.map(({ id }) => id).filter((id) => !sold.has(id))).toEqual([]);
  expect([...sold].filter((id) => !rowOf('t_item', id!))).toEqual([]);
});

// The goods at both places have a limit of 3. The arena shop is renewed at three in the morning,
// the other at midnight.
test.each([
  ['rebirth', 2, '2027-01-05T00:00'],
  ['arena', 0, '2027-01-05T03:00'],
] as const)('the %s shop keeps its limit until it is renewed', (name, index, renewal) => {
  const type = kind[name];
  // Four are more than the 3 left, three use them up, and one more finds none. The refused
  // purchase must not count.
  expect([buy(type, index, 4), buy(type, index, 3), buy(type, index)]).toEqual([
    'buyLimitNow',
    undefined,
    'goodsSellOut',
  ]);
  // One millisecond before the renewal the goods are still sold out, and at the very moment of it
  // they can be bought again.
  ground.now = serverTime(renewal) - 1;
  expect(offer(type)[items][index][1]).toBe(0);
  ground.now++;
  expect(buy(type, index)).toBeUndefined();
});

test('what the client would refuse is refused', () => {
  // This shop shows just some of its goods, so without an offer seen first the answer would be
  // `noGoods` and the month card would not be reached.
  offer(kind.trumpSelect);
  expect([buy(kind.trumpSelect, 0), buy(kind.rebirth, 0), buy(kind.gold, 6)]).toEqual([
    'monthcard',
    'goodsSellOut',
    'noGoods',
  ]);
});

test('a paid renewal keeps the time, and an offer that has run out sells nothing unseen', () => {
  const first = offer(kind.mystery);
  ground.now += 3_600_000;
  anna.ask('a_shop_refreshExShop', { type: kind.mystery });
  expect(offer(kind.mystery)[lastTime]).toBe(first[lastTime]);
  expect(offer(kind.mystery)[items]).not.toEqual(first[items]);
  // With the hour before, exactly the three hours of the offer are over. Paying for new goods has
  // not made it last longer, and no new offer was asked for.
  ground.now += 2 * 3_600_000;
  expect(buy(kind.mystery, 0)).toBe('noGoods');
});

test('the cards of the abyss trader grow dearer, open once, and leave with him', () => {
  const turn = (index: number) => refusalOf(() => anna.ask('a_copy_syCopyLottery', { index }));
  expect(turn(0)).toBe('isOver');
  ground.game.actFor(anna.player, callTrader);
  const score = anna.player.count(item.dScore);
  // The cards are 3, 0 and 5, but they cost 0, 20 and 50 in the order they are turned. The refused
  // second turn of card 3 neither costs anything nor raises the price.
  expect([turn(3), turn(3), turn(0), turn(5)]).toEqual([
    undefined,
    'hasReceivedReward',
    undefined,
    undefined,
  ]);
  expect(score - anna.player.count(item.dScore)).toBe(0 + 20 + 50);
  // One second more than the five minutes that he stays.
  ground.now += 301_000;
  expect(turn(1)).toBe('isOver');
});

test('every grade of a pull comes, and its pet is at least as rare as the reels say', () => {
  // 60 requests of ten pulls make 600, so that the rarest grade has a fair chance to come up.
  const pulls = Array.from({ length: 60 }, () => {
    const answer = anna.ask('a_shop_laba', { type: 0, guide: 0, num: 10 }) as Record<
      number,
      [number, number[]][]
    >;
    return answer[dsConsts.LabaData.labaRet];
  }).flat();
  expect(new Set(pulls.map(([grade]) => grade)).size).toBe(4);
  // Grades count from 0 and stars from 1, so a pet of grade 2 needs at least three stars.
  expect(pulls.filter(([grade, [pet]]) => rowOf('t_talisman', pet)!.skillStar! <= grade)).toEqual([]);
});

import { beforeEach, expect, test } from 'vitest';
import { rowsOf } from '../../../content/data';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { rechargeGoodsTypeKey } from '../../../src/defs/enums/shop';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { features } from '..';
import { timesDone } from '../../players/countDeeds';
import { daysLater, serverTime } from '../../services/serverDay';
import { type Guest, Playground } from '../../testing/Playground';
import { refusalOf } from '../../testing/refusalOf';
import type { Feature } from '../Feature';
import { payments } from './payments';
import { recharge } from './recharge';

const news = dsConsts.HandleRecharge;
const BAG_OF_DIAMONDS = 2;
const PACK = rowsOf('c_recharge').find(({ type }) => type !== rechargeGoodsTypeKey.diamond)!.id;

let ground: Playground;
let anna: Guest;
let heard: number[];
let isOnSale: boolean;

const stall: Feature = {
  sells: (_call, { id }) => isOnSale && id === PACK,
  paid: (_call, { id }) => void heard.push(id),
};
/**
 * The other features that sell something are left out, so that nobody but the stall can put the
 * pack on sale.
 */
const others = features.filter((feature) => feature === recharge || !feature.sells);

const order = (rechargeId: number) =>
  (anna.ask('a_recharge_getRequest', { rechargeId }) as { orderNo: string }).orderNo;
const check = (orderNo: string, guest = anna) => guest.ask('a_recharge_checkPayResult', { orderNo });
const credit = () => anna.ask('a_recharge_handleRequest');

beforeEach(() => {
  ground = new Playground(serverTime('2027-01-04T10:00'), [...others, stall]);
  anna = ground.join();
  [heard, isOnSale] = [[], false];
});

// The first order is never checked, so it stays unpaid and the credit passes over it.
test('a paid order is credited once, however often it is checked; a cancelled one never', () => {
  order(1);
  const paid = order(BAG_OF_DIAMONDS);
  expect([check(paid), check(paid)]).toEqual([paid, paid]);
  expect(credit()).toMatchObject({ [news.rechargeId]: BAG_OF_DIAMONDS, [news.isFirst]: 1 });
  // Checking an order that has been credited still answers with its number but does not make it
  // payable again, so the next credit finds nothing to do.
  expect(check(paid)).toBe(paid);
  expect(credit()).toEqual({ [news.isFinish]: 1 });
  // A second credit would show here as a higher balance, and below as a second entry in what the
  // stall heard.
  expect([anna.player.count(item.diamond), anna.player.count(item.dScore)]).toEqual([100 + 330, 300]);
  expect(heard).toEqual([BAG_OF_DIAMONDS]);
});

test('a new order never gets the number of an old one, whatever the save says of their count', () => {
  for (const _time of [1, 2]) {
    check(order(BAG_OF_DIAMONDS));
    expect(credit()).toMatchObject({ [news.rechargeId]: BAG_OF_DIAMONDS });
    // With the count back at 0, only the numbers of the remembered orders keep the next one apart.
    // If a number came twice, the check would find the old, credited order first, the new one
    // would stay unpaid, and the second round would have nothing to credit.
    Object.assign(anna.player.state.more.orders as object, { count: 0 });
  }
});

// The check looks only in the asking player's own orders and compares the whole text, so one digit
// more is enough to miss.
test("nobody gets another's order, or a made-up one", () => {
  const hers = order(BAG_OF_DIAMONDS);
  expect(refusalOf(() => check(hers, ground.join()))).toBe('noPayNote');
  expect(refusalOf(() => check(`${hers}0`))).toBe('noPayNote');
});

// The order is made while practice is still on, which shows that the check asks again and does not
// rely on the order having been allowed.
test('without the practice shell no order is given or believed', () => {
  const earlier = order(1);
  ground.game.world.practice = false;
  expect([refusalOf(() => order(1)), refusalOf(() => check(earlier))]).toEqual(['limitPay', 'limitPay']);
});

// When crediting, only a refusal thrown by a selling feature counts as sold out. The stall merely
// answers false, so the pack is credited as usual.
test("a feature's offer is ordered only while it sells it, and credited also afterwards", () => {
  expect(refusalOf(() => order(PACK))).toBe('noGoods');
  isOnSale = true;
  const orderNo = order(PACK);
  isOnSale = false;
  check(orderNo);
  credit();
  expect(heard).toEqual([PACK]);
});

// The first order is paid a day before the second. Counting from the present day finds 30, the
// price of the second; in all it is 36, so the first cost 6.
test('payments are kept by day and in all', () => {
  for (const rechargeId of [1, BAG_OF_DIAMONDS]) {
    ground.now = daysLater(ground.now, 1);
    check(order(rechargeId));
    credit();
  }
  const paidSince = (from?: number) => timesDone(anna.player, payments.moneyPaid, from);
  expect([paidSince(ground.now), paidSince()]).toEqual([30, 36]);
});

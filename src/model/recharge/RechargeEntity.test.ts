/*
 * Runs the whole purchase against a fake game, from the store list over the order and the shell's
 * payment to the server's check and the credit. `pay` plays the shell, `game.push` and
 * `game.refuse` play the server, and `sent` reads what the client has asked. Calling `start` again
 * stands for a restart of the program: the models are new, but stored orders remain.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { storage } from '../../platform/store/storage';
import { Game } from '../../core/app/Game';
import { localStore } from '../../core/base/localStore';
import type { Payment } from '../../core/bridge/Bridge';
import { platform } from '../../core/bridge/platform';
import { onAnswer } from '../../core/model/answers';
import { doCmd } from '../../core/model/commands';
import { cmdID, prop_RechargeEntity as key } from '../../defs/models/rechargeEntity';
import { c_recharge_id } from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { useTables } from '../../rules/testing/useTables';
import { type ModelGame, useGame } from '../testing/useGame';
import type { RechargeOffer } from './offers';
import { pendingOrders } from './pendingOrders';

let game: ModelGame;

const model = () => Game.getEntity('rechargeEntity');
const sent = (command: string) =>
  (game.sent as [string, Record<string, unknown>][]).filter(([id]) => id === command);
/**
 * The order number travels as the first argument of the request, hence `_0`.
 */
const checked = () => sent(cmdID.checkPayResult).map(([, args]) => args._0);

function start(): void {
  game = useGame();
  // The user id is part of the storage key, so this 7 must match the one in `7_pendpay`.
  Game.getEntity('userEntity').set({ 1: 7 });
}

function pay(orderNo: string, answer: Partial<Payment> = { ret: 0, check: 1 }): void {
  // Must be replaced before the push, because handling the pushed order calls `platform.pay` at
  // once. The answer comes within that call.
  platform.pay = (_order, hear) => hear(answer);
  game.push(cmdID.reqGamePay, { orderNo });
}

beforeEach(() => {
  // Row 4 has a price but is invisible, and row 5 is visible but has no price in the channel, so
  // both must drop out of the store. Rows 2 and 3 tie on diamonds.
  useTables({
    c_recharge: {
      1: { diamond: 300, visible: 1 },
      2: { diamond: 60, visible: 1 },
      3: { diamond: 60, visible: 1 },
      4: { diamond: 1, visible: 0 },
      5: { diamond: 1, visible: 1 },
    },
    c_payInfo: {
      1: { 99999: [11, 30] },
      2: { 99999: [12, 6] },
      3: { 99999: [13, 6] },
      4: { 99999: [14, 1] },
      5: {},
    },
  });
  // Orders left by an earlier test would otherwise be pending in the next one.
  localStore.clear('7_pendpay');
  start();
});

test('the store lists what is visible and sold in the channel, by diamonds', () => {
  model().publish('cp_rechargeList');
  const { rechargeList } = model().get<{ rechargeList: RechargeOffer[] }>(key.cp_rechargeList)!;
  // The tie at 60 diamonds keeps the table's order, so 2 stands before 3, and 300 comes last.
  expect(rechargeList.map(({ rechargeCfg }) => rechargeCfg[c_recharge_id])).toEqual([2, 3, 1]);
});

test('a second tap within two seconds orders nothing', () => {
  // The taps fall at 0, 1000 and 2500 ms. The first locks until 2000, so the second is dropped and
  // the third passes.
  for (const pause of [1000, 1500, 0]) {
    doCmd(cmdID.pay, { rechargeId: 1 });
    clock.advance(pause);
  }
  expect(sent(cmdID.reqGamePay)).toHaveLength(2);
});

// In turn: paid but without `check`, failed without a code of its own, and an answer with no
// outcome at all.
test.each([
  [{ ret: 0 }, []],
  [{ ret: 1 }, [[code.rechargeFail]]],
  [{}, []],
])('the answer %o of the shell is neither kept nor checked', (answer, said) => {
  pay('a', answer);
  expect([pendingOrders(), checked(), game.said]).toEqual([[], [], said]);
});

test('paid orders outlive the program in their order, and a refused one holds up no other', () => {
  // Descending numbers reveal a store that sorts: an object with such keys would list them as 10,
  // 20, 30.
  for (const orderNo of ['30', '20', '10']) pay(orderNo);
  start();
  model().reqPendingOrder();
  // The refusal names no order, so the oldest waiting check, 30, is the one set aside, and 20 is
  // asked next.
  game.refuse(cmdID.checkPayResult, code.noPayNote);
  game.push(cmdID.checkPayResult, '20');
  game.push(cmdID.checkPayResult, '10');
  expect([checked(), pendingOrders()]).toEqual([['30', '20', '10'], ['30']]);
  // A new login forgets refusals, so 30 gets another try.
  model().reqPendingOrder();
  game.push(cmdID.checkPayResult, '30');
  expect(localStore.get('7_pendpay')).toBeUndefined();
});

test('a paid order outlives the program in a full store, whose spare marks make room for it', () => {
  const { store } = storage;
  const kept = new Map([
    ['ZEL_CONFIG', 'settings'],
    ['ZEL_NEW_JOB_7_1', 'a mark as long as an order'],
    ['others', 'text'],
  ]);
  const size = (): number => [...kept].flat().join('').length;
  // The limit is the initial size, so nothing new fits until something is removed. Dropping the
  // mark frees 41 characters, 15 of key and 26 of text.
  const most = size();
  storage.store = {
    get length() {
      return kept.size;
    },
    key: (place) => [...kept.keys()][place] ?? null,
    getItem: (key) => kept.get(key) ?? null,
    removeItem: (key) => void kept.delete(key),
    setItem(key, text) {
      if (size() + key.length + text.length > most) throw new Error('full');
      kept.set(key, text);
    },
  };
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  pay('7-1');
  expect([...kept.keys()]).toEqual(['ZEL_CONFIG', 'others', 'ZEL_7_pendpay']);
  // Nothing is left that could make room for this one, so it lasts as long as the page.
  pay('7-2 is too long for the store');
  expect(pendingOrders()).toEqual(['7-1', '7-2 is too long for the store']);
  storage.store = store;
  warn.mockRestore();
});

test('where the browser has no store at all, as in many apps, a paid order is checked and credited', () => {
  const { store } = storage;
  storage.store = null as never;
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  pay('7-1');
  expect([pendingOrders(), checked()]).toEqual([['7-1'], ['7-1']]);
  game.push(cmdID.checkPayResult, '7-1');
  // With the order credited nothing is pending, so this sends no second check.
  model().reqPendingOrder();
  expect([pendingOrders(), checked()]).toEqual([[], ['7-1']]);
  storage.store = store;
  warn.mockRestore();
});

test('a credit answers the paying screen and asks for the next; idle answers are followed ever more slowly', () => {
  const heard: unknown[] = [];
  doCmd(
    cmdID.pay,
    { rechargeId: 1 },
    onAnswer(cmdID.pay, (answer) => heard.push(answer)),
  );
  // Field 4 is the recharge id. The screen paid for 1 but hears 2, since any credit answers it.
  game.push(cmdID.reqUnfinishPay, { 4: 2 });
  expect([heard, sent(cmdID.reqUnfinishPay).length]).toEqual([[{ rechargeId: 2 }], 1]);
  // The first empty answer asks again after 1000 ms, within the 1500 that pass. The second waits
  // 2000, so nothing is sent yet, and the finishing answer then cancels that timer.
  const asked = [{}, {}, { 3: 1 }].map((answer) => {
    game.push(cmdID.reqUnfinishPay, answer);
    clock.advance(1500);
    return sent(cmdID.reqUnfinishPay).length;
  });
  expect(asked).toEqual([2, 2, 2]);
});

/*
 * Drives the shop model from outside: `tell` pushes an offer as the server would, `doCmd` runs the
 * player's commands, and the expectations read what was said, sent and shown. Before each test the
 * clock stands at `NOW`, and the player has 300 diamonds and 500 gold. `shown` collects the views
 * told to a watcher, so a test can also prove that nothing was shown.
 */
import { beforeEach, expect, test } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { Game } from '../../core/app/Game';
import { localStore } from '../../core/base/localStore';
import { setStandard } from '../../core/base/serverClock';
import { doCmd } from '../../core/model/commands';
import { LocalKeys } from '../../defs/consts/storage';
import { currencyTypeKey as pay, shopTypeKey as kind } from '../../defs/enums/shop';
import { cmdID, prop_ShopEntity as key } from '../../defs/models/shopEntity';
import { prop_UserEntity } from '../../defs/models/userEntity';
import { c_shop_price } from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { fullPrice } from '../../rules/shops';
import { useTables } from '../../rules/testing/useTables';
import { HOUR } from '../../rules/time/serverDays';
import { type ModelGame, useGame } from '../testing/useGame';
import type { ShopView } from './offers';

const NOW = 1_800_000_000_000;
/**
 * Row ids of `c_shop`. The table below has rows 1 and 2 but no row 9.
 */
const [FOR_DIAMONDS, FOR_GOLD, UNKNOWN] = [1, 2, 9];

let game: ModelGame;
let shown: ShopView[];

const shop = () => Game.getEntity('shopEntity');
/**
 * The fields are the shop's type, its pairs of row id and remaining purchases, and the time of the
 * offer. By default each row has no limit (-1).
 */
const tell = (type: number, ids: number[], lastTime = NOW, left = -1) =>
  game.push(cmdID.getShopData, { 3: type, 4: ids.map((id) => [id, left]), 5: lastTime });

beforeEach(() => {
  clock.now = NOW;
  setStandard(NOW);
  useTables({
    c_shop: {
      [FOR_DIAMONDS]: { itemId: 18, currencyType: pay.diamond, price: 120 },
      [FOR_GOLD]: { itemId: 18, currencyType: pay.gold, price: 400 },
    },
    t_item: { 18: {}, 99: {}, 200: {} },
  });
  game = useGame();
  Game.getEntity('userEntity').set({ [prop_UserEntity.diamond]: 300, [prop_UserEntity.gold]: 500 });
  shown = [];
  shop().watch(
    (news: Record<number, ShopView>) => shown.push(news[key.cp_shopDataByType]),
    null,
    key.cp_shopDataByType,
  );
});

// Three times 120 is 360 diamonds, more than the 300 held. Twice 400 is 800 gold, more than 500,
// and the message names the whole sum. In the last case 400 gold would do, so it is the missing
// month card that stops it.
test.each([
  [kind.normal, 0, 3, [code.noDiamond]],
  [kind.normal, 1, 2, [code.gainWay, 99, 800]],
  [kind.trumpSelect, 1, 1, [code.monthcard]],
])('shop %i does not sell place %i %i times', (type, index, num, said) => {
  tell(type, [FOR_DIAMONDS, FOR_GOLD]);
  doCmd(cmdID.buy, { type, index, num });
  expect([game.said, game.sent]).toEqual([[said], []]);
});

// Publishing marks the gold shop as wanted, so the normal shop's answer is stored without being
// shown. The unknown row is dropped, but the goods behind it keep index 1, the place by which the
// server sells them.
test('a page gets its own offer, whatever arrives before it; goods keep their place behind an unknown row', () => {
  shop().publish('cp_shopDataByType', { shopType: kind.gold });
  tell(kind.normal, [FOR_GOLD]);
  tell(kind.gold, [UNKNOWN, FOR_DIAMONDS]);
  expect(shown).toMatchObject([{ shopType: kind.gold, itemList: [{ index: 1 }] }]);
});

// The mystery offer lasts 3 hours and the arena's 27. The time left is cut to whole seconds
// towards zero: 500 ms late still counts as 0, while 1500 ms late gives -1 second and a new
// request. The normal shop has no renewal time, so age does not matter.
test.each([
  [kind.mystery, 3 * HOUR + 500, false],
  [kind.mystery, 3 * HOUR + 1500, true],
  [kind.arena, 27 * HOUR - 1500, false],
  [kind.arena, 27 * HOUR + 1500, true],
  [kind.normal, 99 * HOUR, false],
])('an offer of shop %i that is %i ms old is fetched again: %s', (shopType, age, isFetched) => {
  tell(shopType, [FOR_GOLD], NOW - age);
  shop().publish('cp_shopDataByType', { shopType });
  expect([game.sent.length, shown.length]).toEqual(isFetched ? [1, 0] : [0, 1]);
});

test('the mystery merchant calls until his offer was seen, unless it is sold out', () => {
  tell(kind.mystery, [FOR_GOLD]);
  expect(shop().checkShopMystic()).toBe(true);
  localStore.set(LocalKeys.shopMystic, NOW);
  expect(shop().checkShopMystic()).toBe(false);
  // This offer has run out, which alone would make it unseen, but no purchases are left.
  tell(kind.mystery, [FOR_GOLD], NOW - 4 * HOUR, 0);
  expect(shop().checkShopMystic()).toBe(false);
});

// The second number is the share paid, in ten-thousandths: 21 at 3500 was 60. A fraction is
// rounded up, as 10 at 3000 gives 33.3 and so 34; without a share the price stays.
test('the full price is exact', () => {
  expect([fullPrice(21, 3500), fullPrice(80, 8000), fullPrice(10, 3000), fullPrice(7)]).toEqual([
    60, 100, 34, 7,
  ]);
});

test('a renewal that comes unasked is shown; the same offer once more is not', () => {
  // The first is new and no page waits for it, the second equals the first, and only the third
  // differs from what is stored.
  for (const lastTime of [NOW - 24 * HOUR, NOW - 24 * HOUR, NOW]) tell(kind.normal, [FOR_GOLD], lastTime);
  expect(shown).toMatchObject([{ lastTime: NOW }]);
});

test('after a paid renewal without an answer nothing is sold until its goods are shown', () => {
  const buy = () => doCmd(cmdID.buy, { type: kind.mystery, index: 0, num: 1 });
  tell(kind.mystery, [FOR_GOLD]);
  doCmd(cmdID.refresh, { type: kind.mystery });
  // Refused because the renewal is still awaited; this attempt sends no question of its own.
  buy();
  game.refuse(cmdID.refresh, code.checkYourNet);
  buy();
  expect(game.said).toEqual([[code.waiting], [code.waiting]]);
  tell(kind.mystery, [FOR_DIAMONDS]);
  expect(shown).toMatchObject([{ itemList: [{ c_shopData: { [c_shop_price]: 120 } }] }]);
  buy();
  expect(game.sent.map((sent) => (sent as unknown[])[0])).toEqual([
    cmdID.refresh,
    cmdID.getShopData,
    // The first question may have been lost, too.
    cmdID.getShopData,
    cmdID.buy,
  ]);
});

test('a merchant sells while he is only asked once more', () => {
  tell(kind.mystery, [FOR_GOLD]);
  // Asks for the offers again but does not mark them doubtful, so the stored one may still be
  // bought from.
  shop().init();
  doCmd(cmdID.buy, { type: kind.mystery, index: 0, num: 1 });
  expect(game.sent.at(-1)).toEqual([cmdID.buy, { _0: 0, _1: kind.mystery, _2: 1 }]);
});

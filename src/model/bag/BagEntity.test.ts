/*
 * Runs the bag against small hand-made tables and a game whose traffic can be inspected: `sent`
 * holds the requests and `said` the messages, while `push` and `refuse` play the server. `hold`
 * gives the player a new inventory and empties both records, so the checks see only what came
 * after it. The cases go from the order of cells and the contents of tips to using, making and
 * gaining items, and end with purchases whose answer was lost.
 */
import { onAnswer } from '../../core/model/answers';
import { beforeEach, expect, test } from 'vitest';
import { Game } from '../../core/app/Game';
import { newDate } from '../../core/base/serverClock';
import { doCmd } from '../../core/model/commands';
import { SocketEvent } from '../../core/net/WsClient';
import { CommonState } from '../../defs/consts/states';
import { bagTypeKey, itemTypeKey, spItemIdKey } from '../../defs/enums/items';
import { userExDataKey } from '../../defs/enums/player';
import { cmdID, prop_BagEntity as key } from '../../defs/models/bagEntity';
import { cmdID as accountCmd } from '../../defs/models/accountEntity';
import { cmdID as userCmd, prop_UserEntity as user } from '../../defs/models/userEntity';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import type { ItemDetailRecord, ItemGainWayRecord } from '../../rules/item/records';
import { useTables } from '../../rules/testing/useTables';
import type { BagEntity } from './BagEntity';
import { type ModelGame, useGame } from '../testing/useGame';

const KEY = 1;
const POWDER = 2;
const RING = 3;
const POTION = 31;
const { fatiguePotion: HEALING, magicKingPotion: REVIVING } = spItemIdKey;
/** Today's fatigue, by the potion that lowers it. */
const TIRED = { [HEALING]: 3, [REVIVING]: 1 };
const chest = { type: itemTypeKey.chest, bagTag: bagTypeKey.chest, count: 99 };
/**
 * `count` is the size of a stack, so 250 pieces fill cells of 99, 99 and 52.
 */
const item = { bagTag: bagTypeKey.item, count: 99 };

let game: ModelGame;
let bag: BagEntity;

/**
 * Player of level 30 with 100 gold, which the tests rely on: the potion of level 20 is within his
 * reach, the chest of level 40 is not. The records are emptied last, so that nothing caused by the
 * setup is counted.
 */
function hold(items: Readonly<Record<number, number>>): void {
  const player = {
    [user.lvl]: 30,
    [user.gold]: 100,
    [user.diamond]: 50,
    [user.bag]: items,
    [user.equipBag]: {},
  };
  for (const name of ['userEntity', 'bagEntity', 'equipEntity'] as const) Game.getEntity(name).init(player);
  // The hero already has skin 101, so that the reward test can tell a new skin from an owned one.
  Game.getEntity('heroManagerEntity').init({ 44: { 101: {} } });
  game.said = [];
  game.sent = [];
}

beforeEach(() => {
  // RING takes two POWDER and one KEY, and KEY can itself be made from one POWDER, while POWDER
  // has no recipe. Chests 5103 and 5110 need one and three keys, the other two none. KEY alone has
  // ways to be gained, two of them through shops.
  useTables({
    t_item: {
      [KEY]: { ...item, dropId: [[36, 0], [39, 0], [12, 5]] }, // prettier-ignore
      [POWDER]: item,
      [RING]: item,
      [POTION]: { ...item, level: 20 },
      [HEALING]: item,
      [REVIVING]: item,
      4: { bagTag: bagTypeKey.medal },
      86: { type: itemTypeKey.rebirthExp },
      99: {},
      1680: { ...chest, level: 40 },
      5103: chest,
      5110: chest,
      5150: chest,
      1000101: { type: itemTypeKey.heroSkin },
      1000102: { type: itemTypeKey.heroSkin },
    },
    t_itemLogic: { 1680: {}, 5103: { needItems: [KEY, 1] }, 5110: { needItems: [KEY, 3] }, 5150: {} },
    t_gainWay: { 12: {}, 36: {}, 39: {} },
    c_compound: {
      [RING]: { reqItems1: POWDER, reqCount1: 2, reqItems2: KEY, reqCount2: 1 },
      [KEY]: { reqItems1: POWDER, reqCount1: 1 },
    },
  });
  game = useGame();
  // Fetched anew for each test, after `useGame` has set up the game it belongs to.
  bag = Game.getEntity('bagEntity');
});

const cells = (tag: (typeof bagTypeKey)[keyof typeof bagTypeKey]): unknown[] =>
  bag.getBagList(tag).map(({ itemId, num, redState }) => [itemId, num, redState]);

// POTION leads in spite of its higher id because it alone is marked red. Medals have no stack size
// in the table, so two of them take two cells. Item 77 is not in the table and shows up in neither
// tab.
test('items fill cells, and those that wait for the player come first', () => {
  hold({ [KEY]: 250, [POWDER]: 99, [POTION]: 1, 4: 2, 77: 5 });
  expect(cells(bagTypeKey.item)).toEqual([[POTION, 1, 1], [KEY, 99, 0], [KEY, 99, 0], [KEY, 52, 0], [POWDER, 99, 0]]); // prettier-ignore
  expect(cells(bagTypeKey.medal)).toEqual([[4, 1, 0], [4, 1, 0]]); // prettier-ignore
});

test.each([
  ['no keys', 0, [5150, 1680, 5110, 5103], 1],
  ['keys for the lesser one', 2, [5103, 5150, 1680, 5110], 2],
  ['keys for both', 3, [5110, 5150, 1680, 5103], 2],
])('the best chest that can be opened leads its chain: %s', (_case, keys, order, red) => {
  hold({ [KEY]: keys, 1680: 1, 5103: 1, 5110: 1, 5150: 1 });
  const list = bag.getBagList(bagTypeKey.chest);
  expect(list.map(({ itemId }) => itemId)).toEqual(order);
  // `red` counts the marked chests. With three keys the needs of 5103, 5110 and 5150 are all met,
  // yet two marks are expected, because 5103 and 5110 belong to one chain and share a mark.
  expect(list.filter(({ redState }) => redState)).toHaveLength(red);
});

const { item_oper_bag: inBag, item_oper_wear: forSlot } = CommonState;

// Each row gives the items held, the question and the part of the record that matters. A stack of
// 250 offers 99, the size of one cell. RING has state 3 with or without its materials, while KEY,
// which has ways to be gained, has state 4 when nothing is held. Equipment id 9 is not in the
// empty equipment bag, so its number is 0.
test.each<[string, Record<number, number>, object, Partial<ItemDetailRecord>]>([
  ['a stack', { [POWDER]: 250 }, { itemId: POWDER, itemOper: inBag }, { num: 99, state: 0 }],
  ['nothing to heal', { [HEALING]: 5 }, { itemId: HEALING, itemOper: inBag }, { num: 0 }],
  ['held for a slot', { [RING]: 1 }, { itemId: RING, itemOper: forSlot }, { num: 1, state: 2 }],
  ['made for a slot', { [POWDER]: 2, [KEY]: 1 }, { itemId: RING, itemOper: forSlot }, { state: 3 }],
  ['found for a slot', {}, { itemId: KEY, itemOper: forSlot }, { state: 4 }],
  ['to be made one day', {}, { itemId: RING, itemOper: forSlot }, { state: 3 }],
  ['a piece that is gone', {}, { itemId: RING, equipId: '9', itemOper: inBag }, { num: 0 }],
])('what a tip offers: %s', (_case, items, question, record) => {
  hold(items);
  bag.publish('cp_itemDetail', question as never);
  expect(bag.get(key.cp_itemDetail)).toMatchObject(record);
});

// Five of each potion are held, but the fatigue allows three of one and one of the other.
// `Object.entries` turns the ids into strings, hence the `Number` below.
test.each(Object.entries(TIRED))('a tip offers no more of potion %s than there is to heal', (potion, num) => {
  hold({ [HEALING]: 5, [REVIVING]: 5 });
  const tired = (fatigue: number) => ({ tm: newDate(), num: fatigue, cnum: 0 });
  const groups = { 1: tired(TIRED[HEALING]), 2: tired(TIRED[REVIVING]) };
  game.push(userCmd.updateNoShow, { [user.exData]: { [userExDataKey.HJBossData]: groups } });
  bag.publish('cp_itemDetail', { itemId: Number(potion), itemOper: inBag });
  expect(bag.get(key.cp_itemDetail)).toMatchObject({ num });
});

// Follows the gold through three uses. The refused use must drop its stored balance of 100; the
// next one starts at 130 and ends at 180, so 50 is told. Had the old balance stayed in the queue,
// the result would be 80.
test('using an item tells what came of it', () => {
  const heard: unknown[] = [];
  const screen = onAnswer(cmdID.itemUse, (answer) => heard.push('data' in answer ? answer.data : undefined));
  const use = (count: number, index?: number): void =>
    doCmd(cmdID.itemUse, { itemId: POTION, count, index }, screen);
  const earn = (gold: number): void => game.push(userCmd.updateNoShow, { [user.gold]: gold });
  hold({ [POTION]: 5 });
  // Six are asked for and five are held, so the request is stopped here with a message and never
  // sent.
  use(6);
  expect([game.said.splice(0), game.sent]).toEqual([[[code.noItem]], []]);
  use(1, 0);
  game.refuse(cmdID.itemUse, code.noLvlUse);
  earn(130);
  use(2, 3);
  earn(180);
  game.push(cmdID.itemUse, {});
  use(1);
  game.push(cmdID.itemUse, { 26: { [RING]: 5, [KEY]: 2 } });
  expect(game.sent).toEqual([[1], [2, 3], [1]].map(([_1, _2]) => [cmdID.itemUse, { _0: POTION, _1, _2 }]));
  expect(heard).toMatchObject([{ count: 50 }, { itemCfg: { A: KEY }, count: 2 }]);
});

// Three rings need six POWDER and three KEY. With four POWDER the first try lacks two, which
// cannot be made. The second has enough POWDER but lacks two KEY, which can be made, so the player
// may go on with those.
test('what is missing for a new item', () => {
  const heard: unknown[] = [];
  const screen = { on_cmd_bag_itemCompose: (answer: unknown) => heard.push(answer) };
  const make = (): void => doCmd(cmdID.itemCompose, { compoundId: RING, compoundNum: 3 }, screen);
  hold({ [POWDER]: 4, [KEY]: 1 });
  make();
  hold({ [POWDER]: 6, [KEY]: 1 });
  make();
  expect([heard, game.sent]).toEqual([
    [
      { noItem: true, itemId: POWDER, compoundNum: 2 },
      { needComposeGoOn: true, itemId: KEY, compoundNum: 2 },
    ],
    [],
  ]);
});

test('the server brings and takes items, and shows rewards', () => {
  hold({ [KEY]: 3, [POWDER]: 1 });
  // Key 1 brings items and key 2 takes them. Taking five KEY from three removes the entry instead
  // of leaving a negative count. Of the two pushes only this one is announced.
  game.push(cmdID.bagItemChange, { 1: { [POWDER]: 4 }, 2: { [KEY]: 5 } });
  game.push(cmdID.bagItemChangeNoShow, { 1: { [RING]: 1 }, 2: { [POWDER]: 1 } });
  expect([bag.bag, game.said.splice(0)]).toEqual([{ [POWDER]: 5, [RING]: 1 }, [[code.getItem, POWDER, 4]]]);

  const met: unknown[] = [];
  const heroes = Game.getEntity('heroManagerEntity');
  heroes.watch((values: object) => met.push(...(Object.values(values) as unknown[])), undefined, 1044);
  // Item 86 alone brings up no message, and in the next push it is left out beside the skins. The
  // watcher hears just 102, since 101 was owned before.
  game.push(cmdID.itemRewardsShow, { 1: { 86: 3 } });
  game.push(cmdID.itemRewardsShow, { 1: [[86, 3], [1000101, 1], [1000102, 1]] }); // prettier-ignore
  expect([game.said, met]).toEqual([[[code.showRewards, { 1000101: 1, 1000102: 1 }]], [102]]);
});

// No shop data is loaded here, so the offer has a shop type but no price. The shop's way therefore
// stays in the list, and all three parameters appear.
test('a shop without the item is a way like the others', () => {
  hold({});
  bag.publish('cp_itemGainWay', { itemId: KEY });
  const { gainWayArr, shopBuyData } = bag.get<ItemGainWayRecord>(key.cp_itemGainWay)!;
  expect([gainWayArr.map(({ param }) => param), shopBuyData]).toEqual([[0, 0, 5], { shopType: 0 }]);
});

test('what a purchase has brought whose answer was lost with the link is shown on the return', () => {
  const lose = (isPurchase: boolean) =>
    game.client.emit(SocketEvent.lost, game.client, 'cmd_activity_receive', isPurchase);
  // The new bag must be in place before the login is announced, as the comparison uses it. `hold`
  // also clears the messages, so the result holds those of this return.
  const comeBackWith = (items: Readonly<Record<number, number>>): unknown[] => {
    hold(items);
    Game.getEntity('accountEntity').emit(accountCmd.enterGameOk);
    return game.said;
  };
  hold({ [KEY]: 3, [POWDER]: 1 });
  lose(false);
  expect(comeBackWith({ [KEY]: 4, [POWDER]: 1 })).toEqual([]);
  // Two purchases lost before the same return lead to one message with all gains together: POWDER
  // from 1 to 3 and a new RING. KEY fell from 4 to 3 and is not mentioned.
  lose(true);
  lose(true);
  expect(comeBackWith({ [KEY]: 3, [POWDER]: 3, [RING]: 1 })).toEqual([
    [code.showRewards, { [POWDER]: 2, [RING]: 1 }],
  ]);
  // Everything has become less by this return, so there is nothing to show.
  lose(true);
  expect(comeBackWith({ [KEY]: 2 })).toEqual([]);
});

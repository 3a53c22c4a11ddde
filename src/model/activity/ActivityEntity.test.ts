/*
 * Exercises the activity model from outside: offers and progress arrive as server pushes, and the
 * tests read the resulting lists, dots and times. list pushes a whole set of offers, and advance
 * then adds the player's progress to one of them. The clock is set anew before each test, so ends
 * of time can be compared exactly.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Game } from '../../core/app/Game';
import { newDate, setStandard } from '../../core/base/serverClock';
import { doCmd } from '../../core/model/commands';
import { activityShowTypeKey as group, newActivityTypeKey as type } from '../../defs/enums/activities';
import { cmdID, prop_ActivityEntity as key } from '../../defs/models/activityEntity';
import { prop_BagEntity } from '../../defs/models/bagEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { clock } from '../../platform/clock/Clock';
import { faults } from '../../platform/clock/guard';
import type { Kind } from '../../rules/activity/forms';
import { useTables } from '../../rules/testing/useTables';
import { HOUR, MINUTE } from '../../rules/time/serverDays';
import { type ModelGame, useGame } from '../testing/useGame';
import type { ActivityEntity } from './ActivityEntity';
import { Scaling } from './goods';

const field = dsConsts.ActivityEntity;
const { activity, extData } = dsConsts.ExActivity;
const TICKET = 2000;

let game: ModelGame;
let model: ActivityEntity;

/** Its id is the number of its kind. */
const offer = (kind: Kind, data: object = {}, extra: object = {}, record: object = {}) => ({
  [activity]: { [field.id]: type[kind], [field.type]: type[kind], [field.actData]: data, ...record },
  [extData]: extra,
});
/**
 * Progress is looked up by the id of the activity, which offer sets to the number of the kind.
 */
const advance = (kind: Kind, progress: unknown): void =>
  game.push(cmdID.update, { [key.activity]: { [type[kind]]: progress } });
const reach = (level: number): void => Game.getEntity('userEntity').set({ [dsConsts.UserEntity.lvl]: level });

/** Takes the list without the icons of the HUD, which need all timed features. */
function list(...offers: object[]): void {
  // Has to be replaced before the push, which would otherwise reach the real one.
  model.tellLists = () => {};
  game.push(cmdID.getList, offers);
}

beforeEach(() => {
  setStandard('2027-01-06T12:00:00Z');
  game = useGame();
  useTables({ t_item: {} });
  model = Game.getEntity('activityEntity');
});

test('offers are listed from their level, gift packs after the first recharge, and nothing that is finished', () => {
  const inGrid = (kind: Kind, sort: number, data = {}, cond = '') =>
    offer(
      kind,
      data,
      {},
      { [field.showGroup]: group.mainUIType, [field.sort]: sort, [field.exData]: { cond } },
    );
  // Higher sort values come first, so lvGift with 3 leads. Its condition opens it at level 10,
  // firstRecharge shows from level 30, and exchangeLimit waits for the first recharge.
  list(
    inGrid('firstRecharge', 1),
    inGrid('exchangeLimit', 2, { exchange: [] }),
    inGrid('lvGift', 3, {}, '1,10'),
  );
  const listed = () => model.getActivityListByGroup(group.mainUIType).map(({ actType }) => actType);
  const byLevel = [9, 29, 30].map((level) => (reach(level), listed()));
  expect(byLevel).toEqual([[], [type.lvGift], [type.lvGift, type.firstRecharge]]);
  advance('firstRecharge', 1);
  expect(listed()).toEqual([type.lvGift, type.exchangeLimit]);
});

// Three days reach the targets 1 and 3 but not 4, so rows 0 and 1 can have dots. Claims are row
// numbers: claiming 0 leaves one dot, and claiming the unreached row 2 takes none away.
test.each([
  ['no progress entry', undefined, 2],
  ['one row claimed', [0], 1],
  ['a row claimed that is not reached', [2], 2],
])('reached targets have dots with %s', (_what, claimed, dots) => {
  list(offer('rechargeDays', { paras: [1, 3, 4], itemsArr: [] }, { days: 3 }));
  advance('rechargeDays', claimed);
  expect(model.getActivityByType(type.rechargeDays)!.getList()).toHaveLength(dots);
});

// The dots belong to a single draw and to ten at once. Ten need 10 tickets and 10 of the 20 draws
// left, so 9 tickets or 11 draws made put out the second dot, and 20 made put out both.
test.each([
  [10, 10, [true, true]],
  [9, 0, [true, false]],
  [10, 11, [true, false]],
  [10, 20, [false, false]],
])('with %i tickets and %i of twenty draws made', (tickets, made, dots) => {
  list(offer('poolLottery', { lottery: { costItemId: TICKET, price: 1, price10: 10, num: 20 } }));
  Game.getEntity('bagEntity').set({ [prop_BagEntity.bag]: { [TICKET]: tickets } });
  advance('poolLottery', [0, 0, 0, 0, made]);
  expect(model.getActivityByType(type.poolLottery)!.getList()).toEqual(dots);
});

test("a season's progress may lack the lists in which nothing stands yet", () => {
  const price = { items: [], costItems: [] };
  list(
    offer('carnival', {
      tasks: [],
      challenge: [{ type: 1, para: 1, title: '', items: [] }],
      reward: [[100, [], []]],
      rewardUp: { costItems: [[TICKET, 1]] },
      exchange: [{ ...price, num: 1 }],
    }),
  );
  // Only the level is told; what has been claimed or exchanged is absent and must read as nothing
  // done yet.
  advance('carnival', { lvl: 1 });
  const tiers = [[true, false]];
  expect(model.getActivityByType(type.carnival)!.getList()).toEqual([[false], tiers, false, [true], true]);
});

// A limit of 0 closes the row for itemExchange but not for dropItemExchange, and a missing limit
// leaves it open. The empty costItems keep the price from deciding the outcome.
test.each([
  ['itemExchange', 0, false],
  ['itemExchange', undefined, true],
  ['dropItemExchange', 0, true],
] as const)('a row of %s with the limit %s has a dot: %s', (kind, num, hasDot) => {
  list(offer(kind, { exchange: [{ items: [], costItems: [], num }] }));
  expect(model.getActivityByType(type[kind])!.check()).toBe(hasDot);
});

test.each([
  ['twoWeekTurnTable', 0, false],
  ['twoWeekTurnTable', undefined, true],
  ['carnival', 0, false],
  ['carnival', undefined, true],
] as const)('in the exchange of %s a row with the limit %s has a dot: %s', (kind, num, hasDot) => {
  useTables({ t_item: { [TICKET]: {} } });
  const price = { costItemId: TICKET, rewardUp: { costItems: [[TICKET, 1]] } };
  const exchange = [{ items: [[TICKET, 1]], costItems: [], num }];
  list(offer(kind, { ...price, tasks: [], challenge: [], reward: [], exchange }));
  advance(kind, {});
  const dots: unknown[] = model.getActivityByType(type[kind])!.getList();
  // The sections differ in shape, so they are flattened one level first. The cases with limit 0
  // show that nothing else in these offers lights a dot.
  expect(dots.flat().includes(true)).toBe(hasDot);
});

test('what progress finishes leaves the lists at once, and other progress leaves them alone', () => {
  list(offer('firstRecharge'), offer('rechargeDays', { paras: [1], itemsArr: [] }, { days: 3 }));
  let told = 0;
  // Replaces the empty function that list has set, so that only calls caused by progress are
  // counted.
  model.tellLists = () => {
    told++;
  };
  advance('rechargeDays', []);
  expect(told).toBe(0);
  advance('firstRecharge', 1);
  expect(told).toBe(1);
});

test('one activity that cannot be read leaves the others alone, when it comes and when it changes', () => {
  const report = vi.spyOn(faults, 'report').mockReturnValue();
  const readable = offer('rechargeDays', { paras: [1], itemsArr: [] });
  const broken = offer('goldPass', { paras: 'soon' });
  // This one would fail only later, with the player's first progress.
  const empty = offer('carnival', { tasks: [], challenge: [] });
  // The wrong paras, the null activity and the incomplete carnival make three reports; the other
  // two offers are listed.
  list(offer('lvGift'), broken, { [activity]: null }, empty, readable);
  const listed = () => model.activities.map((one) => one.type);
  expect([listed(), report.mock.calls.length]).toEqual([[type.lvGift, type.rechargeDays], 3]);
  // The empty entry and the null paras add two reports, five in all. rechargeDays keeps its former
  // data and can still be asked, while lvGift takes its new data.
  game.push(cmdID.getListByTypeArr, [
    {},
    offer('rechargeDays', { paras: null }),
    offer('lvGift', { new: 1 }),
  ]);
  expect(model.getActivityByType(type.rechargeDays)!.isFinish()).toBe(false);
  expect(model.getActivityByType(type.lvGift)!.actData).toEqual({ new: 1 });
  expect(report).toHaveBeenCalledTimes(5);
});

test("the week's end stays where it is while the shop's data grows older", () => {
  list(offer('weekLimitShop', { exchange: [] }, { leftTime: HOUR }));
  // The time left counts from the moment the data arrived, so the end does not move with the
  // clock. The same hour told a minute later ends a minute later.
  const end = newDate().getTime() + HOUR;
  const weekEnd = () => model.getActivityByType(type.weekLimitShop)!.showData.weekEnd;
  clock.now += MINUTE;
  expect(weekEnd()).toBe(end);
  game.push(cmdID.getInfo, offer('weekLimitShop', { exchange: [] }, { leftTime: HOUR }));
  expect(weekEnd()).toBe(end + MINUTE);
  clock.now += MINUTE;
  vi.spyOn(faults, 'report').mockReturnValueOnce();
  // An unreadable update is dropped as a whole, so its time left does not count either.
  game.push(cmdID.getInfo, offer('weekLimitShop', { exchange: null }, { leftTime: HOUR }));
  expect(weekEnd()).toBe(end + MINUTE);
});

test('a claim in an activity that has left the list is refused without a request', () => {
  list(offer('lvGift'));
  // The empty push removes lvGift, so the claim finds no activity: the player gets a message and
  // nothing is sent.
  list();
  doCmd(cmdID.receive, { id: type.lvGift });
  expect([game.sent, game.said]).toEqual([[], [[code.activitiesEnd]]]);
});

// The old price is price * usual / cost: 25 * 60 / 30 is 50, and 25 * 100 / 30 is 83.3, which goes
// up to 84. On the way down 12.9 counts as 12, giving 60 where 12.9 itself would give 64.5. The
// last case must give exactly 128, which a small floating-point loss would turn into 127.
test.each([
  ['up', 25, 60, 30, 50],
  ['up', 25, 100, 30, 84],
  ['down', 12.9, 30, 6, 60],
  ['down', 98, 128, 98, 128],
] as const)(
  'rounded %s, a price of %d with a usual one of %d at a cost of %d',
  (way, price, usual, cost, old) => {
    expect(Scaling[way](price, usual, cost)).toBe(old);
  },
);

/*
 * Sends mercenaries out from a fresh camp and checks what comes back: boxes, extras, compensation,
 * and a new list. The clock moves only when a test moves it, and the chance of success is replaced
 * by a fixed outcome. Some tests reach into the stored camp, where the live offers and journey
 * are; record reads the copy that the client sees.
 */
import { beforeEach, expect, test } from 'vitest';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { cmdID } from '../../../src/defs/models/employEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { EmployData, Expedition } from '../../../src/rules/mercenaries';
import { MASTER } from '../../players/guests';
import { serverTime } from '../../services/serverDay';
import { type Guest, Playground } from '../../testing/Playground';
import { refusalOf } from '../../testing/refusalOf';

const { employData } = dsConsts.UserEntity;

let ground: Playground;
let anna: Guest;

const record = () => anna.player.user[employData] as EmployData;
/**
 * Gives the name of the refusal, or undefined when the request went through.
 */
const pick = (idx: number) => refusalOf(() => anna.ask('a_employ_reward', { idx }));
const feedback = () => refusalOf(() => anna.ask('a_employ_feedback'));

function hire(succ: boolean): Expedition {
  anna.ask('a_employ_employ', { idx: 0 });
  // Luck was decided on setting out, so the outcome is overwritten in the stored journey. The
  // known extras can then be counted exactly.
  Object.assign((anna.player.state.more.mercenaries as { journey: object }).journey, {
    succ,
    extItems: { 2003: 7 },
  });
  // Brings the record up to date, as the journey was changed outside a request.
  anna.player.settle();
  return record().eper!;
}

function comeHome({ leftTime }: Expedition): void {
  // leftTime is in seconds and the clock in milliseconds. Running the schedule then sends the
  // message that the mercenary is back.
  ground.now += leftTime * 1000;
  ground.game.schedule.runDue();
}

beforeEach(() => {
  ground = new Playground(serverTime('2027-01-04T10:00'));
  anna = ground.join(MASTER);
  // The first report fills the empty hall; without it there would be no offer at place 0.
  anna.ask('a_employ_getInfo');
});

test.each([
  [2, false],
  [3, true],
])('a success gives %i boxes and its extras once, and nothing early', (picks, hasCard) => {
  if (hasCard) anna.ask('a_user_buyMonthlyOrWeekCard', { cardId: 0 });
  const journey = hire(true);
  const extras = anna.player.count(2003);
  // While the mercenary is away, neither a box nor a second hiring is allowed.
  expect([pick(0), refusalOf(() => anna.ask('a_employ_employ', { idx: 1 }))]).toEqual([
    'haveExplore',
    'haveExplore',
  ]);
  comeHome(journey);
  expect(anna.heard.at(-1)?.[0]).toBe(cmdID.getEmployData);
  anna.ask('a_employ_getExtItems');
  // Compensation is refused after a success, and a box opens once.
  expect([feedback(), pick(0), pick(0)]).toEqual(['paramsError', undefined, 'noRepeatReward']);
  for (let box = 1; box < picks; box++) expect(pick(box)).toBeUndefined();
  // The last allowed pick closes the journey, so the next one finds none. The extras were asked
  // for by hand and come up again at the closing, yet 7 arrive and not 14.
  expect([record().eper, pick(5), anna.player.count(2003) - extras]).toEqual([undefined, 'noExplore', 7]);
});

test('a failure pays twice the wages, once', () => {
  const journey = hire(false);
  const coin = journey.diamond > 0 ? item.diamond : item.gold;
  // Read after the wages were paid, so the difference below is the compensation alone.
  const before = anna.player.count(coin);
  comeHome(journey);
  expect([pick(0), feedback(), feedback()]).toEqual(['exploreLose', undefined, 'noExplore']);
  expect(anna.player.count(coin) - before).toBe(2 * (journey.diamond || journey.gold));
});

test('a renewal costs diamonds only before its time', () => {
  const priceNow = (): number => {
    const before = anna.player.count(item.diamond);
    anna.ask('a_employ_refresh');
    return before - anna.player.count(item.diamond);
  };
  // The list was made a moment ago in beforeEach, so this renewal is early and has its price.
  expect(priceNow()).toBe(50);
  ground.now += record().leftRefreshTm * 1000;
  expect(priceNow()).toBe(0);
});

test('the best mercenaries stay until the player asks for others', () => {
  const heroes = () => record().eplist.map(({ hero }) => hero);
  // The live list, not the copy in the record. It stays valid until a renewal puts a new array in
  // its place.
  const offers = (anna.player.state.more.mercenaries as { offers: EmployData['eplist'] }).offers;
  const waitFor = (id: number): number => {
    offers[1].id = id;
    // Three hours are longer than a list lasts, so only an offer of the highest tier can hold it.
    ground.now += 3 * 3600 * 1000;
    anna.ask('a_employ_getInfo');
    return record().leftRefreshTm;
  };
  const before = heroes();
  // 0 seconds left and the same heroes: the list is due, but kept.
  expect([waitFor(5), heroes()]).toEqual([0, before]);
  expect(waitFor(4)).toBeGreaterThan(0);
  expect(heroes()).not.toEqual(before);
});

test('whoever is hired has left the hall, and nobody stands there twice', () => {
  for (let hire = 0; hire < 50; hire++) {
    anna.ask('a_employ_employ', { idx: hire % 4 });
    const { eper, eplist } = record();
    // The set drops duplicates, so its size is right only if the traveller and those in the hall
    // all differ.
    expect(new Set([eper!.hero, ...eplist.map(({ hero }) => hero)]).size).toBe(eplist.length + 1);
    // Clears the way for the next hiring, which would otherwise be refused.
    delete (anna.player.state.more.mercenaries as { journey?: object }).journey;
  }
});

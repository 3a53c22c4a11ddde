import { beforeEach, expect, test } from 'vitest';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { ChestStatus } from '../../../src/defs/protocol/battleMessages';
import { Random } from '../../../src/platform/clock/random';
import type { Player } from '../../players/Player';
import { Players } from '../../players/Players';
import { hourOf } from '../../services/serverDay';
import { features } from '..';
import { city } from './city';
import type { BattleAnswers, Call } from '../Feature';
import { treasure } from './treasure';

const SATURDAY = Date.UTC(2026, 11, 26);
const SUNDAY = Date.UTC(2026, 11, 27);
const GODDESS = 18;
const HERO = { id: 1, x: 600.4, y: 2300, dir: 0 };
const TO_CITY = { mapType: 1000, posArr: [HERO] };

type News = [to: string, message: string, value: unknown];

let players: Players;
let news: News[];
let timers: (() => unknown)[];
let now: number;
let anna: Player;
let ben: Player;

beforeEach(() => {
  players = new Players(new Random(1), features);
  news = [];
  timers = [];
  now = hourOf(SATURDAY, GODDESS);
  [anna, ben] = [1001, 1002].map((account) => players.create(account, 1, now));
  for (const player of [anna, ben]) player.settle();
});

const nameOf = (player: Player): string => (player === anna ? 'anna' : 'ben');

function callOf(player: Player): Call {
  return {
    player,
    players,
    now,
    random: new Random(2),
    openedAt: SATURDAY,
    practice: true,
    push: (command, value) => void news.push([nameOf(player), command, value]),
    tell(isMeant, command, value) {
      for (const one of [anna, ben]) if (isMeant(one)) news.push([nameOf(one), command, value]);
    },
    quiet() {},
    later: (_ms, run) => void timers.push(() => run(callOf(player))),
  } as Call;
}

const say = (player: Player, message: keyof BattleAnswers, data: object = {}): unknown =>
  ({ ...city.battle, ...treasure.battle })[message]!(callOf(player), data as Record<string, unknown>);

interface Arrival {
  userList: { id: number }[];
  chestList: { id: number; status: number }[];
}
const enter = (player: Player): Arrival => say(player, 'syncEnter', TO_CITY) as Arrival;

/** What was told since the last look, without its values. */
const heard = (): string[] => news.splice(0).map(([to, message]) => `${to} ${message}`);

test('those who are in the city see each other come, walk and leave, however they leave', () => {
  expect(enter(anna).userList).toEqual([]);
  heard();
  expect(enter(ben).userList).toMatchObject([{ id: anna.id, posArr: [{ ...HERO, x: 600 }] }]);
  expect(heard()).toEqual(['anna syncEnter', 'ben syncSelf']);
  say(ben, 'syncPos', { id: anna.id, posArr: [{ ...HERO, x: 900 }] });
  expect(news.splice(0)).toMatchObject([['anna', 'syncPos', { id: ben.id, posArr: [{ x: 900 }] }]]);
  city.left!(callOf(ben));
  say(ben, 'syncPos', { posArr: [HERO] });
  expect(heard()).toEqual(['anna syncLeave']);
});

test('strollers are people of the server who are not there', () => {
  enter(anna);
  const { v } = say(anna, 'fakeUser') as { v: { 1: { 1: { 1: number } }[] } };
  const ids = v[1].map((stroller) => stroller[1][1]);
  expect([ids.length, new Set(ids).size, ids.includes(anna.id)]).toEqual([12, 12, false]);
});

test.each([
  ['before the goddess comes', hourOf(SATURDAY, GODDESS) - 1, 0],
  ['while she is there', hourOf(SATURDAY, GODDESS), 6],
  ['on Sundays', hourOf(SUNDAY, GODDESS), 0],
])('chests %s', (_name, time, count) => {
  now = time;
  expect(enter(anna).chestList).toHaveLength(count);
});

test('a chest belongs to whoever opens it in peace, nine times a day', () => {
  const [{ id: chestId }] = enter(anna).chestList;
  enter(ben);
  const wait = (): void => timers.splice(0).forEach((run) => run());
  const gold = (): number => anna.count(item.gold);
  const poor = gold();

  say(ben, 'pickChest', { chestId });
  news = [];
  say(anna, 'pickChest', { chestId });
  expect(news).toMatchObject([['anna', 'syncChestProfile', { ownerId: ben.id }]]);
  city.left!(callOf(ben));
  wait();
  say(anna, 'pickChest', { chestId });
  say(anna, 'unpickChest', { chestId });
  wait();
  expect(gold()).toBe(poor);

  for (let picked = 0; picked < 12; picked++) {
    timers = [];
    const chest = enter(ben).chestList.find(({ status }) => status === ChestStatus.free)!;
    say(anna, 'pickChest', { chestId: chest.id });
    wait();
  }
  const counts = news.filter(([to, message]) => to === 'anna' && message === 'syncSelf');
  expect(counts.at(-1)![2]).toEqual({ pickedNum: 9, pickMax: 9 });
  expect(gold()).toBeGreaterThan(poor);
});

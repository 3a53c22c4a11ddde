/*
 * Tests the hooks of a feature with an invented one, the lamp, which is added to the real features
 * of a running server. The lamp writes down each call it gets, and the tests move the clock, send
 * requests and read those notes. They cover new days and weeks, login data, hero properties,
 * invented players, and deeds that are counted or undone.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { heroPropKey } from '../../src/defs/enums/heroes';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { cTaskTypeKey } from '../../src/defs/enums/tasks';
import { cmdID as timeCommand } from '../../src/defs/models/timeEntity';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { features } from '.';
import { timesDone } from '../players/countDeeds';
import type { Deeds } from '../players/Deed';
import { neighbours } from '../players/neighbours';
import type { Player } from '../players/Player';
import { whole } from '../services/input';
import { refuse } from '../services/refuse';
import { serverTime, timeText } from '../services/serverDay';
import { SERVERS } from '../services/servers';
import { PlainLink } from '../testing/PlainLink';
import { type RunningGame, startGame } from '../testing/startGame';
import { spending } from './bag/spending';
import { dailyKeepsake, type Feature, keepsake } from './Feature';
import { recordOf } from './task/taskRecord';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const login = dsConsts.LoginData;
const time = dsConsts.OpenTimeData;

const lampOf = keepsake('lamp', () => ({ level: 0, turns: [] as string[], rubbed: 0 }));
/**
 * Begins anew each day, which is what lets a rub succeed again on Sunday.
 */
const rubsToday = dailyKeepsake('lampToday', () => ({ count: 0 }));
const deeds = { rubbing: { task: cTaskTypeKey.chat } } satisfies Deeds;

/** A made-up feature that uses every hook, on a route that only the account service knows. */
const lamp: Feature = {
  deeds,
  newDay: ({ player }) => void lampOf(player).turns.push('day'),
  newWeek: ({ player }) => void lampOf(player).turns.push('week'),
  loginData: ({ player }) => ({ [login.sdkData]: lampOf(player).turns }),
  // Each lamp level adds 100 attack, a round figure that the tests can look for.
  properties: (player) => [[heroPropKey.attackTemp, 100 * lampOf(player).level]],
  // Gives an invented player a lamp as high as his own level.
  career: (player, { level }) => void (lampOf(player).level = level),
  counted: ({ player }, steps) => void (lampOf(player).rubbed += steps.get(deeds.rubbing) ?? 0),
  answers: {
    // The refusal comes last on purpose: by then the price is paid, the deed done and the level
    // raised, so a third rub on one day shows whether all of that is undone.
    h_serverInfo_getServerList({ player, now }, { idx: price }) {
      player.pay([[item.diamond, whole(price)]]);
      player.did(deeds.rubbing);
      lampOf(player).level++;
      if (++rubsToday(player, now).count > 2) refuse('noFrequency');
    },
  },
};

let game: RunningGame;
let link: PlainLink;
let player: Player;
let entered: unknown;

/**
 * Returns the refusal code, or undefined when the rub was granted.
 */
const rub = async (price: number) => (await link.ask('h_serverInfo_getServerList', { idx: price })).m;

/**
 * Moves the server's clock and then lets it beat, so that it notices the new time.
 */
async function goTo(text: string): Promise<void> {
  game.services.clock.set(serverTime(text));
  await link.beat();
}

beforeEach(async () => {
  // Starts late on a Saturday, one hour before a new day and 25 hours before a new week.
  game = await startGame({ features: [...features, lamp], startAt: serverTime('2027-01-02T23:00') });
  link = await PlainLink.open(game.port, game.services, 'mo');
  entered = (await link.enter()).v;
  player = game.services.players.find(1001, SERVERS)!;
});

afterEach(() => game.stop());

test('days and weeks begin once each: before the login record, or while the player is online', async () => {
  expect(entered).toMatchObject({ [login.sdkData]: ['week', 'day'] });
  // The login record is the very first frame, so the hooks had run before anything was sent.
  expect(link.frames[0].res.v).toBe(entered);
  // Only the two midnights count: Sunday brings a day, Monday a week and then a day. The other two
  // times bring nothing.
  for (const text of ['2027-01-02T23:59', '2027-01-03T00:00', '2027-01-03T23:00', '2027-01-04T00:00']) {
    await goTo(text);
  }
  // Entering again on the same day must add neither a turn nor a login day.
  await link.enter();
  expect([lampOf(player).turns, player.user[user.loginDays]]).toEqual([
    ['week', 'day', 'day', 'week', 'day'],
    3,
  ]);
});

test('each day brings its calendar, and the guild war lies on the Sunday of its week', async () => {
  await goTo('2027-01-03T00:00');
  await goTo('2027-01-04T00:00');
  // The first calendar comes with the login record, the later ones are pushed at each midnight.
  const pushed = link.frames.filter(({ cmd }) => cmd === timeCommand.getOpenTimeData).map(({ res }) => res.v);
  const calendars = [(entered as Record<number, unknown>)[login.openTime], ...pushed] as Record<
    number,
    number
  >[];
  expect(
    calendars.map((one) => [one[time.fishOpenTime], one[time.guildBattleOpenTime]].map(timeText)),
  ).toEqual([
    ['2027-01-02T19:00', '2027-01-03T20:00'],
    ['2027-01-03T19:00', '2027-01-03T20:00'],
    ['2027-01-04T19:00', '2027-01-10T20:00'],
  ]);
});

test('what a feature adds shows in the heroes of the player and of his neighbours', async () => {
  const attackOf = ({ state }: Player): number => state.heroes[0][hero.propArr][heroPropKey.attackTemp];
  const [attack, combat] = [attackOf(player), player.user[user.combat]];
  await rub(1);
  // One rub raises the lamp by one level, and thus attack by 100.
  expect(attackOf(player)).toBe(attack + 100);
  expect(player.user[user.combat]).toBeGreaterThan(combat);
  const neighbour = neighbours(game.services.players, SERVERS, game.services.clock.now()).at(-1)!;
  // The neighbour never rubbed a lamp; his attack comes from the level his career gave him.
  expect(attackOf(neighbour)).toBeGreaterThanOrEqual(100 * neighbour.user[user.lvl]);
});

test('deeds and spending are counted by day and in all, those of a refused request not', async () => {
  expect([await rub(1), await rub(2), await rub(4)]).toEqual([undefined, undefined, expect.any(Number)]);
  await link.ask('a_user_heartbeat');
  // Two rubs were granted, so the third has left no trace among the deeds.
  expect(lampOf(player).rubbed).toBe(2);
  expect(
    Object.values(recordOf(player)[dsConsts.TaskEntity.dailyTasks]).filter(([done]) => done),
  ).toHaveLength(2);
  await goTo('2027-01-03T08:00');
  expect(await rub(8)).toBe(undefined);
  const [saturday, sunday] = ['2027-01-02T23:30', '2027-01-03T09:00'].map(serverTime);
  const spent = (from?: number, until?: number) => timesDone(player, spending.diamondsSpent, from, until);
  // In all 1 + 2 + 8 = 11 diamonds, of which 3 on Saturday and 8 on Sunday. The 4 of the refused
  // rub are missing from each sum.
  expect([spent(), spent(saturday, saturday), spent(sunday)]).toEqual([11, 3, 8]);
});

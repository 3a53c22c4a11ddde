/*
 * Checks that a player and the timers recover when the clock has run ahead and is then set back.
 * The tests with a player let him act at `AHEAD`, enter again at `TODAY`, and look at what he is
 * refused, given or still waiting for. They share `ground` and `anna`, which are made afresh
 * before each test; the last test needs neither and drives a `Schedule` by hand.
 */
import { beforeEach, expect, test } from 'vitest';
import { activityId } from '../../content/activities/calendar';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { iface } from '../../src/defs/protocol/iface';
import type { Route } from '../../src/defs/protocol/routeArgs';
import { Random } from '../../src/platform/clock/random';
import { features } from '../features';
import { Schedule } from '../services/Schedule';
import { daysLater, serverTime } from '../services/serverDay';
import { enter, strike } from '../testing/fighting';
import { type Guest, Playground } from '../testing/Playground';
import { refusalOf } from '../testing/refusalOf';
import { MASTER } from './guests';
import { turnDay } from './turnDay';

const user = dsConsts.UserEntity;
const mail = dsConsts.MailEntity;

const TODAY = serverTime('2027-01-06T12:30');
/**
 * Nine weeks after `TODAY`, at the same hour of the same weekday.
 */
const AHEAD = serverTime('2027-03-10T12:30');
const BOSS = 220_012;

let ground: Playground;
let anna: Guest;

/**
 * Moves the clock first and then enters as a player does: `turnDay` comes before the `entered`
 * steps of the features, so these find the day already begun.
 */
function enterAt(time: number): void {
  ground.now = time;
  for (const run of [turnDay, ...features.flatMap(({ entered = [] }) => entered)])
    ground.game.actFor(anna.player, run);
}

beforeEach(() => {
  ground = new Playground(TODAY);
  anna = ground.join(MASTER);
  enterAt(TODAY);
});

const mails = (): Record<number, unknown>[] => anna.ask('a_mail_getList') as Record<number, unknown>[];

test('after a clock that was ahead nothing is given twice, no wait lasts, and the next midnight counts', () => {
  const loginDays = (): number => anna.player.user[user.loginDays];
  const daily = (['a_user_signReward', 'a_user_getAddToHomeReward'] as const).map(
    (route) => () => refusalOf(() => anna.ask(route)),
  );
  enterAt(AHEAD);
  expect(daily.map((ask) => ask())).toEqual([undefined, undefined]);
  anna.ask('a_arena_getInfo');
  const guildId = Number(ground.game.act(({ game }) => game.world.records.keys('guild')[0]));
  anna.ask('a_guild_joinGuild', { guildId });
  anna.ask('a_guild_exitGuild');
  strike(anna, enter(anna, { id: BOSS }), 1);
  const before = [loginDays(), mails().length];

  // The last update now lies in the future, so `turnDay` takes its way back, which counts no login
  // day and begins no new day.
  enterAt(TODAY + 1000);
  expect([loginDays(), mails().length]).toEqual(before);
  expect(daily.map((ask) => ask())).toEqual(['todayHasSigned', 'hasReceivedReward']);
  expect(refusalOf(() => anna.ask('a_guild_joinGuild', { guildId }))).toBeUndefined();
  expect(enter(anna, { id: BOSS })).toBeDefined();

  enterAt(daysLater(TODAY, 1));
  expect(loginDays()).toBe(before[0] + 1);
  expect(daily.map((ask) => ask())).toEqual([undefined, undefined]);
  expect(mails().filter((one) => one[mail.title] === '排名奖励')).toHaveLength(1);
});

test('whoever registered while the clock was ahead gets the gifts of his first days once', () => {
  const claim = () =>
    (['lvGift', 'sevenLogin'] as const).map((kind) =>
      refusalOf(() => anna.ask('a_activity_receive', { activityId: activityId(kind), index: 0 })),
    );
  ground.now = AHEAD;
  anna = ground.join({ ...MASTER, isRich: false });
  enterAt(AHEAD);
  expect(claim()).toEqual([undefined, undefined]);
  // The first round brings the future day of registration back, the second is an ordinary new day;
  // neither may open the first gifts again.
  for (const time of [TODAY, daysLater(TODAY, 1)]) {
    enterAt(time);
    expect(claim()).toEqual(['hasReceivedReward', 'hasReceivedReward']);
  }
});

/** Ends of what was bought may lie ahead. */
const ENDS = new RegExp(
  `^(user\\.(${user.buff}|${user.medalData})|more\\.(mailbox|fightLogs|cardMornings|unpaidMornings|owedLetters))\\.`,
);

test('no feature keeps a player waiting for a time that he has seen before', () => {
  enterAt(AHEAD);
  const random = new Random(1);
  const values = [0, 1, 2, 3, '0_0', '1_0', 'Moon', [1], 6501];
  for (const route of features.flatMap(({ answers = {} }) => Object.keys(answers) as Route[])) {
    const names = Object.keys((iface as Record<string, unknown>)[`${route}_args`] ?? {});
    for (let tries = names.length > 0 ? 10 : 1; tries > 0; tries--) {
      refusalOf(() => anna.ask(route, Object.fromEntries(names.map((name) => [name, random.pick(values)]))));
    }
  }
  // Lists numbers between the present and a day after `AHEAD`, each with its path, and looks at
  // keys as well as values. A value 5 under `user`, `7` would read `user.7.5`, so a time matches
  // later only if it stands unchanged in the same place.
  const later = (value: unknown, path = ''): string[] => {
    if (typeof value === 'object')
      return Object.entries(value ?? {}).flatMap(([key, one]) => [
        ...later(Number(key), `${path}${key}`),
        ...later(one, `${path}${key}.`),
      ]);
    return Number(value) > ground.now && Number(value) <= daysLater(AHEAD, 1) && !ENDS.test(path)
      ? [`${path}${Number(value)}`]
      : [];
  };
  // The clock goes back before the times are listed, or those between `TODAY` and `AHEAD` would be
  // missed.
  ground.now = TODAY;
  const seen = new Set(later(anna.player.state));
  // Without enough times found, the last check would pass on an empty list.
  expect(seen.size).toBeGreaterThan(40);
  enterAt(TODAY);
  expect(later(anna.player.state).filter((time) => seen.has(time))).toEqual([]);
});

test('timers go back with the clock', () => {
  let now = AHEAD;
  const schedule = new Schedule(() => now);
  const runs: number[] = [];
  schedule.after(1000, () => runs.push(now));
  now = TODAY;
  schedule.runDue();
  now += 1000;
  schedule.runDue();
  // One entry means that the first `runDue` ran nothing: the timer neither fires at once nor waits
  // for `AHEAD`, but lasts its full second from the new time.
  expect(runs).toEqual([TODAY + 1000]);
});

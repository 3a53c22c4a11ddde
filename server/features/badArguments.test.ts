/*
 * Sends malformed arguments to each route that the features answer, and checks that no request
 * ends in an internal error, that a refused one leaves player and guild as they were, and that an
 * accepted one leaves sound numbers. The setup prepares one game, player and guild for all routes
 * and keeps their state as JSON; probe compares against it after each request and puts it back
 * where something has changed. For each route the test looks for arguments that succeed, then
 * spoils one at a time while the others stay as they are.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { activityId } from '../../content/activities/calendar';
import { rowsOf } from '../../content/data';
import { ENVELOPES } from '../../content/tables/chests';
import { pieceId } from '../../content/tables/equip';
import { chatChannelTypeKey } from '../../src/defs/enums/chat';
import { equipTypeKey } from '../../src/defs/enums/equipment';
import { guildPostKey } from '../../src/defs/enums/guild';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { iface } from '../../src/defs/protocol/iface';
import type { Route } from '../../src/defs/protocol/routeArgs';
import { id_c_msgCode as code } from '../../src/defs/tables/rowIds';
import { Random } from '../../src/platform/clock/random';
import { isPiece } from '../players/goods';
import { features } from '.';
import type { Player } from '../players/Player';
import { serverTime } from '../services/serverDay';
import { SERVERS } from '../services/servers';
import { PlainLink } from '../testing/PlainLink';
import { type RunningGame, startGame } from '../testing/startGame';
import { findGuild, type Guild, guilds, newMember } from './guild/guilds';
import { openGuild, sendEnvelope } from './guild/upkeep';
import { recordOf } from './task/taskRecord';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const task = dsConsts.TaskEntity;

const GARDEN = 6501;
const GUILD_BOSS = 700_001;
/**
 * For arguments without a row in likely. Repeated entries are likelier to be drawn: 1 fills three
 * of the eight places.
 */
const ANYTHING = [0, 0, 1, 1, 1, 2, 3, [1]];

/**
 * These are JSON texts, not values. 1e15 is still a safe integer, 1e99 is finite but far beyond
 * them.
 */
const NUMBERS = ['-1', '0', '0.5', '1e15', '1e99'];
const OTHERS = ['null', 'true', '""', '"1"', '"__proto__"', `"${'x'.repeat(2000)}"`, '[]', '[null]', '{}'];
/**
 * Turning the first into a string or a number throws, since its toString and valueOf are no
 * functions; the second is 6000 lists deep, which strains whatever recurses into it.
 */
const TRAPS = ['{"toString":1,"valueOf":1}', '['.repeat(6000) + ']'.repeat(6000)];

/** What is sent in place of a good value, as JSON: alone, and where that is a list or a map, inside one. */
function badValues(good: unknown): string[] {
  const alone = [...NUMBERS, ...OTHERS, ...TRAPS];
  if (typeof good !== 'object' || good === null) return [...alone, JSON.stringify([good, good])];
  // A map keeps its first key and gets a bad value under it: from {"0":181} come {"0":-1}, {"0":0}
  // and so on.
  if (!Array.isArray(good)) return [...alone, ...alone.map((bad) => `{"${Object.keys(good)[0]}":${bad}}`)];
  // A list is also sent doubled, so that [7] becomes [7,7] and the same id comes twice in one
  // request.
  return [...alone, ...alone.map((bad) => `[${bad}]`), JSON.stringify([...good, ...good])];
}

/** Tries for arguments with which a route succeeds, so that a bad one gets as far as it can. */
const GUESSES = 60;

let game: RunningGame;
let link: PlainLink;
let player: Player;
let start: string;
let guildId: number;
let guildAtStart: string;
let now = serverTime('2027-01-06T12:30');
/**
 * Values that may be good, by the name of the argument. With a row here, a route that takes other ids is tested more
 * deeply.
 */
let likely: Readonly<Record<string, readonly unknown[]>>;
/** The fields of the player's record that hold a number. */
let counters: string[];

const guildNow = (): string => JSON.stringify(guilds.find(game.services.game, guildId));

/** Makes the player the chairman of a guild that has something for every route. */
async function foundGuild(): Promise<{ memberId: number; applicantId: number }> {
  await link.ask('a_guild_establishGuild', { name: 'Sun' });
  guildId = findGuild(game.services.game, player.id)!.id;
  return game.services.game.act((action) => {
    const [memberId, applicantId] = [2001, 2002].map((account) => action.players.create(account, 1, now).id);
    const guild = openGuild(action, guildId);
    guild.members[memberId] = newMember(guildPostKey.rankFile);
    Object.assign(guild, {
      level: 15,
      applicants: [applicantId],
      warehouse: { 1: [18, 1] },
      envelopes: [],
      lastNumber: 0,
    });
    guild.day.vitality = guild.day.welfare = guild.week.vitality = 100_000;
    sendEnvelope(action, guild, player, ENVELOPES[0]);
    return { memberId, applicantId };
  });
}

beforeAll(async () => {
  game = await startGame({ now: () => now }, 'novice:one,master:two');
  link = await PlainLink.open(game.port, game.services, 'master');
  await link.enter();
  for (const copyId of [GARDEN, 8001]) {
    await link.ask('a_copy_start', { copyId });
    await link.ask('a_copy_end', { copyId, isWin: 1, fightData: { [dsConsts.FightData.star]: 3 } });
  }
  await link.ask('a_copy_start', { copyId: 8002 });
  await link.ask('a_user_puxShare');
  player = game.services.players.find(1002, SERVERS)!;
  const { memberId, applicantId } = await foundGuild();
  await link.ask('a_copy_guildStart', { chapterId: 1, bossId: GUILD_BOSS });
  const heroIds = player.state.heroes.map((record) => record[hero.id]);
  const piece = player.givePiece(pieceId(2, 1, equipTypeKey.weapon, 1));
  // Gives ten of each of the first five items in a table that are no pieces of equipment, so that
  // guesses draw ids which the player holds.
  const owned = (rows: readonly { id: number }[]): number[] => {
    const ids = rows
      .map(({ id }) => id)
      .filter((id) => !isPiece(id))
      .slice(0, 5);
    player.give(ids.map((id) => [id, 10]));
    return ids;
  };
  const tasks = recordOf(player);
  tasks[task.vitality] = tasks[task.wVitality] = 1000;
  // Filling this table also changes the player, as owned gives him items; it has to come before
  // the snapshot in start.
  likely = {
    heroId: [heroIds[0]],
    userId: [player.id],
    warPrintedId: Object.keys(player.user[user.medalData]).slice(0, 2).map(Number),
    capsuleId: rowsOf('t_itemAttribute').map(({ id }) => id),
    elfId: rowsOf('t_elfWaking').map(({ id }) => id),
    heartStuntId: rowsOf('c_heartStunt').map(({ id }) => id),
    starSoulId: [60_102, 60_104, 60_204],
    equipId: [piece],
    equipArr: [[piece]],
    equipIdArr: [[piece]],
    fightArr: [heroIds],
    chestId: owned(rowsOf('t_itemLogic')),
    itemId: owned(rowsOf('t_sellItem')),
    compoundId: rowsOf('c_compound').map(({ id }) => id),
    copyId: [
      GARDEN,
      8002,
      ...rowsOf('t_copy')
        .filter(({ friend }) => friend)
        .slice(0, 1)
        .map(({ id }) => id),
    ],
    taskId: Object.keys(tasks[task.dailyTasks]).map(Number),
    id: [1, rowsOf('c_bossOther')[0].id],
    breakId: owned(rowsOf('t_itemBreak')),
    fightData: [{ [dsConsts.FightData.star]: 3 }],
    channelType: [chatChannelTypeKey.servers],
    name: ['Moon'],
    rechargeId: [1],
    activityId: [activityId('lottery'), activityId('itemExchange')],
    typeArr: [[1]],
    code: ['EMBER2026'],
    nobleLevel: [5],
    content: ['hello'],
    equip: [{ 0: 181 }],
    skill: [{ 0: 181 }],
    guildId: [guildId],
    targetUserId: [memberId],
    tUserId: [applicantId],
    isConsent: [true],
    notice: ['hello'],
    bossId: [1, GUILD_BOSS],
  };
  counters = Object.entries(player.user).flatMap(([field, value]) =>
    typeof value === 'number' ? field : [],
  );
  // The snapshots come last, since whatever the setup changed after them would look like the work
  // of the first request.
  player.settle();
  start = JSON.stringify(player.state);
  guildAtStart = guildNow();
});

afterAll(() => game.stop());

/** Numbers anywhere in a save that JSON would turn into null, and stocks that are no whole numbers from 0. */
function spoiled(): string[] {
  const found: string[] = [];
  JSON.stringify(player.state, (name, value: unknown) => {
    if (typeof value === 'number' && !Number.isFinite(value)) found.push(`${name}: ${value}`);
    return value;
  });
  const { [user.bag]: bag, ...fields } = player.user;
  const stocks = [
    ...Object.entries(bag),
    ...Object.entries(fields).filter(([name]) => counters.includes(name)),
  ];
  for (const [name, count] of stocks) {
    if (!Number.isSafeInteger(count) || (count as number) < 0)
      found.push(`${name}: ${JSON.stringify(count)}`);
  }
  return found;
}

/** Asks from the same state every time, and tells whether the route has succeeded. */
async function probe(route: Route, args: Readonly<Record<string, string>>): Promise<boolean> {
  // The values are JSON already, so the request is pieced together by hand; JSON.stringify would
  // quote them a second time.
  const sent = `{${Object.entries(args)
    .map(([key, json]) => `"${key}":${json}`)
    .join()}}`;
  // Slowly enough for the limit of requests.
  now += 30;
  link.frames.length = 0;
  const { m } = await link.askRaw(route, sent);
  const isChanged = JSON.stringify(player.state) !== start;
  // A reply without m is a success. An internal error is a refusal too, but counts as a fault even
  // if nothing has changed.
  const faults = m === code.systemError ? ['internal error'] : [];
  if (guildNow() !== guildAtStart) {
    if (m !== undefined) faults.push('refused, but the guild changed');
    // Removed first, so that the guild is built anew from the snapshot instead of being kept as
    // the request left it.
    game.services.game.act((action) => {
      guilds.remove(action, guildId);
      guilds.change(action, guildId, () => JSON.parse(guildAtStart) as Guild);
    });
  }
  if (isChanged) {
    faults.push(...(m === undefined ? spoiled() : ['refused, but changed']));
    // Parsed anew each time, so that later requests can't alter the snapshot through shared
    // objects.
    player.state = JSON.parse(start) as Player['state'];
    player.settle();
  }
  // A soft check lets the remaining bad values be tried after a failure. The request is cut for
  // the message, since the nested lists alone take 12,000 characters.
  expect.soft(faults, sent.slice(0, 200)).toEqual([]);
  return m === undefined;
}

const routes = features.flatMap(({ answers = {} }) => Object.keys(answers) as Route[]);

test.each(routes)('%s stands bad arguments', async (route) => {
  // Spying again on the same method yields the same spy, so the calls noted for earlier routes are
  // cleared.
  const errors = vi.spyOn(console, 'error').mockClear();
  const names = Object.entries((iface as Record<string, unknown>)[`${route}_args`] ?? {}) as [
    string,
    string,
  ][];
  // Seeded anew for each route, so that its guesses don't depend on which routes ran before.
  const random = new Random(1);
  let good: Record<string, string> = {};
  for (let guess = 0; guess < (names.length > 0 ? GUESSES : 1); guess++) {
    const pick = (name: string): string => JSON.stringify(random.pick(likely[name] ?? ANYTHING) ?? 1);
    good = Object.fromEntries(names.map(([name, key]) => [key, pick(name)]));
    // If no guess succeeds, the last one stays and the bad values are tried around it.
    if (await probe(route, good)) break;
  }
  for (const [, key] of names) {
    const { [key]: value, ...others } = good;
    await probe(route, others);
    for (const bad of badValues(JSON.parse(value))) await probe(route, { ...others, [key]: bad });
  }
  expect(errors).not.toHaveBeenCalled();
});

/*
 * Plays the story stages through a headless client against a game started anew for each test. The
 * helpers send the same commands as a fight does: fetch a wave, claim its loot, report the wave as
 * won, end the boss fight. Replies are checked together with the player object taken from the
 * running services, so a test sees both what the client is told and what the server keeps.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_msgCode as code } from '../../../src/defs/tables/rowIds';
import type { Player } from '../../players/Player';
import type { CopyRecord } from '../../players/records';
import type { Services } from '../../services/startServices';
import { HeadlessClient } from '../../testing/HeadlessClient';
import { type RunningGame, startGame } from '../../testing/startGame';

const user = dsConsts.UserEntity;
const copy = dsConsts.CopyProgressEntity;
const { copyProgress } = dsConsts.ExCopyProgress;
const FIRST = 100_001;

type Loots = Record<string, [item: number, count: number][]>;

let game: RunningGame;
let services: Services;
let client: HeadlessClient;
let player: Player;

beforeEach(async () => {
  game = await startGame();
  ({ services } = game);
  client = new HeadlessClient(game.port);
  await client.enter('Register', 'mo');
  player = services.players.find(1001, 26)!;
});

afterEach(async () => {
  client.close();
  await game.stop();
});

/**
 * The reply is a list whose first part holds the loot, keyed by the numbers that claim sends back.
 */
const nextWave = async (): Promise<Loots> =>
  ((await client.ask('a_fight_getAndInitNextLoot', { copyId: FIRST })).v as [Loots])[0];
const claim = (uidArr: unknown) => client.ask('a_fight_pickLoot', { uidArr });
const winWave = async () =>
  ((await client.ask('a_copy_updateWinningStreak', { copyId: FIRST })).v as CopyRecord)[copy.winningStreak];
/**
 * A win sends 3 in field 2, which the boss test finds again as the stars of the stage.
 */
const end = (isWin: boolean, copyId = FIRST) =>
  client.ask('a_copy_end', { copyId, isWin, fightData: { 1: isWin, 2: isWin ? 3 : 0 } });

test('the loot of a wave is given once, and a wave that was left comes again', async () => {
  const loots = await nextWave();
  // Nothing was claimed in between, so the same wave has to come back unchanged.
  expect(await nextWave()).toEqual(loots);
  const keys = Object.keys(loots).map(Number);
  const before = player.user[user.gold];
  // Malformed lists are answered with a message in m. Well formed numbers that earn nothing, as in
  // the next check, get an empty object.
  for (const wrong of [undefined, 'all', ['__proto__', null]]) expect(await claim(wrong)).toHaveProperty('m');
  expect(await claim([0, '99'])).toEqual({});
  expect(player.user[user.gold]).toBe(before);
  // Each key is sent twice in one call, yet the gold may grow by the sum of the loot once.
  await claim([...keys, ...keys]);
  const found = Object.values(loots).flatMap((items) => items.filter(([id]) => id === 99));
  const rich = player.user[user.gold];
  expect(rich - before).toBe(found.reduce((sum, [, count]) => sum + count, 0));
  expect(player.user[user.expc]).toBeGreaterThan(0);
  await claim(keys);
  expect(player.user[user.gold]).toBe(rich);
  // After the claim a new wave comes, with other keys.
  expect(Object.keys(await nextWave())).not.toEqual(Object.keys(loots));
});

test('a boss wants waves first; beaten once he opens the next stage, and his loot comes once', async () => {
  expect(await client.ask('a_copy_start', { copyId: FIRST })).toHaveProperty('m', code.bossNotPass);
  // No wave has been fetched yet, so reporting a win counts for nothing. After one fetch the first
  // report makes 1, and the repeated one leaves it at 1.
  expect(await winWave()).toBe(0);
  await nextWave();
  expect([await winWave(), await winWave()]).toEqual([1, 1]);
  expect(await client.ask('a_copy_start', { copyId: FIRST + 1 })).toHaveProperty('m', code.copyNotPass);
  expect(await client.ask('a_copy_normalAward', { copyId: FIRST + 1 })).toHaveProperty('m', code.bossNotPass);

  const poor = player.user[user.gold];
  await client.ask('a_copy_start', { copyId: FIRST });
  const lost = (await end(false)).v as Record<number, CopyRecord>;
  // A defeat opens no further stage and pays no gold.
  expect([Object.keys(lost[copyProgress][copy.copyObj]), player.user[user.gold]]).toEqual([
    [`${FIRST}`],
    poor,
  ]);
  // The fight is over with its first end; a second one, even as a win, finds no fight to finish.
  expect(await end(true)).toHaveProperty('m', code.abnormalData);

  await client.ask('a_copy_start', { copyId: FIRST });
  const won = ((await end(true)).v as Record<number, CopyRecord>)[copyProgress];
  expect([won[copy.winningStreak], won[copy.copyStar]]).toEqual([0, { [FIRST]: 3 }]);
  expect(Object.keys(won[copy.copyObj])).toContain(`${FIRST + 1}`);
  expect(player.user[user.gold]).toBeGreaterThan(poor);
  expect(await end(true)).toHaveProperty('m', code.abnormalData);
});

test('every monster of a wave is listed', async () => {
  const stage = 100_031;
  player.state.copies[0][copy.copyObj] = { [stage]: 0 };
  const [loots, monsters] = (await client.ask('a_fight_getAndInitNextLoot', { copyId: stage })).v as [
    Loots,
    number[],
  ];
  // Six monsters of two kinds: the list keeps duplicates, one entry for each loot.
  expect([Object.keys(loots).length, monsters.length, new Set(monsters).size]).toEqual([6, 6, 2]);
});

test('a boss comes without waves on the first stages, and to whom an entrust sends there', async () => {
  // Puts the player on a stage with no waves won, reports a wave with isFull set, and tells
  // whether the boss fight then starts.
  const comes = async (stage: number): Promise<boolean> => {
    Object.assign(player.state.copies[0], { [copy.copyObj]: { [stage]: 0 }, [copy.winningStreak]: 0 });
    await client.ask('a_fight_getAndInitNextLoot', { copyId: stage });
    await client.ask('a_copy_updateWinningStreak', { copyId: stage, isFull: 1 });
    return !('m' in (await client.ask('a_copy_start', { copyId: stage })));
  };
  expect([await comes(100_003), await comes(100_004)]).toEqual([true, false]);
  // The reported wave left the streak at 0, so a boss who came did so without waves.
  expect(player.state.copies[0][copy.winningStreak]).toBe(0);
  await client.ask('a_task_ratifyEntrust', { index: 0 });
  // The ratified entrust moves the limit: stage 100004, refused before, now lets its boss come,
  // while 100007 still does not.
  expect([await comes(100_004), await comes(100_006), await comes(100_007)]).toEqual([true, true, false]);
});

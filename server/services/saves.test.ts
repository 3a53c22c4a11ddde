/*
 * Tests what a server makes of its folder of saves when it starts again. Each test begins with a
 * running game in a fresh temporary folder where "mia" and "mo" have entered. Most then call
 * `restart`, which stops the game, lets the test alter files, and starts a new game on the same
 * folder. The results are read from the files, from the services' memory or from what an entering
 * player is answered.
 */
import { spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, type MockInstance, test, vi } from 'vitest';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { id_c_msgCode as code } from '../../src/defs/tables/rowIds';
import type { PlayerState } from '../players/records';
import { PlainLink } from '../testing/PlainLink';
import { type RunningGame, startGame } from '../testing/startGame';
import { serverTime, timeText } from './serverDay';
import type { ServiceOptions } from './startServices';

const user = dsConsts.UserEntity;

let folder: string;
/** The save of "mo", who is the second to register. */
let save: string;
let game: RunningGame;
let errors: MockInstance;

const connect = (name: string): Promise<PlainLink> => PlainLink.open(game.port, game.services, name);
const enter = async (name: string): Promise<number | undefined> => (await (await connect(name)).enter()).m;
const saved = (): PlayerState => JSON.parse(readFileSync(save, 'utf8')) as PlayerState;

/**
 * `meanwhile` runs while no server holds the folder, so the next start is the first to see its
 * changes. If that start fails, `game` is still the stopped one.
 */
async function restart(meanwhile = (): void => {}, options: ServiceOptions = {}): Promise<void> {
  await game.stop();
  meanwhile();
  game = await startGame({ folder, ...options });
}

// The cleared spy matters, because some tests expect that no error was logged, and calls from an
// earlier test would count.
beforeEach(async () => {
  errors = vi
    .spyOn(console, 'error')
    .mockClear()
    .mockImplementation(() => {});
  folder = mkdtempSync(join(tmpdir(), 'saves-'));
  save = join(folder, 'players/26001002.json');
  game = await startGame({ folder });
  // One after the other, since ids go by order: mia gets 1001 and mo 1002, which with server 26
  // makes the file name `26001002`.
  for (const name of ['mia', 'mo']) await enter(name);
});

afterEach(async () => {
  await game.stop();
  rmSync(folder, { recursive: true });
});

test.each(['{"user":{"1":2600', '{}', 'null'])(
  'a damaged save stops its player only: %s',
  async (content) => {
    await restart(() => writeFileSync(save, content));
    expect(errors).toHaveBeenCalledWith(expect.stringContaining(save));
    // The second start finds the damaged file already moved aside. Mo must still be refused then,
    // not begin anew as if he had no save.
    await restart();
    expect([await enter('mia'), await enter('mo')]).toEqual([undefined, code.abnormalData]);
    expect([existsSync(save), readFileSync(`${save}.damaged`, 'utf8')]).toEqual([false, content]);
  },
);

test('a save of an earlier version gets what it lacks', async () => {
  await restart(() => {
    // Taking fields out by destructuring imitates the older save: no achievement level, no
    // enchantments, a single copy. Gold is set to 77 to show that what is there survives.
    const { user: record, heroes, copies, nextPiece } = saved();
    const { [user.achieveLvl]: _level, ...fields } = record;
    const { [dsConsts.HeroEntity.enchantArr]: _enchanted, ...hero } = heroes[0];
    const old = { user: { ...fields, [user.gold]: 77 }, heroes: [hero], copies: [copies[0]], nextPiece };
    writeFileSync(save, JSON.stringify(old));
  });
  expect(await enter('mo')).toBe(undefined);
  const { user: record, state } = game.services.players.find(1002, 26)!;
  expect([record[user.gold], record[user.achieveLvl], state.copies.length > 1]).toEqual([77, 0, true]);
  expect(errors).not.toHaveBeenCalled();
});

test('nobody inherits the player of a lost account', async () => {
  // Only the account's file goes; the player's save still bears 1002, so the next account has to
  // get 1003.
  await restart(() => rmSync(join(folder, 'accounts/1002.json')));
  expect((await game.services.accounts.register('stranger', 'x')).id).toBe(1003);
});

test('a write that fails is tried again, without another change', async () => {
  // A folder in the place of the `.new` file makes writing fail until it is removed. No request
  // follows the change of name, so only a repeated write can bring it into the save.
  await restart(() => mkdirSync(`${save}.new`));
  const link = await connect('mo');
  await link.enter();
  await link.ask('a_user_changeName', { name: 'Moon' });
  await vi.waitFor(() => expect(errors).toHaveBeenCalled());
  await new Promise((done) => setTimeout(done, 100));
  rmSync(`${save}.new`, { recursive: true });
  await vi.waitFor(() => expect(saved().user[user.nickName]).toBe('S26.Moon'), 5000);
});

test('a folder serves one server at a time, and is free again when that has died', async () => {
  await expect(startGame({ folder })).rejects.toThrow('Another server');
  const lockFor = (id: number): void => writeFileSync(join(folder, 'lock'), String(id));
  await expect(restart(() => lockFor(process.ppid))).rejects.toThrow('Another server');
  // `spawnSync` returns after the child has ended, so this id belongs to no running process,
  // unlike that of the parent process above.
  lockFor(spawnSync(process.execPath, ['-v']).pid);
  game = await startGame({ folder });
});

test('the clock starts where it is told, but not before what the saves have seen', async () => {
  const startAt = async (text?: string): Promise<string> => {
    await restart(undefined, { startAt: text === undefined ? undefined : serverTime(text) });
    return timeText(game.services.clock.now());
  };
  expect(await startAt('2100-01-03T20:05')).toBe('2100-01-03T20:05');
  // An earlier start than the saved time is overruled, while a start without any time, as below,
  // follows the real clock.
  expect(await startAt('2099-06-01T08:00')).toBe('2100-01-03T20:05');
  expect(console.log).toHaveBeenCalledWith(expect.stringContaining('2100-01-03T20:05'));
  await startAt();
  expect(Math.abs(game.services.clock.now() - Date.now())).toBeLessThan(1000);
});

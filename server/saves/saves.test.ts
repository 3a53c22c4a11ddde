/*
 * Runs whole servers on a temporary folder and checks what becomes of the saves when they are
 * altered, damaged, moved or cannot be written. Most tests follow one path: the server stops,
 * something happens to the folder, and a server started on the same folder is asked who may play
 * and what he still owns. `folder`, `game` and `errors` are shared and set up anew before each
 * test, with "mia" and "mo" already registered. A running server locks its database, so records
 * are altered only between a stop and the next start. A test may leave its server stopped, but
 * `game` must still take another `stop` at the end.
 */
import {
  copyFileSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { cp } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { ClassicLevel } from 'classic-level';
import { afterEach, beforeEach, expect, type MockInstance, test, vi } from 'vitest';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { userExDataKey } from '../../src/defs/enums/player';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { id_c_msgCode as code } from '../../src/defs/tables/rowIds';
import { features } from '../features';
import type { Feature } from '../features/Feature';
import { foundGuild } from '../features/guild/founding';
import { type Guild, guilds } from '../features/guild/guilds';
import type { PlayerState } from '../players/records';
import { serverTime, timeText } from '../services/serverDay';
import { StartError } from '../services/StartError';
import type { ServiceOptions } from '../services/startServices';
import { PlainLink } from '../testing/PlainLink';
import { type RunningGame, startGame } from '../testing/startGame';
import { editRecord } from './editRecord';
import { openDatabase, SAVES_FOLDER } from './openSaves';

/**
 * These are keys into the `user` part of a player's record: `user.gold` names the field, and
 * `record[user.gold]` is the amount.
 */
const user = dsConsts.UserEntity;
/** The record of "mo", who is the second to register. */
const MO = 'players/26001002';
/** One of the neighbours, whose strength cannot be worked out any more. */
const FEEBLE = 'players/26000005';

let folder: string;
let game: RunningGame;
/**
 * Records set aside are reported through `console.error`, so the number of its calls tells how
 * many reports there were since the test began.
 */
let errors: MockInstance;

/**
 * Reads `game` when it is called, so after a restart it reaches the new server. Links opened
 * before belong to the stopped one.
 */
const connect = (name: string): Promise<PlainLink> => PlainLink.open(game.port, game.services, name);
/**
 * Gives the code with which the server refuses the player, or undefined if it lets him in.
 */
const enter = async (name: string): Promise<number | undefined> => (await (await connect(name)).enter()).m;

/**
 * Gives `meanwhile` the folder while no server holds it, then starts one on what it finds there.
 * Whatever was taken from `game.services` before belongs to the old server and must be fetched
 * again.
 */
async function restart(meanwhile: () => unknown = () => {}, options: ServiceOptions = {}): Promise<void> {
  await game.stop();
  await meanwhile();
  game = await startGame({ folder, ...options });
}

/** Changes the record of a stopped server, also into one that cannot work. */
async function alter<T>(name: string, change: (content: T) => unknown): Promise<void> {
  // The record must exist, since its text is parsed without a check. The other records are not
  // written.
  const { database, rows } = await openDatabase(folder);
  await database.write(new Map([[name, JSON.stringify(change(JSON.parse(rows.get(name)!) as T))]]));
  // Gives the lock back. Without this the next start would be refused as if another server were
  // running.
  await database.close();
}

/** A person mends a record that was set aside. */
async function mend(name: string, missing: object): Promise<void> {
  const said = await editRecord(folder, ['get', `damaged/${name}`]);
  // The answer ends with the path of the file that was written, and that path begins with the
  // folder.
  const file = said.slice(said.indexOf(folder));
  // Putting the record back unmended must fail, which shows that `put` checks the content and that
  // the missing part is what matters.
  await expect(editRecord(folder, ['put', name])).rejects.toThrow('cannot work');
  writeFileSync(file, JSON.stringify({ ...(JSON.parse(readFileSync(file, 'utf8')) as object), ...missing }));
  await editRecord(folder, ['put', name]);
}

beforeEach(async () => {
  // Spying again on a method that is already spied on can give the same spy with its old calls.
  // Tests that count calls exactly need it cleared.
  errors = vi
    .spyOn(console, 'error')
    .mockClear()
    .mockImplementation(() => {});
  folder = mkdtempSync(join(tmpdir(), 'saves-'));
  game = await startGame({ folder });
  // One after the other, because ids are given out in the order of registering: "mia" gets 1001
  // and "mo" 1002, on which `MO` relies.
  for (const name of ['mia', 'mo']) await enter(name);
});

afterEach(async () => {
  // The database has to be closed before its folder is removed.
  await game.stop();
  rmSync(folder, { recursive: true });
});

test('a damaged save stops its player only, until it is mended', async () => {
  let lost: number;
  await restart(() =>
    alter<PlayerState>(MO, ({ nextPiece, ...rest }) => {
      // Kept so that `mend` can put back the very value that was taken out.
      lost = nextPiece;
      return rest;
    }),
  );
  expect(errors).toHaveBeenCalledWith(expect.stringContaining(MO));
  // A further start without any change: the record must still count as damaged, so that "mo" is
  // refused and not given a new player.
  await restart();
  expect([await enter('mia'), await enter('mo')]).toEqual([undefined, code.abnormalData]);
  await restart(() => mend(MO, { nextPiece: lost }));
  expect(await enter('mo')).toBe(undefined);
  expect(game.services.players.find(1002, 26)!.user[user.loginDays]).toBe(1);
});

// Uses a feature that fails for "mo" to make a sound record unusable for a while. Starts with
// `without` set the record aside, and ordinary starts may take it back.
test('a save that the game could not work with is taken back once it can, unless a newer one or several wait', async () => {
  const rowIsGone: Feature = {
    properties({ id }) {
      if (MO.endsWith(String(id))) throw new Error('no such row');
      return [];
    },
  };
  const without = { features: [...features, rowIsGone] };
  const goldOfMo = (): number => game.services.players.find(1002, 26)!.user[user.gold];
  // Writes to the stored record, so it may run only while the server is stopped.
  const giveGold = (gold: number): Promise<void> =>
    alter<PlayerState>(MO, (state) => ({ ...state, user: { ...state.user, [user.gold]: gold } }));
  await restart(() => giveGold(66), without);
  await restart(undefined, without);
  // Two starts failed to use the record, but only the first reports it.
  expect(errors).toHaveBeenCalledTimes(1);
  expect(await enter('mo')).toBe(code.abnormalData);
  // The first of these starts takes the record back. The second shows that it has stayed in its
  // place, still with 66 gold.
  for (let start = 1; start <= 2; start++) await restart();
  expect([await enter('mo'), goldOfMo()]).toEqual([undefined, 66]);

  // Once taken back, the record is no longer listed as damaged. This start then sets it aside
  // again.
  await restart(async () => expect(await editRecord(folder, [])).not.toContain(`damaged/${MO}`), without);
  await restart(async () => {
    await editRecord(folder, ['get', `damaged/${MO}`]);
    await editRecord(folder, ['put', MO]);
    // Now a record with 77 gold stands in the usual place, newer than the one set aside with 66.
    // The newer one must win.
    await giveGold(77);
  });
  expect(goldOfMo()).toBe(77);

  // Sets the record with 77 gold aside too. With several waiting, the ordinary start after it
  // takes none back, and "mo" stays locked out.
  await restart(undefined, without);
  await restart();
  expect(await enter('mo')).toBe(code.abnormalData);
});

test('a save of an earlier version gets what it lacks', async () => {
  await restart(() =>
    alter<PlayerState>(MO, ({ user: record, heroes, copies, nextPiece }) => {
      // Leaves out a field of the player, one of his hero, and all heroes and copies but the
      // first. The 77 gold shows later that this record was completed and not replaced by a fresh
      // one.
      const { [user.achieveLvl]: _level, ...fields } = record;
      const { [dsConsts.HeroEntity.enchantArr]: _enchanted, ...hero } = heroes[0];
      return { user: { ...fields, [user.gold]: 77 }, heroes: [hero], copies: [copies[0]], nextPiece };
    }),
  );
  expect(await enter('mo')).toBe(undefined);
  const { user: record, state } = game.services.players.find(1002, 26)!;
  expect([record[user.gold], record[user.achieveLvl], state.copies.length > 1]).toEqual([77, 0, true]);
  expect(errors).not.toHaveBeenCalled();
});

// Some oddities can be mended on loading, such as missing envelopes or a null among them. Others,
// such as a guild without members, get the record set aside and reported.
test('odd records are set aside by name, and keep nobody else from playing or founding', async () => {
  const guild = 'shared/guild-260003';
  await restart(async () => {
    await alter<{ value: Guild }>(guild, ({ value: { members: _members, ...value }, ...record }) => ({
      ...record,
      value,
    }));
    await alter<{ value: Partial<Guild> }>('shared/guild-260002', (record) => {
      delete record.value.envelopes;
      return record;
    });
    await alter<{ value: Guild }>('shared/guild-260001', ({ value, ...record }) => ({
      ...record,
      value: { ...value, envelopes: [null] },
    }));
    await alter<PlayerState>(FEEBLE, (state) => ({
      ...state,
      user: { ...state.user, [user.heroData]: { 2: null } },
    }));
    await alter<PlayerState>(MO, (state) => ({ ...state, user: { ...state.user, [user.activity]: 5 } }));
    // Without the register, the next guild id has to come from the guilds themselves.
    await editRecord(folder, ['delete', 'shared/guildRegister-26']);
  });
  for (const name of [guild, MO, FEEBLE]) expect(errors).toHaveBeenCalledWith(expect.stringContaining(name));
  expect([await enter('mo'), await enter('mia'), await enter('new')]).toEqual([
    code.abnormalData,
    undefined,
    undefined,
  ]);
  const { game: service } = game.services;
  for (const id of [260001, 260002]) expect(guilds.find(service, id)!.envelopes).not.toContain(null);
  // 260003 is set aside but still counts as taken, so the new guild gets 260003 + 1 = 260004.
  // Otherwise two guilds could share an id.
  expect(service.act((action) => foundGuild(action, 26, 'new').id)).toBe(260004);
  // One report each for the guild without members, "mo" and the neighbour. The two guilds that
  // could be mended cause none.
  expect(errors).toHaveBeenCalledTimes(3);
});

test('nobody inherits the player of a lost account', async () => {
  // Only the account goes, while the player's save stays. If ids were counted from accounts alone,
  // 1001 would be the last, and the stranger would get 1002 and with it the player of "mo".
  // Counting the saves as well makes it 1003.
  await restart(() => editRecord(folder, ['delete', 'accounts/1002']));
  expect((await game.services.accounts.register('stranger', 'x')).id).toBe(1003);
});

test('while nothing can be saved, answers wait; they go out in their order when it works again', async () => {
  const link = await connect('mo');
  await link.enter();
  // Set on the prototype, so that it also reaches the database that the running server opened long
  // before.
  const full = vi.spyOn(ClassicLevel.prototype, 'batch').mockRejectedValue(new Error('disk full'));
  const answers: string[] = [];
  // Both are asked without waiting for an answer, so that two answers are held back at once and
  // their order can be seen.
  const asked = ['1', '2'].map((guideId) =>
    link.ask('a_user_updateGuide', { guideId: Number(guideId) }).then(() => answers.push(guideId)),
  );
  // Registering alone writes nothing. It is `giveKeys` that saves the account and waits until that
  // is stored.
  const registered = game.services.accounts
    .register('late', 'secret')
    .then((account) => game.services.accounts.giveKeys(account))
    .then(() => answers.push('late'));
  // More than one call means that the server has tried again. In spite of that, no answer has gone
  // out and only one error was reported.
  await expect.poll(() => full.mock.calls.length).toBeGreaterThan(1);
  expect([answers, errors.mock.calls.length]).toEqual([[], 1]);
  // Failing to write must not make the server let go of its lock.
  await expect(startGame({ folder })).rejects.toThrow('Another server');
  full.mockRestore();
  await Promise.all([...asked, registered]);
  // Only the two answers on the same link have a fixed order. The registration may finish before,
  // between or after them.
  expect(answers.filter((name) => name !== 'late')).toEqual(['1', '2']);
  await restart();
  expect(game.services.players.find(1002, 26)!.user[user.exData][userExDataKey.guide]).toBe(2);
});

test('of several servers that start together one gets the folder, and it is free again when that has stopped', async () => {
  await expect(startGame({ folder })).rejects.toThrow('Another server');
  await game.stop();
  // `allSettled` waits for the losers too, so no start is still under way when the winners are
  // counted.
  const starts = await Promise.allSettled([1, 2, 3].map(() => startGame({ folder })));
  const started = starts.flatMap((start) => (start.status === 'fulfilled' ? start.value : []));
  expect(started).toHaveLength(1);
  // The winner becomes `game`, so that it is stopped after the test.
  [game] = started;
});

// LevelDB finds its current state through `CURRENT`, so without it the database cannot be opened.
// The other case overwrites the first 500 bytes of a table with zeros and keeps its size.
test.each<[how: string, ending: string, harm: (file: string) => void]>([
  ['lost', 'CURRENT', rmSync],
  ['damaged', '.ldb', (file) => writeFileSync(file, readFileSync(file).fill(0, 0, 500))],
])(
  'with a %s %s file no server starts, until a repair brings the players back',
  async (_how, ending, harm) => {
    const own = join(folder, SAVES_FOLDER);
    const files = join(own, 'database');
    // The second start moves the records from the log into a table.
    await restart();
    // A repair under a running server would change files in use, so it has to be refused.
    await expect(editRecord(folder, ['repair'])).rejects.toThrow('Another server');
    await game.stop();
    const file = readdirSync(files).find((name) => name.endsWith(ending))!;
    harm(join(files, file));
    await expect(startGame({ folder })).rejects.toThrow('npm run record -- repair');
    // What can be opened is left as it is.
    for (let time = 1; time <= 2; time++) expect(await editRecord(folder, ['repair'])).toContain(MO);
    // Exactly one copy: the first repair made it, and the second found the database sound and did
    // nothing. The lock was sound from the start, so there is no copy of it.
    expect(readdirSync(own)).toEqual(['database', 'database-damaged', 'lock']);
    game = await startGame({ folder });
    expect(game.services.players.find(1002, 26)!.user[user.loginDays]).toBe(1);
  },
);

test('no server begins anew beside a later log, whose tables have still to arrive', async () => {
  const files = join(folder, SAVES_FOLDER, 'database');
  // This start moves the records so far into a table. "max", who comes after it, stands in the new
  // log, so that log alone lacks the older players.
  await restart();
  await enter('max');
  await game.stop();
  const late = join(folder, 'late');
  renameSync(files, late);
  mkdirSync(files);
  const log = readdirSync(late).find((name) => name.endsWith('.log'))!;
  // Looks like a folder that is still being copied. Taking it for an empty database would start a
  // new one among files that belong to the old.
  copyFileSync(join(late, log), join(files, log));
  await expect(startGame({ folder })).rejects.toThrow('npm run record -- repair');
  // The refused start must have left nothing behind that spoils the database once all its files
  // are there.
  await cp(late, files, { recursive: true });
  game = await startGame({ folder });
  expect(game.services.players.find(1002, 26)!.user[user.loginDays]).toBe(1);
});

test('saves in files are taken over once and kept unchanged, damaged ones too', async () => {
  const own = join(folder, SAVES_FOLDER);
  await game.stop();
  const { database, rows } = await openDatabase(folder);
  await database.close();
  // Old files are read only while the database is empty, so it has to go first.
  rmSync(own, { recursive: true });
  for (const [name, content] of rows) {
    mkdirSync(dirname(join(folder, name)), { recursive: true });
    if (name !== MO) writeFileSync(join(folder, `${name}.json`), content);
  }
  // Cut off in the middle, so it is no JSON. It must be carried over as it is and keep "mo" out.
  writeFileSync(join(folder, `${MO}.json.damaged`), '{"user":{"1":2600');

  game = await startGame({ folder });
  expect([await enter('mia'), await enter('mo')]).toEqual([undefined, code.abnormalData]);
  const mia = game.services.players.find(1001, 26)!;
  // From here on the database differs from the old files, so reading them a second time would show
  // as lost gold.
  game.services.game.actFor(mia, ({ player }) => player.give([[item.gold, 1_000_000]]));
  const gold = mia.count(item.gold);
  expect(readdirSync(folder)).toEqual([SAVES_FOLDER]);

  // As if that start had been cut short before it moved them.
  const aside = join(own, 'old-files');
  // The database has records by now, so the files are only moved and not read. As `players` is
  // free again in `old-files`, they return there and no second folder is needed.
  await restart(() => renameSync(join(aside, 'players'), join(folder, 'players')));
  expect(game.services.players.find(1001, 26)!.count(item.gold)).toBe(gold);
  expect(await enter('mo')).toBe(code.abnormalData);
  expect(readFileSync(join(aside, `${MO}.json.damaged`), 'utf8')).toBe('{"user":{"1":2600');
});

test('the clock starts where it is told, but not before what the saves have seen', async () => {
  const startAt = async (text?: string): Promise<string> => {
    await restart(undefined, {
      now: Date.now,
      startAt: text === undefined ? undefined : serverTime(text),
    });
    return timeText(game.services.clock.now());
  };
  expect(await startAt('2100-01-03T20:05')).toBe('2100-01-03T20:05');
  // An earlier time is not accepted once the saves have seen 2100, for time would run backwards
  // for the players.
  expect(await startAt('2099-06-01T08:00')).toBe('2100-01-03T20:05');
  expect(console.log).toHaveBeenCalledWith(expect.stringContaining('2100-01-03T20:05'));
  // With no time given, the clock follows `now` again, even though the saves have seen a later
  // time. The second allows for what passes between the two readings.
  await startAt();
  expect(Math.abs(game.services.clock.now() - Date.now())).toBeLessThan(1000);
});

test('a server that opened in the future, by a clock that was ahead, opens once more and not at every start', async () => {
  await game.stop();
  // The server from `beforeEach` has already stored an opening, so it is removed to make the next
  // start the first.
  rmSync(join(folder, SAVES_FOLDER), { recursive: true });
  const openedBy = async (text: string): Promise<string> => {
    game = await startGame({ folder, now: () => serverTime(text) });
    await game.stop();
    return timeText(game.services.clock.openedAt);
  };
  // The opening is set three days before the first start: 4 May gives 1 May.
  expect(await openedBy('2099-05-04T10:00')).toBe('2099-05-01T10:00');
  // The stored opening in 2099 now lies ahead, so it is set anew: 5 January gives 2 January.
  expect(await openedBy('2027-01-05T10:00')).toBe('2027-01-02T10:00');
  // A day later the opening is in the past and stays. Setting it at every start would give 3
  // January.
  expect(await openedBy('2027-01-06T10:00')).toBe('2027-01-02T10:00');
});

test('mistyped words change nothing and are refused', async () => {
  // A running server could cause a `StartError` by its lock, and the cases below would then pass
  // for the wrong reason.
  await game.stop();
  for (const words of [
    ['gte', MO],
    ['get'],
    ['get', MO, 'mo.json'],
    ['get', 'players/1'],
    ['put', MO],
    ['delete', 'format'],
  ]) {
    // One after the other on the same folder: `put` is refused because no `get` before it has
    // written a file. The words are given as the message, to tell which case failed.
    await expect(editRecord(folder, words), words.join(' ')).rejects.toThrow(StartError);
  }
  const other = join(folder, 'dta');
  await expect(editRecord(other, [])).rejects.toThrow('no saves');
  // A mistyped folder must not be created, or it would look like a place with saves.
  expect(existsSync(other)).toBe(false);
});

/*
 * Carries out one command that a person gives on saved records. `editRecord` checks the words,
 * opens the database, lets an entry of `EDITS` work out what is to change, and writes that before
 * it closes. The edits get the records as a map and only return rows, so one that throws has
 * changed nothing in the database. What is put back must first pass the reader of its table.
 */
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { Random } from '../../src/platform/clock/random';
import { features } from '../features';
import { Players } from '../players/Players';
import { readAccount } from '../services/Accounts';
import { readCalendar } from '../services/ServiceClock';
import { readShared } from '../services/SharedRecords';
import { StartError } from '../services/StartError';
import type { Rows } from './Database';
import { openDatabase, SAVES_FOLDER } from './openSaves';
import { repairSaves } from './repairSaves';
import { DAMAGED, parse, readSafely, Saves, type Table } from './Saves';

type Records = ReadonlyMap<string, string>;

interface Edit {
  /**
   * Written as one batch. It is empty when the records stay as they are, as after `get`.
   */
  rows: Rows;
  /** What the person is told. */
  done: string;
}

/**
 * Begins with a line break because it is also put straight after the list of records.
 */
const USAGE = `
npm run record                       lists all records
npm run record -- get <record>       writes a record into a file and names it
npm run record -- put <record>       puts it back from there
npm run record -- delete <record>
npm run record -- repair             repairs saves that cannot be opened`;

/** How the server reads each record when it starts. */
const READERS: Readonly<Record<Table, (content: unknown, name: string) => unknown>> = {
  accounts: readAccount,
  players: new Players(new Random(0), features, new Saves()).read,
  shared: readShared,
  world: readCalendar,
};

/** Whether the server would take a record, and not set it aside. */
function isSound(record: string, content: unknown): boolean {
  // For `damaged/players/7` the table would be `damaged`, which has no reader, so nothing can be
  // put back under such a name.
  const [table, name] = record.split('/');
  return (
    Object.hasOwn(READERS, table) && readSafely(() => READERS[table as Table](content, name)) !== undefined
  );
}

/** Beside the database, where the development server hands out nothing: records hold hashes of passwords. */
function fileOf(folder: string, name: string): string {
  // `damaged/players/7/2` and `players/7` both give `players-7.json`. So a record that was set
  // aside can be fetched, mended and put back under its proper name.
  const parts = name.split('/').filter((part) => part !== DAMAGED);
  return join(folder, SAVES_FOLDER, `${parts.slice(0, 2).join('-')}.json`);
}

function contentOf(records: Records, name: string): string {
  const content = records.get(name);
  if (content === undefined) throw new StartError(`There is no record "${name}".`);
  return content;
}

const EDITS: Readonly<Record<string, (records: Records, name: string, file: string) => Edit>> = {
  get(records, name, file) {
    const content = contentOf(records, name);
    // Content that is no JSON parses to undefined, for which `JSON.stringify` gives undefined too.
    // It is then written as it stands, to be mended by hand.
    writeFileSync(file, JSON.stringify(parse(content), undefined, 2) ?? content, { mode: 0o600 });
    return { rows: new Map(), done: `The record is in ${file}` };
  },
  put(_records, name, file) {
    if (!existsSync(file)) throw new StartError(`There is no file ${file}`);
    const mended = parse(readFileSync(file, 'utf8'));
    if (mended === undefined) throw new StartError(`${file} is no JSON.`);
    // Taken before `isSound`, since a reader may change the object it is given, as `complete`
    // does. What is saved is what the file says.
    const content = JSON.stringify(mended);
    if (!isSound(name, mended)) throw new StartError(`The game cannot work with ${file} as ${name}.`);
    return { rows: new Map([[name, content]]), done: `${name} is now as in ${file}` };
  },
  delete(records, name) {
    // Called only for its error when there is no such record.
    contentOf(records, name);
    return { rows: new Map([[name, undefined]]), done: `${name} is deleted.` };
  },
};

/** Lets a person mend single records while no server uses the saves. Gives what is to be said about it. */
export async function editRecord(folder: string, words: readonly string[]): Promise<string> {
  const [verb, name] = words;
  const isRepair = words.length === 1 && verb === 'repair';
  const isList = words.length === 0 || isRepair;
  // `Object.hasOwn` keeps inherited names such as `toString` from passing as a verb.
  if (!isList && !(words.length === 2 && Object.hasOwn(EDITS, verb))) throw new StartError(USAGE);
  if (!existsSync(join(folder, SAVES_FOLDER))) {
    throw new StartError(
      `There are no saves in ${folder}. Those of earlier versions need one start of the game.`,
    );
  }
  // The repair comes before `openDatabase`, which may fail on the very saves it is to mend. Its
  // report ends up below the list.
  const end = isRepair ? `\n\n${await repairSaves(folder)}` : USAGE;
  const { database, rows } = await openDatabase(folder);
  try {
    if (isList) return [...rows].map(lineOf).join('\n') + end;
    const edit = EDITS[verb](rows, name, fileOf(folder, name));
    await database.write(edit.rows);
    return edit.done;
  } finally {
    // Reached after a refused edit as well; otherwise the database would stay locked.
    await database.close();
  }
}

interface Named {
  name?: string;
}

/** A record's name, and that of its player, account or guild. */
function lineOf([name, content]: readonly [string, string]): string {
  // Content that is no JSON, or is `null`, counts as an empty record, so it is still listed by its
  // key.
  const record = (parse(content) ?? {}) as Named & { user?: Record<number, string>; value?: Named };
  const own = record.user?.[dsConsts.UserEntity.nickName] ?? record.name ?? record.value?.name;
  return `${name} ${own ?? ''}`;
}

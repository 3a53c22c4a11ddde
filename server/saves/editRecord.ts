import { readFileSync, writeFileSync } from 'node:fs';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { StartError } from '../services/StartError';
import type { Rows } from './Database';
import { openDatabase } from './openSaves';
import { parse, TABLES } from './Saves';

type Records = ReadonlyMap<string, string>;

const USAGE = `
npm run record -- get <record> <file>    writes a record into a file
npm run record -- put <record> <file>    puts it back
npm run record -- delete <record>`;

function contentOf(records: Records, name: string): string {
  const content = records.get(name);
  if (content === undefined) throw new StartError(`There is no record "${name}".`);
  return content;
}

/** What each of them changes. */
const EDITS: Readonly<Record<string, (records: Records, name: string, file: string) => Rows>> = {
  get(records, name, file) {
    const content = contentOf(records, name);
    writeFileSync(file, JSON.stringify(parse(content), undefined, 2) ?? content, { mode: 0o600 });
    return new Map();
  },
  put(_records, name, file) {
    if (!TABLES.some((table) => name.startsWith(`${table}/`)))
      throw new StartError(`"${name}" is no record.`);
    const mended = parse(readFileSync(file, 'utf8'));
    if (mended === undefined) throw new StartError(`${file} is no JSON.`);
    return new Map([[name, JSON.stringify(mended)]]);
  },
  delete(records, name) {
    contentOf(records, name);
    return new Map([[name, undefined]]);
  },
};

/** Lets a person mend single records while no server uses the saves. Gives what is to be said about it. */
export async function editRecord(
  folder: string,
  [verb = '', name = '', file = '']: readonly string[],
): Promise<string> {
  const { database, rows } = await openDatabase(folder);
  try {
    if (!Object.hasOwn(EDITS, verb)) return [...rows].map(lineOf).join('\n') + USAGE;
    await database.write(EDITS[verb](rows, name, file));
    return 'Done.';
  } finally {
    await database.close();
  }
}

/** A record's name, and that of its player or account. */
function lineOf([name, content]: readonly [string, string]): string {
  const { user, name: own } = (parse(content) ?? {}) as { user?: Record<number, string>; name?: string };
  return `${name} ${user?.[dsConsts.UserEntity.nickName] ?? own ?? ''}`;
}

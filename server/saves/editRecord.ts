import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { StartError } from '../services/StartError';
import type { Rows } from './Database';
import { openDatabase, SAVES_FOLDER } from './openSaves';
import { DAMAGED, parse, TABLES } from './Saves';

type Records = ReadonlyMap<string, string>;

interface Edit {
  rows: Rows;
  /** What the person is told. */
  done: string;
}

const USAGE = `
npm run record -- get <record>       writes a record into a file and names it
npm run record -- put <record>       puts it back from there
npm run record -- delete <record>`;

/** Beside the database, where the development server hands out nothing: records hold hashes of passwords. */
function fileOf(folder: string, name: string): string {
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
    writeFileSync(file, JSON.stringify(parse(content), undefined, 2) ?? content, { mode: 0o600 });
    return { rows: new Map(), done: `The record is in ${file}` };
  },
  put(_records, name, file) {
    if (!TABLES.some((table) => name.startsWith(`${table}/`)))
      throw new StartError(`"${name}" is no record.`);
    if (!existsSync(file)) throw new StartError(`There is no file ${file}`);
    const mended = parse(readFileSync(file, 'utf8'));
    if (mended === undefined) throw new StartError(`${file} is no JSON.`);
    return { rows: new Map([[name, JSON.stringify(mended)]]), done: `${name} is now as in ${file}` };
  },
  delete(records, name) {
    contentOf(records, name);
    return { rows: new Map([[name, undefined]]), done: `${name} is deleted.` };
  },
};

/** Lets a person mend single records while no server uses the saves. Gives what is to be said about it. */
export async function editRecord(folder: string, [verb = '', name = '']: readonly string[]): Promise<string> {
  const { database, rows } = await openDatabase(folder);
  try {
    if (!Object.hasOwn(EDITS, verb)) return [...rows].map(lineOf).join('\n') + USAGE;
    const edit = EDITS[verb](rows, name, fileOf(folder, name));
    await database.write(edit.rows);
    return edit.done;
  } finally {
    await database.close();
  }
}

/** A record's name, and that of its player or account. */
function lineOf([name, content]: readonly [string, string]): string {
  const { user, name: own } = (parse(content) ?? {}) as { user?: Record<number, string>; name?: string };
  return `${name} ${user?.[dsConsts.UserEntity.nickName] ?? own ?? ''}`;
}

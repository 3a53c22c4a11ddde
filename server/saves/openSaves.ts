import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { StartError } from '../services/StartError';
import { causeOf, Database, isForbidden, isLocked } from './Database';
import { moveOldFiles, readOldFiles } from './oldFiles';
import { Saves } from './Saves';

/** Inside `DATA`. The development server must not hand out what is there, so `vite.config.ts` names it too. */
export const SAVES_FOLDER = 'game-saves';

/** Every database gets this with its first transaction. Old files are taken over only before that. */
const FORMAT = 'format';

/** Opens the saves in a folder. Without one there is no database, and nothing outlives the program. */
export async function openSaves(folder?: string): Promise<Saves> {
  if (!folder) return new Saves();
  const { database, rows } = await openDatabase(folder);
  return new Saves(database, rows);
}

/** Keeps other servers out until the database is closed or this process ends. */
export async function openDatabase(
  folder: string,
): Promise<{ database: Database; rows: Map<string, string> }> {
  const own = join(folder, SAVES_FOLDER);
  let database: Database | undefined;
  try {
    // Hashes of passwords are nobody else's business.
    mkdirSync(own, { recursive: true, mode: 0o700 });
    database = await Database.open(own);
    let rows = await database.readAll();
    if (rows.size === 0) {
      rows = readOldFiles(folder).set(FORMAT, '1');
      await database.write(rows);
    }
    moveOldFiles(folder, join(own, 'old-files'));
    // It is no record, and nobody may delete it.
    rows.delete(FORMAT);
    return { database, rows };
  } catch (error) {
    await database?.close();
    throw error instanceof StartError ? error : new StartError(reasonOf(error, folder));
  }
}

export function reasonOf(error: unknown, folder: string): string {
  if (isLocked(error)) {
    return (
      `Another server uses the saves in ${folder}. Stop it, or give this one a folder of its own: ` +
      'DATA=data-2 PORT=8090 npm start'
    );
  }
  const reason = `The saves in ${folder} cannot be opened (${String(causeOf(error))}).`;
  if (isForbidden(error)) return `${reason} Name another folder with DATA.`;
  return (
    `${reason}\nSee that all their files are there, then repair them with the same settings: ` +
    'npm run record -- repair'
  );
}

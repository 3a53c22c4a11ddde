import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync } from 'node:fs';
import { join } from 'node:path';
import { StartError } from '../services/StartError';
import { TABLES } from './Saves';

/** While a server of an earlier version runs, the id of its process stands here. */
const LOCK = 'lock';

const SOUND = /^(.+)\.json$/;
const DAMAGED = /^(.+)\.json\.damaged(-\d+)?$/;

/**
 * Earlier versions kept each record in a file of its own, in a folder for each table. This reads them all by table
 * and name, damaged ones as they are.
 */
export function readOldFiles(folder: string): Map<string, string> {
  const owner = existsSync(join(folder, LOCK)) ? Number(readFileSync(join(folder, LOCK), 'utf8')) : 0;
  if (isRunning(owner)) {
    throw new StartError(
      `A server of an earlier version (process ${owner}) still uses the saves in ${folder}. Stop it first.\n` +
        `If no server is running, delete ${join(folder, LOCK)}.`,
    );
  }
  const rows = new Map<string, string>();
  for (const table of TABLES) {
    const own = join(folder, table);
    const files = existsSync(own) ? readdirSync(own).sort() : [];
    // Where a record stands beside damaged ones of its name, it was mended or began anew.
    for (const kind of [DAMAGED, SOUND]) {
      for (const file of files) {
        const name = kind.exec(file)?.[1];
        if (name) rows.set(`${table}/${name}`, readFileSync(join(own, file), 'utf8'));
      }
    }
  }
  return rows;
}

/** Puts the files out of the way, unchanged. */
export function moveOldFiles(folder: string, aside: string): void {
  const left = [...TABLES, LOCK].filter((name) => existsSync(join(folder, name)));
  if (left.length === 0) return;
  let place = aside;
  for (let copy = 2; left.some((name) => existsSync(join(place, name))); copy++) place = `${aside}-${copy}`;
  mkdirSync(place, { recursive: true });
  for (const name of left) renameSync(join(folder, name), join(place, name));
  console.log(
    `Saves of an earlier version now lie in ${place}. They are taken over once, at the first start.`,
  );
}

function isRunning(id: number): boolean {
  try {
    return id > 0 && id !== process.pid && process.kill(id, 0);
  } catch (error) {
    return (error as NodeJS.ErrnoException).code === 'EPERM';
  }
}

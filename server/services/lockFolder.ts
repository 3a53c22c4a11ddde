import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { StartError } from './StartError';

/** The locks of this process. One that only names its id was left by an earlier process with the same id. */
const held = new Set<string>();

function isRunning(id: number): boolean {
  try {
    return id > 0 && id !== process.pid && process.kill(id, 0);
  } catch (error) {
    return (error as NodeJS.ErrnoException).code === 'EPERM';
  }
}

function create(path: string): boolean {
  try {
    writeFileSync(path, String(process.pid), { flag: 'wx' });
    return true;
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'EEXIST') return false;
    throw error;
  }
}

/** Keeps other servers out of a folder of saves until the returned function is called or this process ends. */
export function lockFolder(folder: string): () => void {
  const path = join(resolve(folder), 'lock');
  try {
    mkdirSync(folder, { recursive: true });
    while (!create(path)) {
      const owner = Number(readFileSync(path, 'utf8'));
      if (held.has(path) || isRunning(owner)) {
        throw new StartError(
          `Another server (process ${owner}) uses the saves in ${folder}. Stop it, or give this one a folder ` +
            `of its own: DATA=data-2 PORT=8090 npm start\nIf no server is running, delete ${path}.`,
        );
      }
      rmSync(path);
    }
  } catch (error) {
    if (error instanceof StartError) throw error;
    throw new StartError(
      `${folder} cannot hold the saves (${String(error)}). Name another folder with DATA.`,
    );
  }
  held.add(path);
  return () => {
    if (held.delete(path)) rmSync(path, { force: true });
  };
}

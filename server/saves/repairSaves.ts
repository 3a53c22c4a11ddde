import { existsSync } from 'node:fs';
import { cp, rm } from 'node:fs/promises';
import { join } from 'node:path';
import { ClassicLevel } from 'classic-level';
import { StartError } from '../services/StartError';
import { isForbidden, isLocked, LOCK, openLevel, ROWS } from './Database';
import { reasonOf, SAVES_FOLDER } from './openSaves';

/**
 * Repairs what cannot be opened, and only that: a repair that is cut short would harm sound saves. Gives what is to
 * be said about it.
 */
export async function repairSaves(folder: string): Promise<string> {
  const own = join(folder, SAVES_FOLDER);
  try {
    const done = [await repair(join(own, LOCK))];
    // Keeps servers out meanwhile.
    const lock = await openLevel(join(own, LOCK));
    try {
      done.push(await repair(join(own, ROWS)));
    } finally {
      await lock.close();
    }
    return (
      done.filter(Boolean).join('\n') || `The saves in ${folder} can be opened and were left as they are.`
    );
  } catch (error) {
    throw error instanceof StartError ? error : new StartError(reasonOf(error, folder));
  }
}

async function repair(place: string): Promise<string | undefined> {
  if (await isSound(place)) return undefined;
  let copy = `${place}-damaged`;
  for (let next = 2; existsSync(copy); next++) copy = `${place}-damaged-${next}`;
  try {
    // Not `cpSync`: on Windows it ends some versions of Node where the path has Chinese letters.
    await cp(place, copy, { recursive: true });
  } catch (error) {
    await rm(copy, { recursive: true, force: true });
    throw new StartError(`${place} cannot be copied, so it was not repaired (${String(error)}).`);
  }
  try {
    await ClassicLevel.repair(place);
  } catch (error) {
    throw new StartError(
      `${place} cannot be repaired (${String(error)}). A copy from before lies in ${copy}`,
    );
  }
  return `${place} was repaired. When all is well, delete the copy from before: ${copy}`;
}

async function isSound(place: string): Promise<boolean> {
  let level: ClassicLevel | undefined;
  try {
    level = await openLevel(place);
    // Damaged tables show only when they are read.
    await level.iterator().all();
    return true;
  } catch (error) {
    if (isLocked(error) || isForbidden(error)) throw error;
    return false;
  } finally {
    await level?.close();
  }
}

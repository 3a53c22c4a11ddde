import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { ClassicLevel } from 'classic-level';

/** What really went wrong: the library wraps it. */
export const causeOf = (error: unknown): unknown => (error as Error).cause ?? error;

/** Whether another process uses it. */
export const isLocked = (error: unknown): boolean =>
  (causeOf(error) as NodeJS.ErrnoException).code === 'LEVEL_LOCKED';

/** Whether the system keeps this process from files that may be sound. The library tells so in words only. */
export function isForbidden(error: unknown): boolean {
  const cause = causeOf(error) as NodeJS.ErrnoException;
  return Boolean(cause.syscall) || /permission denied|read-only|no space left/i.test(cause.message);
}

/** An empty database, which keeps others out while the real one is opened again or repaired. */
export const LOCK = 'lock';
export const ROWS = 'database';

/** The log of a new database. A later one is written to only beside tables, which may still have to arrive. */
const FIRST_LOG = '000003.log';

const isUsed = (place: string): boolean =>
  existsSync(place) &&
  readdirSync(place).some(
    (file) =>
      file.endsWith('.ldb') ||
      (file.endsWith('.log') && file !== FIRST_LOG && statSync(join(place, file)).size > 0),
  );

export async function openLevel(place: string): Promise<ClassicLevel> {
  const level = new ClassicLevel(place, { createIfMissing: false });
  // Where its file `CURRENT` is lost, the library would begin anew and delete the tables.
  await level.open({ createIfMissing: !isUsed(place) });
  return level;
}

/** Contents by key; without one the row is removed. */
export type Rows = ReadonlyMap<string, string | undefined>;

/** Rows of text in a folder, which one process at a time can open. */
export class Database {
  private constructor(
    private readonly lock: ClassicLevel,
    private readonly level: ClassicLevel,
  ) {}

  static async open(folder: string): Promise<Database> {
    const lock = await openLevel(join(folder, LOCK));
    try {
      return new Database(lock, await openLevel(join(folder, ROWS)));
    } catch (error) {
      await lock.close();
      throw error;
    }
  }

  async readAll(): Promise<Map<string, string>> {
    return new Map(await this.level.iterator().all());
  }

  /** All rows or none are there afterwards, whatever happens to the machine. */
  async write(rows: Rows): Promise<void> {
    await this.level.open();
    try {
      await this.level.batch(
        [...rows].map(([key, value]) =>
          value === undefined ? { type: 'del', key } : { type: 'put', key, value },
        ),
        { sync: true },
      );
    } catch (error) {
      // Half a row may stand at the end of its log. Opening it again cuts that off.
      await this.level.close();
      throw error;
    }
  }

  async close(): Promise<void> {
    await this.level.close();
    await this.lock.close();
  }
}

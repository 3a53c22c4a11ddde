import { join } from 'node:path';
import { ClassicLevel } from 'classic-level';

/** What really went wrong: the library wraps it. */
export const causeOf = (error: unknown): unknown => (error as Error).cause ?? error;

/** Contents by key; without one the row is removed. */
export type Rows = ReadonlyMap<string, string | undefined>;

/** Rows of text in a folder, which one process at a time can open. */
export class Database {
  /** An empty database, which keeps others out while the real one is opened again. */
  private readonly lock: ClassicLevel;
  private readonly level: ClassicLevel;

  private constructor(lock: ClassicLevel, folder: string) {
    this.lock = lock;
    this.level = new ClassicLevel(join(folder, 'database'));
  }

  static async open(folder: string): Promise<Database> {
    const lock = new ClassicLevel(join(folder, 'lock'));
    await lock.open();
    const database = new Database(lock, folder);
    try {
      await database.level.open();
      return database;
    } catch (error) {
      await database.close();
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

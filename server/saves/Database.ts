import { ClassicLevel } from 'classic-level';

/** What really went wrong: the library wraps it. */
export const causeOf = (error: unknown): unknown => (error as Error).cause ?? error;

/** Contents by key; without one the row is removed. */
export type Rows = ReadonlyMap<string, string | undefined>;

/** Rows of text in a folder, which one process at a time can open. */
export class Database {
  private readonly level: ClassicLevel;

  constructor(folder: string) {
    this.level = new ClassicLevel(folder);
  }

  open(): Promise<void> {
    return this.level.open();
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

  close(): Promise<void> {
    return this.level.close();
  }
}

import { setTimeout as sleep } from 'node:timers/promises';
import { causeOf, type Database } from './Database';

export const TABLES = ['accounts', 'players', 'shared', 'world'] as const;
export type Table = (typeof TABLES)[number];

/** Stands before the names of records that were set aside. */
export const DAMAGED = 'damaged';
/** Changes of so many milliseconds are written together. */
const GATHER = 2;
const RETRY_AFTER = 1000;

/** What is written as a whole or not at all, and what waits for that. */
interface Batch {
  /** Contents by key; without one the record is removed. */
  readonly rows: Map<string, string | undefined>;
  readonly steps: (() => void)[];
}

/**
 * All saved records, each with its table and name. What is written without a pause between, as at the end of an
 * `Action`, is saved as a whole or not at all. Without a database nothing outlives the program.
 */
export class Saves {
  private readonly database: Database | undefined;
  /** The records as they were at the start, until they are loaded. */
  private readonly found: Map<string, string>;
  private gathering: Batch | undefined;
  private writing: Batch | undefined;
  private work: Promise<void> | undefined;
  private readonly closing = new AbortController();
  private isClosed = false;

  constructor(database?: Database, found = new Map<string, string>()) {
    this.database = database;
    this.found = found;
  }

  /**
   * The records of a table by name. `read` completes those of earlier versions; a record that it can make nothing
   * of is reported and set aside.
   */
  load<T>(table: Table, read: (content: unknown, name: string) => T | undefined): Map<string, T> {
    const records = new Map<string, T>();
    for (const [name, content] of this.take(table)) {
      const record = readSafely(() => read(parse(content), name));
      if (record === undefined) this.setAside(table, name, content);
      else records.set(name, record);
    }
    return records;
  }

  /**
   * Takes back what earlier starts have set aside and `read` can work with by now. To be called before `load`. A newer
   * save of that name stays, and which of several set aside is the right one only a person can tell.
   */
  takeBack(table: Table, read: (content: unknown, name: string) => unknown): void {
    for (const name of this.damaged(table)) {
      const key = `${table}/${name}`;
      const aside = `${DAMAGED}/${key}`;
      const content = this.found.get(aside);
      if (content === undefined || this.found.has(key) || this.found.has(`${aside}/2`)) continue;
      if (readSafely(() => read(parse(content), name)) === undefined) continue;
      this.found.delete(aside);
      this.found.set(key, content);
      this.put(aside, undefined);
      this.put(key, content);
      console.log(`The record ${key} can be read again and was taken back.`);
    }
  }

  /** The names of the records that were set aside, at this start or an earlier one. */
  damaged(table: Table): string[] {
    const start = `${DAMAGED}/${table}/`;
    return [...this.found.keys()].filter((key) => key.startsWith(start)).map((key) => key.split('/')[2]);
  }

  write(table: Table, name: string | number, content: string): void {
    this.put(`${table}/${name}`, content);
  }

  /** Runs a step when all that was written before is safe, which may be at once. Steps keep their order. */
  whenSafe(step: () => void): void {
    const last = this.gathering ?? this.writing;
    if (last) last.steps.push(step);
    else step();
  }

  /** Done when all that was written before is safe. */
  safe(): Promise<void> {
    return new Promise((done) => this.whenSafe(done));
  }

  /** Fails when something cannot be written even now. What is written after this never becomes safe. */
  async close(): Promise<void> {
    this.closing.abort();
    try {
      while (this.work) await this.work;
    } finally {
      this.isClosed = true;
      await this.database?.close();
    }
  }

  private take(table: Table): [name: string, content: string][] {
    const start = `${table}/`;
    const rows = [...this.found].filter(([key]) => key.startsWith(start));
    for (const [key] of rows) this.found.delete(key);
    return rows.map(([key, content]) => [key.slice(start.length), content]);
  }

  private setAside(table: Table, name: string, content: string): void {
    const key = `${table}/${name}`;
    let aside = `${DAMAGED}/${key}`;
    for (let copy = 2; this.found.has(aside); copy++) aside = `${DAMAGED}/${key}/${copy}`;
    this.found.set(aside, content);
    this.put(aside, content);
    this.put(key, undefined);
    console.error(
      `The record ${key} is damaged and was set aside as ${aside}. The README says how to mend it.`,
    );
  }

  private put(key: string, content: string | undefined): void {
    if (!this.database) return;
    this.gathering ??= { rows: new Map(), steps: [] };
    this.gathering.rows.set(key, content);
    if (!this.isClosed) this.work ??= this.writeAll(this.database);
  }

  private async writeAll(database: Database): Promise<void> {
    while (this.gathering) {
      await sleep(GATHER);
      const batch = this.gathering;
      this.gathering = undefined;
      this.writing = batch;
      await this.insist(() => database.write(batch.rows));
      // A step may add another one.
      for (const step of batch.steps) step();
      this.writing = undefined;
    }
    this.work = undefined;
  }

  /** Tries until it works, or for the last time when the server stops. */
  private async insist(write: () => Promise<void>): Promise<void> {
    const { signal } = this.closing;
    for (let tries = 1; ; tries++) {
      const isLast = signal.aborted;
      try {
        return await write();
      } catch (error) {
        const cause = causeOf(error);
        if (isLast)
          throw new Error(`The last changes could not be saved: ${String(cause)}`, { cause: error });
        if (tries === 1) console.error(`Saving failed and will be tried again: ${String(cause)}`);
        await sleep(RETRY_AFTER, undefined, { signal }).catch(() => {});
      }
    }
  }
}

/** An odd record must not keep the others from being read. */
export function readSafely<T>(read: () => T): T | undefined {
  try {
    return read();
  } catch {
    return undefined;
  }
}

/** Nothing when it is no JSON. */
export function parse(content: string): unknown {
  try {
    return JSON.parse(content);
  } catch {
    return undefined;
  }
}

import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync } from 'node:fs';
import { open, rename } from 'node:fs/promises';
import { join } from 'node:path';

const ENDING = '.json';
const SET_ASIDE = /^(.+)\.json\.damaged(-\d+)?$/;
const RETRY_AFTER = 1000;

/**
 * JSON files in a folder of their own. Each is replaced as a whole: whatever interrupts the writing, its old or
 * its new content is there afterwards. Without a folder nothing outlives the program.
 */
export class JsonFolder {
  private readonly folder: string | undefined;
  private readonly waiting = new Map<string, string>();
  private readonly writing = new Map<string, Promise<void>>();
  /** The files whose last write failed, each with the timer of its next try. */
  private readonly retries = new Map<string, NodeJS.Timeout>();

  constructor(folder?: string) {
    this.folder = folder;
    if (folder) mkdirSync(folder, { recursive: true });
  }

  /** The contents by name. A file that is no JSON or not sound is reported and set aside. */
  readAll<T>(isSound: (content: unknown, name: string) => content is T): Map<string, T> {
    const contents = new Map<string, T>();
    for (const file of this.list().filter((one) => one.endsWith(ENDING))) {
      const name = file.slice(0, -ENDING.length);
      const content = parse(this.pathOf(name));
      if (isSound(content, name)) contents.set(name, content);
      else setAside(this.pathOf(name));
    }
    return contents;
  }

  /** The names of the files that were set aside, at this start or an earlier one. */
  damaged(): string[] {
    return this.list().flatMap((file) => SET_ASIDE.exec(file)?.[1] ?? []);
  }

  /**
   * Only the newest of several contents is written. A write that fails is reported and tried again until it
   * works; the promise is done after the first try.
   */
  write(name: string, content: string): Promise<void> {
    if (!this.folder) return Promise.resolve();
    this.waiting.set(name, content);
    return this.flush(name);
  }

  /** Done when everything is safe; fails when a file cannot be written even now. */
  async settled(): Promise<void> {
    await Promise.all(this.writing.values());
    await Promise.all([...this.waiting.keys()].map((name) => this.flush(name)));
    const lost = [...this.retries.keys()].map((name) => this.pathOf(name));
    for (const retry of this.retries.values()) clearTimeout(retry);
    if (lost.length > 0) throw new Error(`Not saved: ${lost.join(', ')}`);
  }

  private list(): string[] {
    return this.folder ? readdirSync(this.folder) : [];
  }

  private pathOf(name: string): string {
    return join(this.folder!, name + ENDING);
  }

  private flush(name: string): Promise<void> {
    let work = this.writing.get(name);
    if (!work) this.writing.set(name, (work = this.writeWaiting(name)));
    return work;
  }

  private async writeWaiting(name: string): Promise<void> {
    clearTimeout(this.retries.get(name));
    try {
      for (let content; (content = this.waiting.get(name)) !== undefined;) {
        await replace(this.pathOf(name), content);
        if (this.waiting.get(name) === content) this.waiting.delete(name);
      }
      this.retries.delete(name);
    } catch (error) {
      if (!this.retries.has(name)) console.error(`Saving failed and will be tried again: ${String(error)}`);
      this.retries.set(name, setTimeout(() => void this.flush(name), RETRY_AFTER).unref());
    } finally {
      this.writing.delete(name);
    }
  }
}

async function replace(path: string, content: string): Promise<void> {
  const draft = `${path}.new`;
  const file = await open(draft, 'w', 0o600);
  try {
    await file.writeFile(content);
    await file.sync();
  } finally {
    await file.close();
  }
  await rename(draft, path);
}

function parse(path: string): unknown {
  try {
    return JSON.parse(readFileSync(path, 'utf8'));
  } catch {
    return undefined;
  }
}

function setAside(path: string): void {
  let aside = `${path}.damaged`;
  for (let copy = 2; existsSync(aside); copy++) aside = `${path}.damaged-${copy}`;
  renameSync(path, aside);
  console.error(
    `${path} is damaged and was set aside as ${aside}. Mend it and rename it back, or delete it.`,
  );
}

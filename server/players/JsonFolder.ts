import { mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { open, rename } from 'node:fs/promises';
import { join } from 'node:path';

const ENDING = '.json';

/**
 * JSON files in a folder of their own. Each is replaced as a whole: whatever interrupts the writing, its old or
 * its new content is there afterwards. Without a folder nothing outlives the program.
 */
export class JsonFolder {
  private readonly folder: string | undefined;
  private readonly waiting = new Map<string, string>();
  private readonly writing = new Map<string, Promise<void>>();

  constructor(folder?: string) {
    this.folder = folder;
    if (folder) mkdirSync(folder, { recursive: true });
  }

  readAll(): unknown[] {
    const { folder } = this;
    if (!folder) return [];
    return readdirSync(folder)
      .filter((name) => name.endsWith(ENDING))
      .map((name) => parse(join(folder, name)));
  }

  /** Done when this content, or a later one, is safe. Only the newest of several contents is written. */
  write(name: string, content: string): Promise<void> {
    if (!this.folder) return Promise.resolve();
    this.waiting.set(name, content);
    let work = this.writing.get(name);
    if (!work) {
      work = this.writeWaiting(name, join(this.folder, name + ENDING));
      this.writing.set(name, work);
    }
    return work;
  }

  /** Done when everything is safe. */
  async settled(): Promise<void> {
    await Promise.all(this.writing.values());
  }

  private async writeWaiting(name: string, path: string): Promise<void> {
    try {
      for (let content; (content = this.waiting.get(name)) !== undefined;) {
        this.waiting.delete(name);
        await replace(path, content);
      }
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
  } catch (cause) {
    throw new Error(`${path} cannot be read`, { cause });
  }
}

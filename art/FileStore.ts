import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import type { Kind } from './kind';

interface Sources {
  kinds: readonly Kind[];
  /** Finished files that come with the project. */
  shipped: string;
  /** Folder for the files of a kind that were drawn on this machine. */
  cache(kind: Kind): string;
  /** `isWanted` tells whether somebody waits for it by now; the rest is drawn ahead. */
  draw(kind: Kind, path: string, isWanted: () => boolean): Promise<Buffer>;
}

/** Paths come from outside: folders and a file name, nothing that climbs or hides. */
const SAFE = /^(?:[\w-]+\/){0,4}[\w-][\w.-]*\.[a-z\d]{3,5}$/i;
const LONGEST = 120;
/** Enough to keep every core of a large machine drawing. */
const AT_ONCE = 64;

/** Finds a file of the client: shipped, drawn before, or drawn now. */
export class FileStore {
  private readonly planned: Set<string>;
  private readonly running = new Map<string, Promise<Buffer | undefined>>();
  private readonly wanted = new Set<string>();
  private readonly told = new Set<string>();
  private files = 0;

  constructor(private readonly from: Sources) {
    this.planned = new Set(from.kinds.flatMap((kind) => kind.paths()));
  }

  /** Nothing for a path that nobody draws. A file that is asked for twice is drawn once. */
  get(path: string): Promise<Buffer | undefined> {
    if (path.length > LONGEST || !SAFE.test(path)) return Promise.resolve(undefined);
    this.wanted.add(path);
    return this.fetch(path);
  }

  /** Writes files into a folder that any web server can serve. */
  async write(paths: readonly string[], folder: string, progress: (done: number, all: number) => void) {
    let done = 0;
    const left = [...paths];
    const next = async (): Promise<void> => {
      for (let path = left.shift(); path !== undefined; path = left.shift()) {
        const file = await this.fetch(path);
        if (file) await this.save(join(folder, path), file);
        progress(++done, paths.length);
      }
    };
    await Promise.all(Array.from({ length: AT_ONCE }, next));
  }

  private fetch(path: string): Promise<Buffer | undefined> {
    let running = this.running.get(path);
    if (!running) {
      running = this.find(path).finally(() => {
        this.running.delete(path);
        this.wanted.delete(path);
      });
      this.running.set(path, running);
    }
    return running;
  }

  private async find(path: string): Promise<Buffer | undefined> {
    const owner = this.from.kinds.find((kind) => kind.owns(path));
    if (!owner) return undefined;
    const draw = () => this.from.draw(owner, path, () => this.wanted.has(path));
    // Free names could fill the disk, so only known ones are kept.
    if (!this.planned.has(path)) {
      this.tell(path, owner);
      return owner.size ? atDesignSize(await draw(), owner.size(path)) : draw();
    }
    const cached = join(this.from.cache(owner), path);
    const kept = (await read(join(this.from.shipped, path))) ?? (await read(cached));
    if (kept) return kept;
    const file = await draw();
    await this.save(cached, file).catch((error: unknown) =>
      console.warn(`${path} was drawn but could not be kept:`, error),
    );
    return file;
  }

  private tell(path: string, { name }: Kind): void {
    if (this.told.has(path) || this.told.size > 1000) return;
    this.told.add(path);
    console.warn(`Nobody planned ${path}; gave one of the kind "${name}"`);
  }

  /** Others may read the file at any time, so it appears whole. */
  private async save(file: string, content: Buffer): Promise<void> {
    await mkdir(dirname(file), { recursive: true });
    const half = `${file}.${process.pid}-${this.files++}`;
    await writeFile(half, content);
    await rename(half, file);
  }
}

/** The client takes a picture that it has never heard of as large as its file is. */
const atDesignSize = (file: Buffer, [width, height]: readonly [number, number]): Promise<Buffer> =>
  sharp(file).resize(Math.round(width), Math.round(height)).webp().toBuffer();

const read = (file: string): Promise<Buffer | undefined> => readFile(file).catch(() => undefined);

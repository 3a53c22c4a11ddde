import { mkdir, readFile, rename, stat, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import type { Kind } from './kind';

interface Sources {
  kinds: readonly Kind[];
  /** Folder of the finished files that come with the project, unless older programs have drawn this kind. */
  shipped(kind: Kind): string | undefined;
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
/** Anybody can invent names: so many of them may wait for their drawing, and so many drawings are remembered. */
const MOST_UNPLANNED = 16;

/** Finds a file of the client: shipped, drawn before, or drawn now. */
export class FileStore {
  private readonly planned: Set<string>;
  private readonly running = new Map<string, Promise<Buffer | undefined>>();
  private readonly wanted = new Set<string>();
  private readonly drawing = new Set<string>();
  private readonly told = new Set<string>();
  private readonly remembered = new Map<string, Buffer>();
  private unplanned = 0;
  private lastUnplanned: Promise<unknown> = Promise.resolve();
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

  /** Comes back when nobody waits for a file. */
  async rest(): Promise<void> {
    while (this.running.size > 0) await Promise.allSettled(this.running.values());
  }

  /** Whether a file takes longer because it is being drawn. */
  isDrawing(path: string): boolean {
    return this.drawing.has(path);
  }

  /** Whether a file needs no drawing any more. */
  async has(path: string): Promise<boolean> {
    const places = this.placesOf(path);
    for (const place of places) {
      const { size } = await stat(place).catch(() => ({ size: 0 }));
      if (size > 0) return true;
    }
    return places.length === 0;
  }

  /** Where a file may lie. */
  private placesOf(path: string): string[] {
    const owner = this.ownerOf(path);
    if (!owner) return [];
    const shipped = this.from.shipped(owner);
    return [...(shipped ? [shipped] : []), this.from.cache(owner)].map((folder) => join(folder, path));
  }

  private ownerOf(path: string): Kind | undefined {
    return this.from.kinds.find((kind) => kind.owns(path));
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
        this.drawing.delete(path);
      });
      this.running.set(path, running);
    }
    return running;
  }

  private async find(path: string): Promise<Buffer | undefined> {
    const owner = this.ownerOf(path);
    if (!owner) return undefined;
    if (!this.planned.has(path)) return this.drawUnplanned(path, owner);
    for (const place of this.placesOf(path)) {
      const kept = await read(place);
      if (kept) return kept;
    }
    this.drawing.add(path);
    const file = await this.from.draw(owner, path, () => this.wanted.has(path));
    await this.save(join(this.from.cache(owner), path), file).catch((error: unknown) =>
      console.warn(`${path} was drawn but could not be kept:`, error),
    );
    return file;
  }

  /**
   * Free names could fill the disk and keep every worker busy. So they are drawn one at a time, after all that
   * is planned, are kept in memory only, and get nothing while too many wait.
   */
  private async drawUnplanned(path: string, owner: Kind): Promise<Buffer | undefined> {
    const known = this.remembered.get(path);
    if (known || this.unplanned >= MOST_UNPLANNED) return known;
    this.tell(path, owner);
    this.unplanned++;
    const drawing = this.lastUnplanned.then(() => this.from.draw(owner, path, () => false));
    this.lastUnplanned = Promise.allSettled([drawing]).then(() => this.unplanned--);
    const file = owner.size ? await atDesignSize(await drawing, owner.size(path)) : await drawing;
    this.remembered.set(path, file);
    if (this.remembered.size > MOST_UNPLANNED) this.remembered.delete(this.remembered.keys().next().value!);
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

/** A power cut can leave a file empty, or full of zeros, with which no sound one begins: then there is none. */
async function read(file: string): Promise<Buffer | undefined> {
  const content = await readFile(file).catch(() => undefined);
  return content?.[0] ? content : undefined;
}

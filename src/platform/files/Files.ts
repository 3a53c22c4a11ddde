import { clock } from '../clock/Clock';
import { NO_FILES, OutOfReach, type FileSource } from './FileSource';
import { type AtlasFile, beside, cut, type FileConfig, type FontFile, readAtlas, readFont } from './contents';
import type { Page, Texture } from './Texture';

/** A file's content, or nothing when it is missing or unreadable. */
export type Loaded<T = unknown> = (content: T | undefined) => void;

export interface LoadOptions {
  /** Lower numbers load first; 1 is usual. From `AHEAD` on, files come a few at a time. */
  priority?: number;
  /** False for files that are read once and then forgotten. */
  keep?: boolean;
}

export interface ListOptions extends LoadOptions {
  /** Files of the list that are waited for even while they are out of reach. */
  waits?: readonly string[];
}

interface Job {
  path: string;
  priority: number;
  keep: boolean;
  waiting: Loaded[];
  /** Callers who go on without the file while it is out of reach. */
  passing: Loaded[];
  wasLost: boolean;
}

/** The priority of files that are fetched before anybody needs them. */
export const AHEAD = 5;

const MOST_AT_ONCE = 30;
/** Each request costs the frame that starts it, and takes one of a browser's six connections. */
const MOST_AHEAD = 3;
/** Before files that were out of reach are asked for again; it doubles until one comes. */
const PAUSE = { least: 1000, most: 8000 };
const PICTURE = /\.(png|jpe?g|webp|gif)(\?.*)?$|^data:image\//i;
const WEB = /^(https?:|data:|blob:|\/\/)/;
const SOUND = /\.(mp3|ogg|wav)$/;

/**
 * Loads and keeps files. Contents come by kind: a picture as `Texture`, ".atlas" as `Atlas`, ".fnt" as
 * `BitmapFont`, JSON as its value, sounds as bytes, anything else as text. Results arrive with a later
 * frame; a missing file arrives as nothing and leaves one line in the console. One that is out of reach is asked for
 * again until it comes.
 */
export class Files {
  source: FileSource = NO_FILES;
  /** Put before every path that is no web address. */
  base = '';
  /** File names that hold their version, by path. */
  versions: Record<string, string> = {};
  /** Called with the path of every file that could not be read. */
  onMissing: (path: string) => void = () => {};

  private readonly cache = new Map<string, unknown>();
  private readonly pages = new Map<string, Page>();
  /** How many loaded atlases draw from a page. */
  private readonly atlases = new Map<Page, number>();
  private readonly packed = new Map<string, Texture>();
  private readonly listed = new Set<Page>();
  private readonly fetching = new Map<Page, Promise<void>>();
  private readonly jobs = new Map<string, Job>();
  private queue: Job[] = [];
  private fine: RegExp | undefined;
  private busy = 0;
  private readonly lost = new Set<Job>();
  private pause = PAUSE.least;

  /** Learns the pages and sizes of all known pictures. Those in `fine` files are often shown much smaller. */
  configure(config: FileConfig, fine?: RegExp): void {
    this.fine = fine;
    for (const [path, pictures] of Object.entries(config.pages)) {
      const page = this.page(path);
      for (const [name, frame] of Object.entries(pictures))
        this.packed.set(name, cut(page, frame, config.density));
    }
    for (const [path, [width, height]] of Object.entries(config.sizes)) {
      const frame = [0, 0, width * config.density, height * config.density] as const;
      this.packed.set(path, cut(this.page(path), frame, config.density));
    }
    for (const { page } of this.packed.values()) {
      this.listed.add(page);
      if (fine?.test(page.path)) page.isFine = true;
    }
  }

  /** Whether `configure` has told of this page, so that its pictures keep their size without it. */
  isListed(page: Page): boolean {
    return this.listed.has(page);
  }

  /** Where a path is fetched from. */
  address(path: string): string {
    return WEB.test(path) ? path : this.base + (this.versions[path] ?? path);
  }

  load<T = unknown>(path: string, done: Loaded<T> = () => {}, options: LoadOptions = {}): void {
    this.ask(path, 'waiting', done as Loaded, options);
  }

  private ask(path: string, side: 'waiting' | 'passing', done: Loaded, options: LoadOptions): void {
    const content = this.get(path);
    if (this.has(path)) return clock.post(() => done(content));
    const { priority = 1, keep = true } = options;
    const running = this.jobs.get(path);
    if (running) {
      running[side].push(done);
      running.priority = Math.min(running.priority, priority);
      running.keep ||= keep;
      if (this.lost.delete(running)) this.queue.push(running);
      return this.startJobs();
    }
    const job: Job = { path, priority, keep, waiting: [], passing: [], wasLost: false };
    job[side].push(done);
    this.jobs.set(path, job);
    this.queue.push(job);
    this.startJobs();
  }

  /**
   * Loads a list; files that are missing or out of reach do not stop it, but for those that it `waits` for. `done`
   * hears whether all of them came.
   */
  loadAll(
    paths: readonly string[],
    done: (complete: boolean) => void = () => {},
    progress: (fraction: number) => void = () => {},
    { waits = [], ...options }: ListOptions = {},
  ): void {
    if (paths.length === 0) return clock.post(() => done(true));
    let left = paths.length;
    let complete = true;
    for (const path of paths) {
      this.ask(
        path,
        waits.includes(path) ? 'waiting' : 'passing',
        (content) => {
          left--;
          complete &&= content !== undefined;
          progress(1 - left / paths.length);
          if (left === 0) done(complete);
        },
        options,
      );
    }
  }

  /** A loaded file, or a picture whose size is known. */
  get<T = unknown>(path: string): T | undefined {
    return (this.cache.get(path) ?? this.packed.get(path)) as T | undefined;
  }

  /** Whether a file is in memory. Of a picture `get` may know only the size. */
  has(path: string): boolean {
    const content = this.get(path);
    return content !== undefined && !(PICTURE.test(path) && this.lacksPage(content as Texture));
  }

  put(path: string, content: unknown): void {
    this.countAtlas(path, -1);
    this.cache.set(path, content);
    this.countAtlas(path, 1);
  }

  /** Number of files that are still to come. */
  get loading(): number {
    return this.jobs.size;
  }

  /** Number of files that are being read; the others of `loading` only wait for the next frame. */
  get reading(): number {
    return this.busy;
  }

  /** The picture files that take memory. */
  get held(): Page[] {
    return [...this.pages.values()].filter(({ source }) => source);
  }

  /** Whether files of a folder are still to come. */
  isLoadingFrom(folder: string): boolean {
    for (const path of this.jobs.keys()) if (path.startsWith(folder)) return true;
    return false;
  }

  /** Forgets a file and the picture memory behind it, unless another atlas draws from that too. */
  drop(path: string): void {
    const content = this.cache.get(path);
    this.countAtlas(path, -1);
    this.cache.delete(path);
    const page = this.pages.get(path) ?? pageOf(content);
    if (page && (page.path === path || !this.atlases.get(page))) this.forget(page);
  }

  private countAtlas(path: string, change: 1 | -1): void {
    const page = path.endsWith('.atlas') ? pageOf(this.cache.get(path)) : undefined;
    if (page) this.atlases.set(page, (this.atlases.get(page) ?? 0) + change);
  }

  /** A picture as far as it is known: its size stands before its page is there. */
  texture(path: string): Texture | undefined {
    return this.get<Texture>(path);
  }

  /** Fetches a page for drawing. `done` is not called when there is none. */
  open(page: Page, done: () => void): void {
    if (page.source) return done();
    this.load(page.path, () => page.source && done(), { priority: 0 });
  }

  /** Called with every page whose picture memory is to be freed. */
  onForget: (page: Page) => void = () => {};

  private forget(page: Page): void {
    this.onForget(page);
    const { source } = page;
    // Safari keeps the memory of a bitmap that is not closed, until new pictures stay black.
    if (source && 'close' in source) source.close();
    page.source = undefined;
    // Else the picture would count as loaded, and nobody would fetch it again.
    this.cache.delete(page.path);
    const arrived = source && this.jobs.get(page.path);
    if (!arrived) return;
    arrived.keep = false;
    this.jobs.delete(page.path);
  }

  /** The page of a picture file, shared by all who draw from it. */
  page(path: string): Page {
    let page = this.pages.get(path);
    if (!page) this.pages.set(path, (page = { path, source: undefined }));
    return page;
  }

  private lacksPage(texture: Texture): boolean {
    return texture.page.source === undefined && !this.cache.has(texture.page.path);
  }

  private startJobs(): void {
    while (this.busy < MOST_AT_ONCE && this.queue.length > 0) {
      let first = 0;
      for (let i = 1; i < this.queue.length; i++) {
        if (this.queue[i].priority < this.queue[first].priority) first = i;
      }
      if (this.queue[first].priority >= AHEAD && this.busy >= MOST_AHEAD) return;
      const [job] = this.queue.splice(first, 1);
      this.busy++;
      void this.run(job);
    }
  }

  private async run(job: Job): Promise<void> {
    let content: unknown;
    let isLost = false;
    try {
      content = await this.read(job.path);
      this.pause = PAUSE.least;
    } catch (error) {
      isLost = error instanceof OutOfReach;
      const reason = error instanceof Error ? error.message : String(error);
      if (!isLost || !job.wasLost) console.warn(`cannot load "${job.path}": ${reason}`);
      if (!isLost) this.onMissing(job.path);
    }
    this.busy--;
    this.startJobs();
    clock.post(() => {
      if (isLost) return this.postpone(job);
      if (this.jobs.get(job.path) === job) this.jobs.delete(job.path);
      if (content !== undefined && job.keep) this.put(job.path, content);
      for (const done of [...job.waiting, ...job.passing]) done(content);
    });
  }

  private postpone(job: Job): void {
    job.wasLost = true;
    if (job.waiting.length > 0) {
      if (this.lost.size === 0) clock.timers.once(this.pause, this, this.tryAgain);
      this.lost.add(job);
    } else this.jobs.delete(job.path);
    for (const done of job.passing.splice(0)) done(undefined);
  }

  private tryAgain(): void {
    this.pause = Math.min(this.pause * 2, PAUSE.most);
    this.queue.push(...this.lost);
    this.lost.clear();
    this.startJobs();
  }

  private async read(path: string): Promise<unknown> {
    if (PICTURE.test(path)) return this.readPicture(path);
    const address = this.address(path);
    if (SOUND.test(path)) return this.source.bytes(address);
    const text = await this.source.text(address);
    const name = path.replace(/\?.*$/, '');
    if (name.endsWith('.atlas')) {
      const file = JSON.parse(text) as AtlasFile;
      const page = this.page(beside(path, file.picture));
      page.isAnimated = true;
      if (this.fine?.test(path)) page.isFine = true;
      return readAtlas(path, file, page);
    }
    if (name.endsWith('.fnt')) {
      const file = JSON.parse(text) as FontFile;
      return readFont(path, file, this.page(beside(path, file.picture)));
    }
    return /\.(json|scene|lang)$/.test(name) ? JSON.parse(text) : text;
  }

  /** Many pictures of one page may be asked for at once; the page is fetched once. */
  private fetch(page: Page): Promise<void> {
    if (page.source) return Promise.resolve();
    let fetching = this.fetching.get(page);
    if (!fetching) {
      fetching = this.source
        .picture(this.address(page.path))
        .then((source) => void (page.source = source))
        .finally(() => this.fetching.delete(page));
      this.fetching.set(page, fetching);
    }
    return fetching;
  }

  private async readPicture(path: string): Promise<Texture> {
    const packed = this.packed.get(path);
    const page = packed?.page ?? this.page(path);
    await this.fetch(page);
    if (packed) return packed;
    const width = page.source?.width ?? 0;
    const height = page.source?.height ?? 0;
    return { page, frame: [0, 0, width, height], width, height };
  }
}

function pageOf(content: unknown): Page | undefined {
  if (typeof content !== 'object' || content === null) return undefined;
  if ('page' in content) return (content as Texture).page;
  if ('frames' in content) return (content as { frames: { texture: Texture }[] }).frames[0]?.texture.page;
  return undefined;
}

export const files = new Files();

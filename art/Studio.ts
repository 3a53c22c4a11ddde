import { availableParallelism, totalmem } from 'node:os';
import { Worker } from 'node:worker_threads';
import { KEPT_DRAWINGS } from './kind';
import type { Answer } from './worker';

interface Job {
  path: string;
  isWanted: () => boolean;
  done: (file: Buffer) => void;
  fail: (error: Error) => void;
}

/** A worker thread, or a process that behaves like one. */
export interface Painter {
  ref(): void;
  unref(): void;
  postMessage(path: string): void;
  on(event: 'message', hear: (answer: Answer) => void): unknown;
  on(event: 'error', hear: (error: Error) => void): unknown;
}

/** What a painter may come to take, with its share of what the game needs. */
const ROOM = 1e9;

/** How many can draw at once on so many cores. A container may have less memory than the machine; 0 means unknown. */
export function painters(cores: number): number {
  const memory = Math.min(totalmem(), process.constrainedMemory() || Infinity);
  return Math.max(1, Math.floor(Math.min(cores, memory / ROOM)));
}

const hirePainter = (): Painter => new Worker(new URL('./worker.mjs', import.meta.url), { execArgv: [] });

/** Fights ask for many of these at once, and go on without them. Pages would have holes. */
const MOVES = /^(role|monster)\/\w+_[^s]\/|^effect\//;

const drawingOf = ({ path }: Job) => path.replace(/\.(atlas|webp)$/, '');

/** Draws slow pictures in a few workers, what a player waits for first. */
export class Studio {
  private readonly waiting: Job[] = [];
  private readonly busy = new Map<Painter, Job>();
  /** The latest drawings of each worker who is there. */
  private readonly drawings = new Map<Painter, string[]>();

  constructor(
    private most = painters(Math.min(3, availableParallelism() - 1)),
    private readonly hire = hirePainter,
  ) {}

  /** Takes the whole machine, for when nobody plays meanwhile. */
  hurry(): void {
    this.most = painters(availableParallelism());
  }

  draw(path: string, isWanted: () => boolean): Promise<Buffer> {
    return new Promise((done, fail) => {
      this.waiting.push({ path, isWanted, done, fail });
      this.startJobs();
    });
  }

  private startJobs(): void {
    while (this.busy.size < this.most) {
      const job = this.nextJob();
      if (!job) return;
      this.waiting.splice(this.waiting.indexOf(job), 1);
      this.start(this.ownerOf(job) ?? this.findIdle() ?? this.employ(), job);
    }
  }

  /** Whoever makes the other half of a drawing is waited for. */
  private nextJob(): Job | undefined {
    const ready = this.waiting.filter((job) => {
      const owner = this.ownerOf(job);
      return !owner || !this.busy.has(owner);
    });
    const wanted = ready.filter((job) => job.isWanted());
    return wanted.find(({ path }) => !MOVES.test(path)) ?? wanted[0] ?? ready[0];
  }

  private ownerOf(job: Job): Painter | undefined {
    for (const [painter, drawings] of this.drawings) if (drawings.includes(drawingOf(job))) return painter;
    return undefined;
  }

  private findIdle(): Painter | undefined {
    return [...this.drawings.keys()].find((painter) => !this.busy.has(painter));
  }

  private start(painter: Painter, job: Job): void {
    const others = this.drawings.get(painter)!.filter((drawing) => drawing !== drawingOf(job));
    this.drawings.set(painter, [...others, drawingOf(job)].slice(-KEPT_DRAWINGS));
    this.busy.set(painter, job);
    painter.ref();
    // oxlint-disable-next-line unicorn/require-post-message-target-origin -- workers have no origin
    painter.postMessage(job.path);
  }

  private employ(): Painter {
    const painter = this.hire();
    this.drawings.set(painter, []);
    painter.on('message', ({ file, error }: Answer) => {
      const job = this.take(painter);
      // An idle worker does not keep the program alive.
      painter.unref();
      if (file) job?.done(Buffer.from(file));
      else job?.fail(new Error(error));
      this.startJobs();
    });
    painter.on('error', (error: Error) => {
      this.drawings.delete(painter);
      this.take(painter)?.fail(error);
      this.startJobs();
    });
    return painter;
  }

  private take(painter: Painter): Job | undefined {
    const job = this.busy.get(painter);
    this.busy.delete(painter);
    return job;
  }
}

import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';
import type { Answer } from './worker';

interface Job {
  path: string;
  isWanted: () => boolean;
  done: (file: Buffer) => void;
  fail: (error: Error) => void;
}

/** Draws slow pictures in a few workers, what a player waits for first. */
export class Studio {
  private readonly most = Math.max(1, Math.min(3, availableParallelism() - 1));
  private readonly waiting: Job[] = [];
  private readonly idle: Worker[] = [];
  private readonly busy = new Map<Worker, Job>();

  draw(path: string, isWanted: () => boolean): Promise<Buffer> {
    return new Promise((done, fail) => {
      this.waiting.push({ path, isWanted, done, fail });
      this.startNext();
    });
  }

  private startNext(): void {
    if (this.waiting.length === 0 || this.busy.size >= this.most) return;
    const urgent = this.waiting.findIndex((job) => job.isWanted());
    const [job] = this.waiting.splice(Math.max(0, urgent), 1);
    const worker = this.idle.pop() ?? this.hire();
    this.busy.set(worker, job);
    worker.ref();
    // oxlint-disable-next-line unicorn/require-post-message-target-origin -- workers have no origin
    worker.postMessage(job.path);
  }

  private hire(): Worker {
    const worker = new Worker(new URL('./worker.mjs', import.meta.url), { execArgv: [] });
    worker.on('message', ({ file, error }: Answer) => {
      const job = this.take(worker);
      // An idle worker does not keep the program alive.
      worker.unref();
      this.idle.push(worker);
      if (file) job?.done(Buffer.from(file));
      else job?.fail(new Error(error));
      this.startNext();
    });
    worker.on('error', (error) => {
      this.take(worker)?.fail(error);
      this.startNext();
    });
    return worker;
  }

  private take(worker: Worker): Job | undefined {
    const job = this.busy.get(worker);
    this.busy.delete(worker);
    return job;
  }
}

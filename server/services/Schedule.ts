/** The services' clock may be set or run fast, so it is looked at this often, in real milliseconds. */
const LOOK_EVERY = 50;

export interface Timer {
  cancel(): void;
}

interface Entry {
  at: number;
  readonly run: () => void;
}

/** Timers on the services' clock. They belong to no connection and end with the program. */
export class Schedule {
  private readonly now: () => number;
  /** The earliest comes first. */
  private entries: Entry[] = [];
  private looking: NodeJS.Timeout | undefined;
  private lastNow = 0;

  constructor(now: () => number) {
    this.now = now;
  }

  /** When the clock goes back, all timers do. */
  private follow(): number {
    const now = this.now();
    const back = this.lastNow - now;
    if (back > 0) for (const entry of this.entries) entry.at -= back;
    return (this.lastNow = now);
  }

  get size(): number {
    return this.entries.length;
  }

  after(ms: number, run: () => void): Timer {
    const entry = { at: this.follow() + Math.max(1, ms), run };
    this.entries.splice(this.entries.findLastIndex(({ at }) => at <= entry.at) + 1, 0, entry);
    this.looking ??= setInterval(() => this.runDue(), LOOK_EVERY).unref();
    return { cancel: () => void (this.entries = this.entries.filter((other) => other !== entry)) };
  }

  /** Tests call this after they have moved the clock. */
  runDue(): void {
    const now = this.follow();
    while (this.entries.length > 0 && this.entries[0].at <= now) {
      try {
        this.entries.shift()!.run();
      } catch (error) {
        console.error(error);
      }
    }
    if (this.entries.length === 0) this.close();
  }

  close(): void {
    this.entries = [];
    clearInterval(this.looking);
    this.looking = undefined;
  }
}

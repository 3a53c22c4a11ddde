import { clock } from '../../platform/clock/Clock';
import { guard } from '../../platform/clock/guard';
import type { Callback } from '../../platform/clock/Timers';

/** What a timer acts on. The timers of a destroyed one end by themselves. */
export type TimerTarget = (object & { readonly destroyed?: boolean }) | null | undefined;

/** One timer of a list. */
export abstract class Tick {
  id = 0;
  live = true;

  constructor(
    readonly cb: Callback,
    readonly target: TimerTarget,
    public end: number,
  ) {}

  /** Called at every tick of the list. */
  abstract serve(): void;
}

/** Timers that share one repeating tick of the clock, which runs only while there are any. */
export class TickList<T extends Tick> {
  private ticks: T[] = [];
  private lastId = 0;
  private serving = false;

  constructor(private readonly interval: number) {}

  add(tick: T): number {
    tick.id = ++this.lastId;
    if (this.ticks.push(tick) === 1) clock.timers.loop(this.interval, this, this.serve);
    return tick.id;
  }

  remove(id: number): void {
    const tick = this.ticks.find((one) => one.id === id);
    if (!tick) return;
    tick.live = false;
    this.tidy();
  }

  /** Removes all timers, including those that `farewell` adds meanwhile. */
  clear(farewell: (tick: T) => void = () => {}): void {
    for (const tick of this.ticks.slice()) if (tick.live) farewell(tick);
    for (const tick of this.ticks) tick.live = false;
    this.tidy();
  }

  private serve(): void {
    this.serving = true;
    // Timers added by a callback first run at the next tick.
    const count = this.ticks.length;
    for (let i = 0; i < count; i++) {
      const tick = this.ticks[i];
      if (tick.live) guard(tick, tick.serve);
    }
    this.serving = false;
    this.tidy();
  }

  private tidy(): void {
    if (this.serving || this.ticks.every(isLive)) return;
    this.ticks = this.ticks.filter(isLive);
    if (this.ticks.length === 0) clock.timers.clear(this, this.serve);
  }
}

const isLive = (tick: Tick): boolean => tick.live;

import type { Clock } from './Clock';
import { guard } from './guard';
import { Moment } from './MomentQueue';

// oxlint-disable-next-line typescript/no-explicit-any -- the arguments are those of the call that sets the timer
export type Callback = (...args: any[]) => void;

type Owner = object | null | undefined;

/** Stands for the owner of timers that have none. */
const NOBODY = {};
const NOTHING: Callback = () => {};
const NO_ARGS: unknown[] = [];

class Timer extends Moment {
  interval = 0;
  /** Frames between two calls; 0 for timers that count milliseconds. */
  frames = 0;
  nextFrame = 0;
  repeats = false;
  live = true;
  args = NO_ARGS;
  /** The next one of the same owner. */
  next: Timer | undefined = undefined;

  constructor(
    private readonly timers: Timers,
    public owner: Owner,
    public callback: Callback,
  ) {
    super();
  }

  fire(): void {
    this.timers.fire(this);
  }
}

/** The timers of one kind, found by owner and callback. An owner has few, so they form a chain. */
class TimerIndex {
  /** Entries stay as long as their owners: a map that loses and gains entries builds new tables all the time. */
  private readonly owners = new WeakMap<object, Timer | undefined>();

  first(owner: Owner): Timer | undefined {
    return this.owners.get(owner ?? NOBODY);
  }

  get(owner: Owner, callback: Callback): Timer | undefined {
    let timer = this.first(owner);
    while (timer && timer.callback !== callback) timer = timer.next;
    return timer;
  }

  add(timer: Timer): void {
    timer.next = this.first(timer.owner);
    this.owners.set(timer.owner ?? NOBODY, timer);
  }

  delete({ owner, callback, next }: Timer): void {
    let before = this.first(owner)!;
    if (before.callback !== callback) {
      while (before.next!.callback !== callback) before = before.next!;
      before.next = next;
    } else this.owners.set(owner ?? NOBODY, next);
  }
}

/**
 * Timers are known by their callback and owner: setting the same pair again restarts it, clearing it
 * touches no other. Call-later requests are a kind of their own, but `clear` drops both.
 */
export class Timers {
  private readonly timed = new TimerIndex();
  private readonly later = new TimerIndex();
  private frameTimers: Timer[] = [];
  private laterQueue: Timer[] = [];
  private laterRunning: Timer[] = [];
  private frameGaps = false;
  /** Ended ones that counted milliseconds. The others may still stand in a list. */
  private readonly spare: Timer[] = [];

  constructor(private readonly clock: Clock) {}

  /** Calls once after some milliseconds. */
  once(ms: number, owner: Owner, callback: Callback, ...args: unknown[]): void {
    this.time(ms, false, owner, callback, args);
  }

  /** Calls at every full interval; a long frame counts as one. */
  loop(ms: number, owner: Owner, callback: Callback, ...args: unknown[]): void {
    this.time(ms, true, owner, callback, args);
  }

  frameOnce(frames: number, owner: Owner, callback: Callback, ...args: unknown[]): void {
    this.count(frames, false, owner, callback, args);
  }

  frameLoop(frames: number, owner: Owner, callback: Callback, ...args: unknown[]): void {
    this.count(frames, true, owner, callback, args);
  }

  /** Calls once at the end of this frame, however often it is asked for. */
  callLater(owner: Owner, callback: Callback, ...args: unknown[]): void {
    const waiting = this.later.get(owner, callback);
    if (waiting) {
      waiting.args = args;
      return;
    }
    const timer = new Timer(this, owner, callback);
    timer.args = args;
    this.later.add(timer);
    this.laterQueue.push(timer);
  }

  clear(owner: Owner, callback: Callback): void {
    const timer = this.timed.get(owner, callback);
    if (timer) this.end(timer);
    const later = this.later.get(owner, callback);
    if (later) this.endLater(later);
  }

  clearAll(owner: Owner): void {
    for (let timer; (timer = this.timed.first(owner));) this.end(timer);
    for (let timer; (timer = this.later.first(owner));) this.endLater(timer);
  }

  /** For the clock: a timer's moment has come. */
  fire(timer: Timer): void {
    const { owner, callback, args } = timer;
    if (timer.repeats) {
      const missed = Math.floor((this.clock.frameTime - timer.time) / timer.interval);
      this.clock.schedule(timer, timer.time + (missed + 1) * timer.interval);
    } else {
      this.end(timer);
    }
    guard(owner, callback, args);
  }

  /** For the clock. */
  runFrame(): void {
    const { frame } = this.clock;
    const count = this.frameTimers.length;
    for (let i = 0; i < count; i++) {
      const timer = this.frameTimers[i];
      if (!timer.live || timer.nextFrame > frame) continue;
      if (timer.repeats) timer.nextFrame = frame + timer.frames;
      else this.end(timer);
      guard(timer.owner, timer.callback, timer.args);
    }
    if (this.frameGaps) {
      this.frameTimers = this.frameTimers.filter((timer) => timer.live);
      this.frameGaps = false;
    }
  }

  /** For the clock. */
  runLater(): void {
    if (this.laterQueue.length === 0) return;
    const batch = this.laterQueue;
    this.laterQueue = this.laterRunning;
    this.laterRunning = batch;
    for (const timer of batch) {
      if (!timer.live) continue;
      this.endLater(timer);
      guard(timer.owner, timer.callback, timer.args);
    }
    batch.length = 0;
  }

  private time(ms: number, repeats: boolean, owner: Owner, callback: Callback, args: unknown[]): void {
    const timer = this.timer(owner, callback, repeats, args);
    // At least 1, so that a timer that sets itself again cannot hold up a frame for ever.
    timer.interval = Math.max(1, ms);
    this.clock.schedule(timer, this.clock.now + timer.interval);
  }

  private count(frames: number, repeats: boolean, owner: Owner, callback: Callback, args: unknown[]): void {
    const timer = this.timer(owner, callback, repeats, args);
    timer.frames = Math.max(1, frames);
    timer.nextFrame = this.clock.frame + timer.frames;
    this.frameTimers.push(timer);
  }

  private timer(owner: Owner, callback: Callback, repeats: boolean, args: unknown[]): Timer {
    const old = this.timed.get(owner, callback);
    if (old) this.end(old);
    const timer = this.spare.pop() ?? new Timer(this, owner, callback);
    timer.owner = owner;
    timer.callback = callback;
    timer.live = true;
    timer.repeats = repeats;
    timer.args = args;
    this.timed.add(timer);
    return timer;
  }

  private end(timer: Timer): void {
    timer.live = false;
    this.timed.delete(timer);
    if (timer.frames) this.frameGaps = true;
    else this.putAway(timer);
  }

  private putAway(timer: Timer): void {
    this.clock.cancel(timer);
    timer.owner = timer.next = undefined;
    timer.callback = NOTHING;
    timer.args = NO_ARGS;
    this.spare.push(timer);
  }

  private endLater(timer: Timer): void {
    timer.live = false;
    this.later.delete(timer);
  }
}

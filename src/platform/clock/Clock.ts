import { guard } from './guard';
import { MomentQueue, type Moment } from './MomentQueue';
import { Timers } from './Timers';

/** Longest frame of `advance`, about that of a real display. */
const FRAME = 16;

/**
 * The one source of time. A frame runs what arrived from outside, then all due moments in time order,
 * each seeing its own time as `now`, then the frame callbacks, the call-later queue, and the drawing.
 */
export class Clock {
  /** Milliseconds since 1970. */
  now = 0;
  /** Length of the current frame. */
  delta = 0;
  /** Frames since the start. */
  frame = 0;
  /** Play speed of movement; movers divide their durations by it. */
  speed = 1;
  /** Frames a second that a display shows at most. */
  mostFrames = Infinity;

  readonly timers = new Timers(this);

  private readonly moments = new MomentQueue();
  private arrived: (() => void)[] = [];
  private running: (() => void)[] = [];
  private readonly movers: ((now: number) => void)[] = [];
  private readonly painters: (() => void)[] = [];
  private frameEnd = 0;

  /** Hands a result from outside (socket, pointer, loader) to the next frame. */
  post(run: () => void): void {
    this.arrived.push(run);
  }

  /** Runs the moment at a time; a waiting one moves there. */
  schedule(moment: Moment, time: number): void {
    this.moments.put(moment, time);
  }

  cancel(moment: Moment): void {
    this.moments.take(moment);
  }

  /** Called in every frame after the due moments: tweens and animations take their place in time. */
  onMove(mover: (now: number) => void): void {
    this.movers.push(mover);
  }

  /** Called at the end of every frame. */
  onDraw(painter: () => void): void {
    this.painters.push(painter);
  }

  /** Timers, tweens and animations whose moment is still to come. */
  get waiting(): number {
    return this.moments.size;
  }

  /** End of the frame that runs now. */
  get frameTime(): number {
    return Math.max(this.frameEnd, this.now);
  }

  /** Runs exactly one frame. */
  step(ms: number): void {
    this.frame++;
    this.delta = ms;
    this.frameEnd = this.now + ms;
    this.runArrived();
    for (let due = this.moments.next(this.frameEnd); due; due = this.moments.next(this.frameEnd)) {
      if (due.time > this.now) this.now = due.time;
      guard(due, due.fire);
    }
    this.now = this.frameEnd;
    for (const move of this.movers) move(this.now);
    this.timers.runFrame();
    this.timers.runLater();
    for (const paint of this.painters) paint();
  }

  /** Passes time in frames of the given length. */
  advance(ms: number, frame = FRAME): void {
    for (let rest = ms; rest > 0; rest -= frame) this.step(Math.min(frame, rest));
  }

  private runArrived(): void {
    if (this.arrived.length === 0) return;
    const batch = this.arrived;
    this.arrived = this.running;
    this.running = batch;
    for (const run of batch) guard(undefined, run);
    batch.length = 0;
  }
}

export const clock = new Clock();

import { clock } from './Clock';
import { type Ease, linear } from './ease';
import { guard } from './guard';
import { Moment } from './MomentQueue';

/** End values for the numbers of an object. */
export type Goals<T> = { [K in keyof T as NonNullable<T[K]> extends number ? K : never]?: number };

export interface TweenOptions {
  /** With 0 or less the end values come with the next frame, or right after the delay. */
  ms: number;
  ease?: Ease;
  /** Milliseconds before it starts; the start values are read only then. */
  delay?: number;
  done?: () => void;
  /** Called after every change of the values. */
  step?: () => void;
}

type Values = Record<string, number>;
type Write = (values: Values, value: number) => void;

/** Writing by a fixed name is several times faster, and these move in every frame. */
const WRITERS: Readonly<Record<string, Write | undefined>> = {
  x: (values, value) => void (values.x = value),
  y: (values, value) => void (values.y = value),
  alpha: (values, value) => void (values.alpha = value),
  scaleX: (values, value) => void (values.scaleX = value),
  scaleY: (values, value) => void (values.scaleY = value),
};

const writerOf = (key: string): Write => WRITERS[key] ?? ((values, value) => void (values[key] = value));

/** The way of one number. */
interface Track {
  readonly key: string;
  readonly write: Write;
  readonly goal: number;
  start: number;
  /** False once a later tween leads the number. */
  live: boolean;
}

const moving = new Set<Tween>();
/** Tweens that wait or run. */
const byTarget = new Map<object, Tween[]>();

clock.onMove(() => {
  for (const tween of moving) guard(tween, tween.move);
});

/**
 * Leads numbers of an object to their end values. In between they follow the frames; the end comes at its
 * own exact time, so that chains never drift. The tween of a destroyed node ends without a word.
 */
export class Tween extends Moment {
  private readonly target: object;
  private readonly options: TweenOptions;
  private readonly values: Values;
  private readonly tracks: Track[];
  private readonly ms: number;
  private readonly ease: Ease;
  private readonly delay: number;
  /** What was left when it was paused. */
  private left = 0;

  constructor(target: object, goals: object, options: TweenOptions) {
    super();
    this.target = target;
    this.options = options;
    this.values = target as Values;
    this.tracks = Object.entries(goals).map(([key, goal]) => ({
      key,
      write: writerOf(key),
      goal,
      start: NaN,
      live: false,
    }));
    this.ms = options.ms > 0 ? options.ms : 1;
    this.ease = options.ease ?? linear;
    this.delay = options.delay ?? 0;
  }

  start(): this {
    this.stop();
    const others = byTarget.get(this.target);
    if (others) others.push(this);
    else byTarget.set(this.target, [this]);
    if (this.delay > 0) clock.schedule(this, clock.now + this.delay);
    else this.begin();
    return this;
  }

  /** The values stay as they are and `done` is not called. */
  stop(): void {
    clock.cancel(this);
    moving.delete(this);
    this.left = 0;
    const all = byTarget.get(this.target);
    const place = all?.indexOf(this) ?? -1;
    if (place < 0) return;
    if (all!.length === 1) byTarget.delete(this.target);
    else all!.splice(place, 1);
  }

  pause(): void {
    if (this.slot < 0) return;
    this.left = Math.max(0, this.time - clock.now);
    clock.cancel(this);
  }

  resume(): void {
    if (this.slot >= 0 || !byTarget.get(this.target)?.includes(this)) return;
    clock.schedule(this, clock.now + this.left);
  }

  /** Back to the values it started from. */
  rewind(): void {
    for (const track of this.tracks) this.values[track.key] = track.start;
  }

  /** Takes the end values now, without a word. */
  finish(): void {
    this.start();
    for (const track of this.tracks) if (track.live) this.values[track.key] = track.goal;
    this.stop();
  }

  /** For the clock: the delay or the tween itself is over. */
  fire(): void {
    if (!moving.has(this)) {
      this.begin();
      if (this.options.ms > 0) return;
    }
    this.stop();
    if (this.targetGone) return;
    for (const track of this.tracks) if (track.live) this.values[track.key] = track.goal;
    this.options.step?.();
    this.options.done?.();
  }

  /** For the clock: takes the place that belongs to this frame. */
  move(): void {
    if (this.targetGone) return this.stop();
    if (this.slot < 0) return;
    this.follow();
    this.options.step?.();
  }

  private begin(): void {
    for (const other of byTarget.get(this.target)!) if (other !== this) other.yieldTo(this);
    for (const track of this.tracks) {
      track.start = this.values[track.key];
      track.live = true;
    }
    moving.add(this);
    clock.schedule(this, clock.now + this.ms);
  }

  /** Of two tweens on one number the later one leads it, from where the earlier one has brought it. */
  private yieldTo(later: Tween): void {
    if (!moving.has(this)) return;
    for (const track of this.tracks) {
      if (!track.live || !later.tracks.some((one) => one.key === track.key)) continue;
      if (this.slot >= 0) this.follow();
      track.live = false;
    }
  }

  private follow(): void {
    const way = this.ease(1 - (this.time - clock.now) / this.ms);
    for (const { write, start, goal, live } of this.tracks) {
      if (live) write(this.values, start + (goal - start) * way);
    }
  }

  private get targetGone(): boolean {
    return (this.target as { destroyed?: boolean }).destroyed === true;
  }
}

export function tween<T extends object>(target: T, goals: Goals<NoInfer<T>>, options: TweenOptions): Tween {
  return new Tween(target, goals, options).start();
}

/** Stops all tweens of a target, those of timelines included. */
export function stopTweens(target: object): void {
  for (const one of byTarget.get(target)?.slice() ?? []) one.stop();
}

import { type Member, Roster } from '../Roster';
import { clock } from './Clock';
import { type Ease, linear, Progress } from './ease';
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

/** A number of a target, and the value that it is to take now. */
export interface Lead {
  readonly key: string;
  readonly value: number;
  /** False for one that is left alone. */
  readonly live: boolean;
}

/** Nodes take their numbers in a way of their own. */
type Target = Record<string, number> & { destroyed?: boolean; followLeads?(leads: readonly Lead[]): void };

/** The way of one number. */
class Track implements Lead {
  key = '';
  value = NaN;
  start = NaN;
  goal = NaN;
  /** False once a later tween leads the number. */
  live = false;
}

const moving = new Roster<Tween>();
/** The first of the tweens that wait or run on a target. Entries stay, since the same targets move again and again. */
const byTarget = new WeakMap<object, Tween | undefined>();
/** Released tweens, and the tracks that tweens had too many of. */
const spare = { tweens: [] as Tween[], tracks: [] as Track[] };
const progress = new Progress();

const move = (tween: Tween): void => guard(tween, tween.move);
clock.onMove(() => moving.walk(move));

/**
 * Leads numbers of an object to their end values. In between they follow the frames; the end comes at its
 * own exact time, so that chains never drift. The tween of a destroyed node ends without a word.
 */
export class Tween extends Moment implements Member {
  rosterPlace = -1;
  private target!: Target;
  private readonly tracks: Track[] = [];
  private ms = 0;
  private ease = linear;
  private delay = 0;
  private done: (() => void) | undefined = undefined;
  private step: (() => void) | undefined = undefined;
  /** What was left when it was paused. */
  private left = 0;
  private isListed = false;
  /** The next one on the same target. */
  private later: Tween | undefined = undefined;

  constructor(target: object, goals: object, options: TweenOptions) {
    super();
    this.aim(target, goals, options);
  }

  static stopAll(target: object): void {
    for (let one = byTarget.get(target); one; one = byTarget.get(target)) one.stop();
  }

  /** Ends what it did and gives it another task, for those who need new ones all the time. */
  aim(target: object, goals: object, { ms, ease = linear, delay = 0, done, step }: TweenOptions): this {
    this.stop();
    this.target = target as Target;
    let count = 0;
    for (const key in goals) {
      const track = (this.tracks[count++] ??= spare.tracks.pop() ?? new Track());
      track.key = key;
      track.goal = (goals as Target)[key];
      track.start = NaN;
      track.live = false;
    }
    while (this.tracks.length > count) spare.tracks.push(this.tracks.pop()!);
    this.ms = ms;
    this.ease = ease;
    this.delay = delay;
    this.done = done;
    this.step = step;
    return this;
  }

  get takesTime(): boolean {
    return this.ms > 0 || this.delay > 0;
  }

  start(): this {
    this.stop();
    let last = byTarget.get(this.target);
    while (last?.later) last = last.later;
    if (last) last.later = this;
    else byTarget.set(this.target, this);
    this.isListed = true;
    if (this.delay > 0) clock.schedule(this, clock.now + this.delay);
    else this.begin();
    return this;
  }

  /** The values stay as they are and `done` is not called. */
  stop(): void {
    if (!this.isListed) return;
    clock.cancel(this);
    moving.delete(this);
    let before = byTarget.get(this.target)!;
    if (before !== this) {
      while (before.later !== this) before = before.later!;
      before.later = this.later;
    } else byTarget.set(this.target, this.later);
    this.left = 0;
    this.isListed = false;
    this.later = undefined;
  }

  /** Stops it and lets `tween` hand it out again, so whoever holds it must forget it. */
  release(): void {
    this.stop();
    this.done = this.step = undefined;
    spare.tweens.push(this);
  }

  pause(): void {
    if (this.slot < 0) return;
    this.left = Math.max(0, this.time - clock.now);
    clock.cancel(this);
  }

  resume(): void {
    if (this.slot >= 0 || !this.isListed) return;
    clock.schedule(this, clock.now + this.left);
  }

  /** Back to the values it started from. */
  rewind(): void {
    for (const track of this.tracks) this.target[track.key] = track.start;
  }

  /** Takes the end values now, without a word. */
  finish(): void {
    this.start();
    this.arrive();
    this.stop();
  }

  /** For the clock: the delay or the tween itself is over. */
  fire(): void {
    if (!moving.has(this)) {
      this.begin();
      if (this.ms > 0) return;
    }
    this.stop();
    if (this.targetGone) return;
    // The step may release it.
    const { step, done } = this;
    this.arrive();
    step?.();
    done?.();
  }

  /** For the clock: takes the place that belongs to this frame. */
  move(): void {
    if (this.targetGone) return this.stop();
    if (this.slot < 0) return;
    this.follow();
    this.step?.();
  }

  private begin(): void {
    for (let other = byTarget.get(this.target); other; other = other.later)
      if (other !== this) other.yieldTo(this);
    for (const track of this.tracks) {
      track.start = this.target[track.key];
      track.live = true;
    }
    moving.add(this);
    clock.schedule(this, clock.now + this.length);
  }

  /** Of two tweens on one number the later one leads it, from where the earlier one has brought it. */
  private yieldTo(later: Tween): void {
    if (!moving.has(this)) return;
    for (const track of this.tracks) {
      if (!track.live || !later.leads(track.key)) continue;
      if (this.slot >= 0) this.follow();
      track.live = false;
    }
  }

  private leads(key: string): boolean {
    return this.tracks.some((track) => track.key === key);
  }

  private follow(): void {
    progress.time = 1 - (this.time - clock.now) / this.length;
    this.ease(progress);
    const { way } = progress;
    for (const track of this.tracks) track.value = track.start + (track.goal - track.start) * way;
    this.write();
  }

  private arrive(): void {
    for (const track of this.tracks) track.value = track.goal;
    this.write();
  }

  private write(): void {
    const { target, tracks } = this;
    if (target.followLeads) target.followLeads(tracks);
    else for (const { key, value, live } of tracks) if (live) target[key] = value;
  }

  private get length(): number {
    return this.ms > 0 ? this.ms : 1;
  }

  private get targetGone(): boolean {
    return this.target.destroyed === true;
  }
}

export function tween<T extends object>(target: T, goals: Goals<NoInfer<T>>, options: TweenOptions): Tween {
  return (spare.tweens.pop()?.aim(target, goals, options) ?? new Tween(target, goals, options)).start();
}

/** Stops all tweens of a target, those of timelines included. */
export function stopTweens(target: object): void {
  Tween.stopAll(target);
}

import type { Ease } from './ease';
import { type Goals, Tween, type TweenOptions } from './Tween';

export interface StepOptions {
  /** A step without any time is done at once. */
  ms: number;
  ease?: Ease;
  /** Milliseconds before the step starts. */
  pause?: number;
}

export interface PlayOptions {
  /** Begins again after the last step, from the values that the round started with. */
  loop?: boolean;
  /** Called after the last step, in a loop after every round. */
  done?: () => void;
  /** Called with the name of every label on the way. */
  passed?: (label: string) => void;
}

/** A tween or a label. */
type Step = Tween | string;

/** Steps that run one after the other, each from the values that it finds. */
export class Timeline {
  private readonly steps: Step[] = [];
  /** Steps beyond these are left from before `clear`, and are used again. */
  private count = 0;
  private options: PlayOptions = {};
  private place = 0;
  private current: Tween | undefined;
  /** Changes with every start and stop, so that an old round knows that it is over. */
  private round = 0;
  /** For the tweens, when they are done. */
  private readonly advance = this.go.bind(this);
  /** Filled anew for every step. */
  private readonly manner: TweenOptions = { ms: 0, ease: undefined, delay: 0, done: this.advance };

  to<T extends object>(target: T, goals: Goals<NoInfer<T>>, options: StepOptions): this {
    const { manner } = this;
    manner.ms = options.ms;
    manner.ease = options.ease;
    manner.delay = options.pause;
    const old = this.steps[this.count];
    this.steps[this.count++] =
      old instanceof Tween ? old.aim(target, goals, manner) : new Tween(target, goals, manner);
    return this;
  }

  wait(ms: number): this {
    return this.to({}, {}, { ms });
  }

  label(name: string): this {
    this.steps[this.count++] = name;
    return this;
  }

  /** Stops, and forgets its steps. */
  clear(): this {
    this.stop();
    this.count = 0;
    return this;
  }

  /** Plays from the first step on. */
  play(options: PlayOptions = {}): this {
    this.stop();
    this.options = options;
    this.place = 0;
    this.advance();
    return this;
  }

  /** The values stay as they are and `done` is not called. */
  stop(): void {
    this.round++;
    this.current?.stop();
    this.current = undefined;
  }

  pause(): void {
    this.current?.pause();
  }

  resume(): void {
    this.current?.resume();
  }

  private go(): void {
    const { round } = this;
    this.current = undefined;
    while (this.place < this.count) {
      const step = this.steps[this.place++];
      if (typeof step === 'string') {
        this.options.passed?.(step);
        if (round !== this.round) return;
      } else if (step.takesTime) {
        this.current = step;
        step.start();
        return;
      } else {
        step.finish();
      }
    }
    this.options.done?.();
    if (round === this.round && this.options.loop && this.takesTime) this.repeat();
  }

  private repeat(): void {
    for (let place = this.count - 1; place >= 0; place--) {
      const step = this.steps[place];
      if (step instanceof Tween) step.rewind();
    }
    this.place = 0;
    this.advance();
  }

  private get takesTime(): boolean {
    return this.steps.some((step, place) => place < this.count && step instanceof Tween && step.takesTime);
  }
}

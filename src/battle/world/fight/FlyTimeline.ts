import { clock } from '../../../platform/clock/Clock';
import { guard } from '../../../platform/clock/guard';
import { get, restore } from '../../../core/base/pool';
import { type FlyLabel, restoreFlyLabel } from './flyLabels';

const SIGN = 'FlyTimeline';

const KEYS = ['x', 'y', 'scale', 'alpha'] as const;

type Goals = { readonly [K in (typeof KEYS)[number]]?: number };

/** One way to go; a value without a goal stays. */
class Way {
  pause = 0;
  ms = 0;
  readonly starts = new Float64Array(KEYS.length);
  readonly goals = new Float64Array(KEYS.length);
}

let guides = 0;

/** The next number by which a label or a timeline is known. */
export function getGuide(): number {
  return guides++;
}

/**
 * Leads a label along a few ways, each from where it finds the label, and then gives it back. Labels fly all
 * the time, so timelines and their ways are used again.
 */
export class FlyTimeline {
  /** Those that run. */
  static readonly running = new Map<number, FlyTimeline>();

  private guide = -1;
  private label: FlyLabel | undefined;
  private readonly ways: Way[] = [];
  private count = 0;
  private place = 0;
  /** When the present way began, with its pause. */
  private since = 0;

  static get(label: FlyLabel): FlyTimeline {
    const timeline = get(SIGN, FlyTimeline);
    timeline.label = label;
    timeline.count = 0;
    return timeline;
  }

  to(goals: Goals, ms: number, pause = 0): this {
    const way = (this.ways[this.count++] ??= new Way());
    way.ms = ms;
    way.pause = pause;
    for (let i = 0; i < KEYS.length; i++) way.goals[i] = goals[KEYS[i]] ?? NaN;
    return this;
  }

  play(): void {
    this.guide = getGuide();
    FlyTimeline.running.set(this.guide, this);
    this.place = 0;
    this.since = clock.now;
    this.begin();
  }

  /** The label stays where it is. The timeline may soon lead another one. */
  stop(): void {
    if (!FlyTimeline.running.delete(this.guide)) return;
    this.label = undefined;
    restore(SIGN, this);
  }

  /** For the clock. */
  readonly move = (): void => {
    while (this.place < this.count) {
      const way = this.ways[this.place];
      const passed = clock.now - this.since - way.pause;
      if (passed < 0) return;
      this.follow(way, Math.min(passed / way.ms, 1));
      if (passed < way.ms) return;
      this.since += way.pause + way.ms;
      this.place++;
      this.begin();
    }
    restoreFlyLabel(this.label!, this);
  };

  private begin(): void {
    if (this.place >= this.count) return;
    const { starts } = this.ways[this.place];
    for (let i = 0; i < KEYS.length; i++) starts[i] = this.label![KEYS[i]];
  }

  private follow({ starts, goals }: Way, share: number): void {
    for (let i = 0; i < KEYS.length; i++) {
      const goal = goals[i];
      if (!Number.isNaN(goal)) this.label![KEYS[i]] = starts[i] + (goal - starts[i]) * share;
    }
  }
}

clock.onMove(() => {
  for (const timeline of FlyTimeline.running.values()) guard(timeline, timeline.move);
});

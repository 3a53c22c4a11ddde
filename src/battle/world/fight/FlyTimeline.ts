import { clock } from '../../../platform/clock/Clock';
import { guard } from '../../../platform/clock/guard';
import { get, restore } from '../../../core/base/pool';
import { type FlyLabel, restoreFlyLabel } from './flyLabels';

const SIGN = 'FlyTimeline';

/** Where a label is to get; a value that is left out stays. */
interface Goals {
  readonly y?: number;
  readonly scale?: number;
  readonly alpha?: number;
}

/** One way to go, with NaN for what stays. */
class Way {
  pause = 0;
  ms = 0;
  y = NaN;
  scale = NaN;
  alpha = NaN;
}

const between = (start: number, goal: number, share: number): number => start + (goal - start) * share;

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
  /** When the present way began, with its pause, and how the label was then. */
  private since = 0;
  private y = 0;
  private scale = 1;
  private alpha = 1;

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
    way.y = goals.y ?? NaN;
    way.scale = goals.scale ?? NaN;
    way.alpha = goals.alpha ?? NaN;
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
  move(): void {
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
  }

  private begin(): void {
    const label = this.label!;
    this.y = label.y;
    this.scale = label.scale;
    this.alpha = label.alpha;
  }

  private follow(way: Way, share: number): void {
    const label = this.label!;
    if (!Number.isNaN(way.y)) label.y = between(this.y, way.y, share);
    if (!Number.isNaN(way.scale)) label.scale = between(this.scale, way.scale, share);
    if (!Number.isNaN(way.alpha)) label.alpha = between(this.alpha, way.alpha, share);
  }
}

clock.onMove(() => {
  for (const timeline of FlyTimeline.running.values()) guard(timeline, timeline.move);
});

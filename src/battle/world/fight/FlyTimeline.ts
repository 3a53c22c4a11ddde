import { clock } from '../../../platform/clock/Clock';
import { guard } from '../../../platform/clock/guard';
import type { Lead } from '../../../platform/clock/Tween';
import { Roster } from '../../../platform/Roster';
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

/** One number of the label on the present way. */
class Line implements Lead {
  value = NaN;
  start = NaN;
  goal = NaN;
  live = false;

  constructor(readonly key: 'y' | 'scaleX' | 'scaleY' | 'alpha') {}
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
  static readonly running = new Roster<FlyTimeline>();

  guide = -1;
  rosterPlace = -1;
  private label: FlyLabel | undefined;
  private readonly ways: Way[] = [];
  private count = 0;
  private place = 0;
  /** When the present way began, with its pause. */
  private since = 0;
  private readonly lines = [new Line('y'), new Line('scaleX'), new Line('scaleY'), new Line('alpha')];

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
    FlyTimeline.running.add(this);
    this.place = 0;
    this.since = clock.now;
    this.begin();
  }

  /** The label stays where it is. The timeline may soon lead another one. */
  stop(): void {
    if (!FlyTimeline.running.delete(this)) return;
    this.label = undefined;
    restore(SIGN, this);
  }

  /** For the clock. */
  move(): void {
    while (this.place < this.count) {
      const way = this.ways[this.place];
      const passed = clock.now - this.since - way.pause;
      if (passed < 0) return;
      const share = Math.min(passed / way.ms, 1);
      for (const line of this.lines) line.value = line.start + (line.goal - line.start) * share;
      this.label!.followLeads(this.lines);
      if (passed < way.ms) return;
      this.since += way.pause + way.ms;
      this.place++;
      this.begin();
    }
    restoreFlyLabel(this.label!, this);
  }

  private begin(): void {
    if (this.place === this.count) return;
    const way = this.ways[this.place];
    for (const line of this.lines) {
      line.goal = line.key === 'y' ? way.y : line.key === 'alpha' ? way.alpha : way.scale;
      line.live = !Number.isNaN(line.goal);
      if (line.live) line.start = this.label![line.key];
    }
  }
}

const move = (timeline: FlyTimeline): void => guard(timeline, timeline.move);
clock.onMove(() => FlyTimeline.running.walk(move));

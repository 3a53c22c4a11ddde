import { clock } from '../../../platform/clock/Clock';
import type { Lead } from '../../../platform/clock/Tween';
import { Roster } from '../../../platform/Roster';
import { get, restore } from '../../../core/base/pool';
import { standsX, standsY } from '../render/RoleSprite';
import { type FlyLabel, restoreFlyLabel } from './flyLabels';

const SIGN = 'FlyTimeline';

/** Where a label is to get, and when; a value that is left out stays. */
interface Goals {
  readonly ms: number;
  readonly pause?: number;
  /** Pixels above the place where the label began. */
  readonly rise?: number;
  readonly scale?: number;
  readonly alpha?: number;
}

/** Ways to go one after the other, with NaN for what stays. */
export type Course = readonly Required<Goals>[];

export const course = (...ways: Goals[]): Course =>
  ways.map(({ ms, pause = 0, rise = NaN, scale = NaN, alpha = NaN }) => ({ ms, pause, rise, scale, alpha }));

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
 * Leads a label along a course, each way from where the last one ended, and then gives it back. Labels fly all
 * the time, so timelines are used again.
 */
export class FlyTimeline {
  /** Those that run. */
  static readonly running = new Roster<FlyTimeline>();

  guide = -1;
  rosterPlace = -1;
  label: FlyLabel | undefined;
  private ways: Course = [];
  private place = 0;
  private strength = 1;
  /** When the present way began, with its pause. */
  private since = NaN;
  private pause = NaN;
  private firstY = NaN;
  private readonly lines = [new Line('y'), new Line('scaleX'), new Line('scaleY'), new Line('alpha')];

  /** The strength is what a label shows with where its course says that it shows fully. */
  static play(label: FlyLabel, ways: Course, strength = 1): void {
    label.alpha = strength;
    get(SIGN, FlyTimeline).start(label, ways, strength);
  }

  private start(label: FlyLabel, ways: Course, strength: number): void {
    this.strength = strength;
    this.guide = getGuide();
    FlyTimeline.running.add(this);
    this.label = label;
    const { claim } = label;
    if (claim.over) {
      claim.overX = standsX(claim.over);
      claim.overY = standsY(claim.over);
      claim.carried = 0;
    }
    this.ways = ways;
    this.place = 0;
    this.since = clock.now;
    const [y, scaleX, scaleY, alpha] = this.lines;
    y.value = this.firstY = label.y;
    scaleX.value = label.scaleX;
    scaleY.value = label.scaleY;
    alpha.value = label.alpha;
    this.begin();
  }

  /** The label stays where it is. The timeline may soon lead another one. */
  stop(): void {
    if (!FlyTimeline.running.delete(this)) return;
    this.label = undefined;
    restore(SIGN, this);
  }

  /** In the moment in which it begins: the label is to show with less strength. */
  fade(strength: number): void {
    const [, , , alpha] = this.lines;
    this.strength = this.label!.alpha = alpha.value = strength;
    this.begin();
  }

  /** The label goes along with whom it flies over, but not when he dashes at a foe. */
  private accompany(): void {
    const { claim } = this.label!;
    if (!claim.over) return;
    const x = standsX(claim.over) - claim.overX;
    const y = standsY(claim.over) - claim.overY;
    if (x === 0 && y === 0) return;
    claim.overX += x;
    claim.overY += y;
    claim.carried += Math.abs(x) + Math.abs(y);
    this.shift(x, y);
  }

  /** Moves the label with the rest of its way. */
  shift(x: number, y: number): void {
    const { claim } = this.label!;
    claim.x += x;
    claim.y += y;
    this.label!.moveTo(this.label!.x + x, this.label!.y + y);
    this.firstY += y;
    const [line] = this.lines;
    line.value += y;
    line.start += y;
    line.goal += y;
  }

  /** Goes on to where the label is to be now. */
  move(): void {
    this.accompany();
    while (this.place < this.ways.length) {
      const way = this.ways[this.place];
      const passed = clock.now - this.since - this.pause;
      if (passed < 0) return;
      const share = Math.min(passed / way.ms, 1);
      for (const line of this.lines)
        if (line.live) line.value = line.start + (line.goal - line.start) * share;
      this.label!.followLeads(this.lines);
      if (passed < way.ms) return;
      this.since += this.pause + way.ms;
      this.place++;
      this.begin();
    }
    restoreFlyLabel(this.label!, this);
  }

  private begin(): void {
    if (this.place === this.ways.length) return;
    const way = this.ways[this.place];
    this.pause = way.pause;
    for (const line of this.lines) {
      line.goal =
        line.key === 'y'
          ? this.firstY - way.rise
          : line.key === 'alpha'
            ? way.alpha * this.strength
            : way.scale;
      line.live = !Number.isNaN(line.goal);
      line.start = line.value;
    }
  }
}

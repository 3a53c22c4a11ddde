import { clock } from '../../platform/clock/Clock';
import type { Label } from '../../platform/controls/Label';
import { changeNum } from '../../widgets/text/labels';
import { FLIGHT } from './flight';

const STEPS = 5;

/** Counts a label up to its points when their icons arrive. The first number stands there at once. */
export class PointCounter {
  private readonly label: Label;
  private isNew = true;

  constructor(label: Label) {
    this.label = label;
  }

  show(points: number): void {
    if (this.isNew) this.label.text = points;
    else clock.timers.once(FLIGHT, this.label, this.count, points);
    this.isNew = false;
  }

  private readonly count = (points: number): void => {
    const now = Number.parseInt(this.label.text, 10) || 0;
    if (points !== now) changeNum(this.label, now, Math.floor((points - now) / STEPS), points, STEPS);
  };
}

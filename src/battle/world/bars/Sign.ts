import { clock } from '../../../platform/clock/Clock';
import type { Label } from '../../../platform/controls/Label';
import { within } from '../../../platform/node/geometry';
import type { StageNode } from '../../../platform/node/StageNode';
import { asideFor } from './keepInside';
import { Spot } from './Spot';

/** How fast it rises and sinks, in pixels a millisecond. */
const SPEED = 0.4;

/**
 * The lines over somebody whom one can tap. They stay on the screen as long as he does, and rise above what must be
 * read before them. As a spot it is where they stand when they have not risen.
 */
export class Sign extends Spot {
  /** How high it is to rise. */
  goal = 0;
  private lift = 0;
  private readonly middle: number;
  private readonly homes: readonly number[];

  constructor(
    readonly sprite: StageNode,
    private readonly lines: readonly Label[],
  ) {
    super();
    this.middle = lines[0].x;
    this.homes = lines.map(({ y }) => y);
  }

  /** Called with every frame. */
  follow(): void {
    const { sprite, lines, homes, middle } = this;
    const scale = sprite.scaleY;
    const top = homes[0];
    const bottom = homes[homes.length - 1] + lines[lines.length - 1].height;
    this.width = 0;
    for (const line of lines) this.width = Math.max(this.width, line.width * scale);
    this.height = (bottom - top) * scale;
    this.x = middle;
    this.y = (top + bottom) / 2;
    sprite.toStage(this);

    const aside = asideFor(this.x, this.width);
    this.x += aside;
    const step = SPEED * clock.delta;
    this.lift += within(-step, this.goal - this.lift, step);
    for (let i = 0; i < lines.length; i++)
      lines[i].moveTo(middle + aside / scale, homes[i] - this.lift / scale);
  }
}

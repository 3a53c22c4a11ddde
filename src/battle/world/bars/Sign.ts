import { clock } from '../../../platform/clock/Clock';
import type { Label } from '../../../platform/controls/Label';
import { within } from '../../../platform/node/geometry';
import type { StageNode } from '../../../platform/node/StageNode';
import { stage } from '../../../platform/stage/Stage';
import { FEET } from '../render/RoleSprite';
import { viewTop } from './headerEnd';
import { asideFor } from './keepInside';
import { Spot } from './Spot';

/** How fast it rises and sinks, in pixels a millisecond. */
const SPEED = 0.4;
/** Where it begins when there is no room over the head. */
const BELOW_FEET = FEET.y + 10;

/**
 * The lines over somebody whom one can tap. They stay whole on the screen and go when he does, and rise above what must
 * be read before them. As a spot it is where they stand when they have not risen.
 */
export class Sign extends Spot {
  /** How high it is to rise. */
  goal = 0;
  /** He stands so near to the top of the screen that it is at his feet. */
  isBelow = false;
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

    this.isBelow = this.y - this.height / 2 < viewTop();
    const down = this.isBelow ? BELOW_FEET - top : 0;
    this.y += down * scale;
    const isHere = this.x >= 0 && this.x <= stage.width && this.y - this.height / 2 >= viewTop();
    for (const line of lines) line.visible = isHere;
    const aside = asideFor(this.x, this.width);
    this.x += aside;
    const step = SPEED * clock.delta;
    this.lift += within(-step, this.goal - this.lift, step);
    for (let i = 0; i < lines.length; i++)
      lines[i].moveTo(middle + aside / scale, homes[i] + down - this.lift / scale);
  }
}

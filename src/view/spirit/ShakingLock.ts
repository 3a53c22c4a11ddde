import { Timeline } from '../../platform/clock/Timeline';
import { Picture } from '../../platform/controls/Picture';
import { Layer, stage } from '../../platform/stage/Stage';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { getResPath } from '../../defs/util/resPath';
import { playEffect } from '../../widgets/anim/playEffect';

const PICTURE = getResPath(ResType.rt_commRes, 'slot_lock', ResFolder.comm2);
const BURST = 148;

/** Wider and faster: how far from the middle, and in how many milliseconds. */
// prettier-ignore
const SHAKES = [
  [-5, 80], [-5, 80], [6, 75], [-6, 75], [7, 70], [-7, 70], [8, 65], [-8, 65], [9, 60], [-9, 60],
  [10, 55], [-10, 55], [11, 50], [-11, 50], [12, 40], [-12, 40], [13, 30], [-13, 30], [0, 40],
];

/** The lock of a slot that has just been opened: it shakes above all screens until it bursts. */
export class ShakingLock extends Picture {
  private readonly shaking = new Timeline();

  constructor(middle: readonly [x: number, y: number]) {
    super();
    this.skin = PICTURE;
    this.zOrder = Layer.guide;
    this.moveTo(middle[0] - 23, middle[1] - 24);
    for (const [offset, ms] of SHAKES) this.shaking.to<Picture>(this, { x: this.x + offset }, { ms });
    stage.add(this);
    this.shaking.play({
      done: () => {
        this.visible = false;
        playEffect(BURST, middle);
      },
    });
  }

  override destroy(): void {
    this.shaking.stop();
    super.destroy();
  }
}

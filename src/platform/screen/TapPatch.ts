import { clock } from '../clock/Clock';
import { liesUnder } from '../input/hitTest';
import { pointer } from '../input/Pointer';
import type { PointerNotice } from '../input/PointerNotice';
import { StageNode } from '../node/StageNode';
import { stage } from '../stage/Stage';

const SIZE = 80;
/** How long it stays: after it was laid, after a further tap, and in all, for a finger may mean what lies beneath. */
const STAYS = { atFirst: 1000, afterTap: 700, longest: 3000 };

/** Lies unseen where a finger has closed a dialog, and takes the taps with which a hasty one goes on. */
export class TapPatch extends StageNode {
  private end = 0;
  private latest = 0;

  constructor() {
    super();
    this.mouseEnabled = true;
    this.setSize(SIZE, SIZE);
    // A dialog that opens above it takes some of these taps.
    stage.on('release', this, this.onTap);
  }

  lay(parent: StageNode): void {
    const { x, y } = pointer.pressedPoint;
    this.moveTo(x - SIZE / 2, y - SIZE / 2);
    parent.add(this);
    this.end = 0;
    this.latest = clock.frameTime + STAYS.longest;
    this.stay(STAYS.atFirst);
  }

  private onTap({ x, y }: PointerNotice): void {
    if (this.parent && liesUnder(this, x, y)) this.stay(STAYS.afterTap);
  }

  private stay(ms: number): void {
    this.end = Math.min(Math.max(this.end, clock.frameTime + ms), this.latest);
    clock.timers.once(this.end - clock.now, this, this.detach);
  }
}

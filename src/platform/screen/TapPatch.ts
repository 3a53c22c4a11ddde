import { clock } from '../clock/Clock';
import { liesUnder } from '../input/hitTest';
import { pointer } from '../input/Pointer';
import type { PointerNotice } from '../input/PointerNotice';
import { StageNode } from '../node/StageNode';
import { stage } from '../stage/Stage';

const SIZE = 80;
/** How long it stays after it was laid, and after a further tap. */
const STAYS = {
  usual: { atFirst: 1000, afterTap: 700 },
  /** Where a calm player's next button may lie on the same spot. */
  brief: { atFirst: 500, afterTap: 500 },
} as const;
/** In all, for a finger may mean what lies beneath. */
const LONGEST = 3000;

export type Stay = keyof typeof STAYS;

/** Lies unseen where a finger has closed or opened something, and takes the taps with which a hasty one goes on. */
export class TapPatch extends StageNode {
  private end = 0;
  private latest = 0;
  private kind: Stay = 'usual';

  constructor() {
    super();
    this.mouseEnabled = true;
    this.setSize(SIZE, SIZE);
    // A dialog that opens above it takes some of these taps.
    stage.on('release', this, this.onTap);
  }

  lay(parent: StageNode, kind: Stay): void {
    const { x, y } = pointer.pressedPoint;
    this.moveTo(x - SIZE / 2, y - SIZE / 2);
    parent.add(this);
    this.end = 0;
    this.latest = clock.frameTime + LONGEST;
    this.kind = kind;
    this.stay(STAYS[kind].atFirst);
  }

  private onTap({ x, y }: PointerNotice): void {
    if (this.parent && liesUnder(this, x, y)) this.stay(STAYS[this.kind].afterTap);
  }

  private stay(ms: number): void {
    this.end = Math.min(Math.max(this.end, clock.frameTime + ms), this.latest);
    clock.timers.once(this.end - clock.now, this, this.detach);
  }
}

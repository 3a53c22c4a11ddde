import { clock } from '../clock/Clock';
import { liesUnder } from '../input/hitTest';
import { pointer } from '../input/Pointer';
import type { PointerNotice } from '../input/PointerNotice';
import { StageNode } from '../node/StageNode';
import { stage } from '../stage/Stage';

/** A thumb that taps on hits up to half of this beside its first tap. */
const THUMB = 160;
/** In all, for a finger may mean what lies beneath. */
const LONGEST = 3000;
const UNTIL_REST = { atFirst: 1000, afterTap: 1000, inAll: Infinity };
/** Its size, and how long it stays after it was laid, after a further tap, and in all. */
const STAYS = {
  usual: { size: 80, atFirst: 1000, afterTap: 700, inAll: LONGEST },
  /** Where a calm player's next button may lie on the same spot. */
  brief: { size: THUMB, atFirst: 500, afterTap: 500, inAll: LONGEST },
  /** Where the next tap would take much that nobody has chosen. */
  untilRest: { size: THUMB, ...UNTIL_REST },
  /** The same where the button that is meant next lies beside it. */
  untilRestNarrow: { size: 80, ...UNTIL_REST },
} as const;

export type Stay = keyof typeof STAYS;

/** Lies unseen where a finger has closed or opened something, and takes the taps with which a hasty one goes on. */
export class TapPatch extends StageNode {
  private end = 0;
  private latest = 0;
  private kind: Stay = 'usual';
  /** The one button that would take something. What lies beside it is heard until it has gone. */
  private only: StageNode | undefined;

  constructor() {
    super();
    this.mouseEnabled = true;
    this.hitArea = {
      contains: (x, y) =>
        this.holds(x, y) && (!this.only?.staged || liesUnder(this.only, x + this.x, y + this.y)),
    };
    // A dialog that opens above it takes some of these taps.
    stage.on('release', this, this.onTap);
  }

  lay(parent: StageNode, kind: Stay, since = clock.frameTime, only?: StageNode): void {
    const { size, atFirst, inAll } = STAYS[kind];
    if (since + atFirst <= clock.frameTime) return;
    const { x, y } = pointer.pressedPoint;
    this.setSize(size, size);
    this.moveTo(x - size / 2, y - size / 2);
    parent.add(this);
    this.end = 0;
    this.latest = clock.frameTime + inAll;
    this.kind = kind;
    this.only = only;
    this.stay(since + atFirst - clock.frameTime);
  }

  private onTap({ x, y }: PointerNotice): void {
    if (!this.parent) return;
    if (this.holds(x - this.x, y - this.y)) this.stay(STAYS[this.kind].afterTap);
    // Where it may lie for long, whoever has tapped elsewhere meanwhile means what he taps then.
    else if (this.latest === Infinity) this.detach();
  }

  private holds(x: number, y: number): boolean {
    return x >= 0 && y >= 0 && x < this.width && y < this.height;
  }

  private stay(ms: number): void {
    this.end = Math.min(Math.max(this.end, clock.frameTime + ms), this.latest);
    clock.timers.once(this.end - clock.now, this, this.detach);
  }
}

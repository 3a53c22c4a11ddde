import { clock } from '../clock/Clock';
import { liesUnder } from '../input/hitTest';
import { pointer } from '../input/Pointer';
import type { PointerNotice } from '../input/PointerNotice';
import { StageNode } from '../node/StageNode';
import { stage } from '../stage/Stage';

const SIZE = 80;
/** In all, for a finger may mean what lies beneath. */
const LONGEST = 3000;
/** How long it stays after it was laid, after a further tap, and in all. */
const STAYS = {
  usual: { atFirst: 1000, afterTap: 700, inAll: LONGEST },
  /** Where a calm player's next button may lie on the same spot. */
  brief: { atFirst: 500, afterTap: 500, inAll: LONGEST },
  /** Where the next tap would take much that nobody has chosen. */
  untilRest: { atFirst: 1000, afterTap: 1000, inAll: Infinity },
} as const;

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

  lay(parent: StageNode, kind: Stay, since = clock.frameTime): void {
    const { atFirst, inAll } = STAYS[kind];
    if (since + atFirst <= clock.frameTime) return;
    const { x, y } = pointer.pressedPoint;
    this.moveTo(x - SIZE / 2, y - SIZE / 2);
    parent.add(this);
    this.end = 0;
    this.latest = clock.frameTime + inAll;
    this.kind = kind;
    this.stay(since + atFirst - clock.frameTime);
  }

  private onTap({ x, y }: PointerNotice): void {
    if (!this.parent) return;
    if (liesUnder(this, x, y)) this.stay(STAYS[this.kind].afterTap);
    // Whoever has tapped elsewhere meanwhile means what he taps then.
    else if (this.kind === 'untilRest') this.detach();
  }

  private stay(ms: number): void {
    this.end = Math.min(Math.max(this.end, clock.frameTime + ms), this.latest);
    clock.timers.once(this.end - clock.now, this, this.detach);
  }
}

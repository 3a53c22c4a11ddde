import { isRenewal } from '../../core/base/renewal';
import { equal } from '../../core/base/values';
import { clock } from '../../platform/clock/Clock';
import { stopTweens, tween } from '../../platform/clock/Tween';
import type { List } from '../../platform/controls/List';

/** In milliseconds. */
export interface Fades {
  out: number;
  in: number;
  /** Delay between the fade-ins of two cells. */
  stagger: number;
  /** The first records fade in too. */
  fromStart?: boolean;
}

/** A list whose cells fade out together when it gets other records, and come back one after the other. */
export class FadingList<R = unknown> {
  /** Wait until the cells have faded out. */
  private next: R[] | undefined;
  private about: unknown[] = [];

  /** `aboutOf` tells whom or what a cell shows: when the screen only asks anew, nothing fades for the same ones. */
  constructor(
    private readonly list: List,
    private readonly fades: Fades,
    private readonly aboutOf: (record: R) => unknown = (record) => record,
  ) {}

  show(records: R[]): void {
    const about = records.map(this.aboutOf);
    const isSame = isRenewal() && equal(about, this.about);
    this.about = about;
    if (!isSame) this.deal(records);
    else if (this.next) this.next = records;
    else this.list.array = records;
  }

  private deal(records: R[]): void {
    const { list, fades } = this;
    this.stop();
    if (list.length > 0) {
      // Cells that are fading out must not take taps.
      list.mouseEnabled = false;
      for (const cell of list.cells) tween(cell, { alpha: 0 }, { ms: fades.out });
      this.next = records;
      clock.timers.once(fades.out, this, () => this.fadeIn(this.next!));
    } else if (fades.fromStart) {
      this.fadeIn(records);
    } else {
      list.array = records;
    }
  }

  /** Call it when the screen is destroyed. */
  stop(): void {
    clock.timers.clearAll(this);
    for (const cell of this.list.cells) stopTweens(cell);
  }

  private fadeIn(records: R[]): void {
    const { list, fades } = this;
    for (const cell of list.cells) {
      stopTweens(cell);
      cell.alpha = 1;
    }
    this.next = undefined;
    list.mouseEnabled = true;
    list.array = records;
    list.cells.forEach((cell, i) => {
      cell.alpha = 0;
      tween(cell, { alpha: 1 }, { ms: fades.in, delay: fades.stagger * i });
    });
  }
}

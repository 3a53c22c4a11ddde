import { clock } from '../../platform/clock/Clock';
import type { StageNode } from '../../platform/node/StageNode';

/** Rows that are built in one frame. A full bag has hundreds. */
const AT_ONCE = 5;

/** Fills a box with rows, a few in each frame, so that opening a dialog never halts the game. */
export class GradualRows<T, R extends StageNode> {
  readonly rows: R[] = [];
  private records: readonly T[] = [];

  constructor(
    private readonly box: StageNode,
    private readonly make: (record: T, place: number) => R,
  ) {}

  show(records: readonly T[]): void {
    this.records = records;
    this.rows.length = 0;
    this.box.destroyChildren();
    clock.timers.frameLoop(1, this, this.addRows);
    this.addRows();
  }

  private addRows(): void {
    const { box, records, rows } = this;
    for (let i = 0; i < AT_ONCE && !box.destroyed && rows.length < records.length; i++) {
      const row = this.make(records[rows.length], rows.length);
      rows.push(row);
      box.add(row);
    }
    if (box.destroyed || rows.length === records.length) clock.timers.clear(this, this.addRows);
  }
}

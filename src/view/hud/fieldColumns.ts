import { followFit, roomAbove } from '../../core/bridge/followFit';
import type { StageNode } from '../../platform/node/StageNode';

type Side = 'left' | 'right';

/** The layout leaves room for two rows of activities, which few players have. */
const ROWS = { drawn: 2, height: 80 };
/** From one button to the next, and half of what is free between them. */
const STEP = 80;
const SEAM = 2;

/** The columns of buttons beside the field begin right below the activities, on a tall display too. */
class FieldColumns {
  private readonly columns = new Map<Side, { column: StageNode; place: () => void }>();
  private rows = ROWS.drawn;
  private isTopTaken = false;

  /** How far a column stands above its place in the layout. */
  riseOf(side: Side): number {
    const { above, notch } = roomAbove();
    const isFree = this.rows < ROWS.drawn && !(side === 'right' && this.isTopTaken);
    return above - notch + (isFree ? ROWS.height : 0);
  }

  lift(side: Side, column: StageNode): void {
    const { y } = column;
    const place = (): void => {
      column.y = y - this.riseOf(side);
    };
    this.columns.set(side, { column, place });
    followFit(column, place);
  }

  /** Whether a node is one of the buttons beside the field. */
  hold(node: StageNode): boolean {
    return [...this.columns.values()].some(({ column }) => column.contains(node));
  }

  /** The height next to another at which one button ends and the next begins. */
  seamNear(y: number): number {
    const top = (this.columns.get('left')?.column.y ?? y) - SEAM;
    return top + Math.round((y - top) / STEP) * STEP;
  }

  /** Tells how many rows the activities fill. */
  leaveRows(rows: number): void {
    this.rows = rows;
    this.placeAll();
  }

  /** Tells whether a button shows above the others at the right, where else the second row would end. */
  takeTop(isTaken: boolean): void {
    this.isTopTaken = isTaken;
    this.placeAll();
  }

  private placeAll(): void {
    for (const { place } of this.columns.values()) place();
  }
}

export const fieldColumns = new FieldColumns();

import { followFit } from '../../core/bridge/followFit';
import type { StageNode } from '../../platform/node/StageNode';

/** On a tall display the columns beside the field go up with the activities, and leave the heroes free. */
export function liftColumn(column: StageNode): void {
  const { y } = column;
  followFit(column, ({ above, notch }) => (column.y = y + notch - above));
}

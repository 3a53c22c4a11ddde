import type { List } from '../../../platform/controls/List';

/** A record whose cell may carry a red dot. */
export interface Marked {
  red?: boolean;
}

/** Gives each record of a list its flag, and draws the cells anew. */
export function markCells(list: List, flags: readonly boolean[]): void {
  for (const [place, record] of (list.array as Marked[]).entries()) record.red = flags[place];
  list.refresh();
}

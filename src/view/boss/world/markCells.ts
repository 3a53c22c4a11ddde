import type { List } from '../../../platform/controls/List';

/** A record whose cell may carry a red dot. */
export interface Marked {
  red?: boolean;
}

/** Shows records, with the dots of those before them until their own flags have come: else the dots would blink. */
export function showMarked(list: List, records: readonly object[]): void {
  const before = list.array as readonly (Marked | undefined)[];
  list.array = records.map((record, place) => Object.assign(record, { red: before[place]?.red }));
}

/** Gives each record of a list its flag, and draws the cells anew. */
export function markCells(list: List, flags: readonly boolean[]): void {
  for (const [place, record] of (list.array as Marked[]).entries()) record.red = flags[place];
  list.refresh();
}

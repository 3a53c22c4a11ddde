import type { View } from '../../../core/screen/View';
import { prop_PointEntity as dot } from '../../../defs/models/pointEntity';
import type { List } from '../../../platform/controls/List';
import type { StageNode } from '../../../platform/node/StageNode';

/** A row of a list, which its screen may give a red dot. */
export interface Dotted {
  [dot.rd_default1]?: boolean;
}

/** The sort keeps the order within both halves. */
export const claimedLast = <R extends { hasGet: boolean }>(rows: R[]): R[] =>
  rows.sort((a, b) => Number(a.hasGet) - Number(b.hasGet));

/** The first flag goes to the first row, and so on. Rows beyond the flags have no dot. */
export function layDots(list: List, flags: readonly unknown[] = [], key: number = dot.rd_default1): void {
  (list.array as Record<number, boolean | undefined>[]).forEach((row, place) => {
    const shows = flags[place] === true;
    if (shows === (row[key] ?? false)) return;
    row[key] = shows;
    list.setRecord(place, row);
  });
}

/** The same for a list of activities, with flags by their ids. */
export function layActivityDots(list: List, flags: Readonly<Record<number, boolean | undefined>>): void {
  layDots(
    list,
    (list.array as { actId: number }[]).map(({ actId }) => flags[actId]),
  );
}

/** Prepares a cell's dots, each at the upper right corner of what carries it. */
export function hangRowDots(
  cell: View,
  ...marks: readonly (StageNode | [key: number, parent: StageNode])[]
): void {
  cell.setupRedMap(
    marks.map((mark) => {
      const [key, parent] = Array.isArray(mark) ? mark : [dot.rd_default1, mark];
      return { key, parent, pos: [parent.width - 22, -6] };
    }),
  );
}

export const showRowDot = (cell: View & { dataSource: Dotted }): void =>
  cell.setupRedPoint(dot.rd_default1, cell.dataSource[dot.rd_default1] ?? false);

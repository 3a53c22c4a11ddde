import { isRenewal } from '../../core/base/renewal';
import type { List } from '../../platform/controls/List';
import { FILLED } from '../../platform/controls/ScrollArea';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';

/** The record of a row that may carry a red dot. */
export type Marked<T> = T & { [dot.rd_default1]?: boolean };

interface Laid {
  again: (() => void) | undefined;
}

/** How the dots of each list were laid last. */
const laid = new WeakMap<List, Laid>();

/** Lays dots on rows, and once more when a renewal fills the list anew: its own dots come some frames later. */
export function layDotsOn(list: List, lay: () => void): void {
  const dots: Laid = laid.get(list) ?? { again: undefined };
  if (!laid.has(list)) {
    laid.set(list, dots);
    list.on(FILLED, dots, () => {
      if (isRenewal()) dots.again?.();
      else dots.again = undefined;
    });
  }
  dots.again = lay;
  lay();
}

/** Writes a red dot, or a record of several, into the record of each row, and draws the row anew. */
export function markRows(list: List, dots: readonly (boolean | object)[]): void {
  layDotsOn(list, () =>
    dots.forEach((lit, row) =>
      changeRow(list, row, typeof lit === 'object' ? lit : { [dot.rd_default1]: lit }),
    ),
  );
}

/** The dots of a row with two buttons. */
export type DotPair = { readonly [K in typeof dot.rd_default1 | typeof dot.rd_default2]?: boolean };

export function markRowsTwice(list: List, dots: readonly DotPair[]): void {
  layDotsOn(list, () => dots.forEach((pair, row) => changeRow(list, row, pair)));
}

/** Sets `selected` in the record of one row, or of none with -1, and clears it in the row that had it. */
export function selectRow(list: List, index: number): void {
  (list.array as readonly { selected?: boolean }[]).forEach(({ selected = false }, row) => {
    if (selected !== (row === index)) changeRow(list, row, { selected: !selected });
  });
}

export function changeRow(list: List, row: number, fields: object): void {
  const record = list.recordAt(row);
  if (record) list.setRecord(row, Object.assign(record, fields));
}

/** Shows new records. The selected one stays selected wherever it stands now, and none does when it is gone. */
export function renewRows<T>(list: List, records: T[], idOf: (record: T) => unknown): void {
  const selected = list.recordAt(list.selectedIndex) as T | undefined;
  list.array = records;
  if (selected) list.selectedIndex = records.findIndex((record) => idOf(record) === idOf(selected));
}

/** Selects a row as a tap would; the list's screen hears of it also when it was selected already. */
export function chooseRow(list: List, index: number): void {
  list.selectedIndex = -1;
  list.selectedIndex = index;
}

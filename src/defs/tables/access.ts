import type { cfg_c_game } from './columns';
import type { GameRows } from './gameRows';
import type { NamedRow, TableName } from './namedRows';
import type { TableRows } from './rows';
import { schema } from './schema';

export type TablePath = keyof TableRows;
export type Row<T extends TableName> = TableRows[`shared/${T}.json`];
export type Table<P extends TablePath> = Readonly<Record<string, TableRows[P]>>;
type RowId = number | string;
type Visitor<P extends TablePath> = (row: TableRows[P], id: string) => boolean | void;

/** The tables that a native shell keeps by itself. */
export interface TableStore {
  /** Without an id the whole table. */
  getItemById(path: string, id: RowId | null): unknown;
  findItems(path: string, filter: (row: never, id: string) => boolean | void): unknown;
  iterItems(path: string, visitor: (row: never, id: string) => boolean | void): unknown;
}

export type RemoteAnswer = (answer: unknown, errorCode?: number) => void;

/** Where the tables come from. */
export interface TableSource {
  /** A file that is loaded already. */
  loaded(path: string): unknown;
  store?: Partial<TableStore>;
  /** The address of the service that answers single rows. */
  remoteUrl(): string;
  fetch(address: string, answer: RemoteAnswer, target?: unknown): void;
}

interface LoadedTable {
  rows: Table<TablePath>;
  ids: readonly string[];
}

const tables = new Map<string, LoadedTable>();
let source: TableSource | undefined;
let isUsingJson = false;

export function setTableSource(from: TableSource): void {
  source = from;
  tables.clear();
}

/** Chooses the loaded files, else the store of the native shell. */
export function useJson(enable: boolean): void {
  isUsingJson = enable;
}

function getTable(path: string): LoadedTable | undefined {
  const known = tables.get(path);
  if (known) return known;
  const rows = source?.loaded(path) as Table<TablePath> | null | undefined;
  if (!rows) return undefined;
  const table = { rows, ids: Object.keys(rows) };
  tables.set(path, table);
  return table;
}

export function getItemById<I extends keyof GameRows>(path: typeof cfg_c_game, id: I): GameRows[I] | null;
export function getItemById<P extends TablePath>(path: P, id: RowId): TableRows[P] | null;
export function getItemById(path: string, id: RowId): unknown {
  if (!isUsingJson) return source?.store?.getItemById?.(path, id) ?? null;
  return getTable(path)?.rows[id] ?? null;
}

export function findItems<P extends TablePath>(path: P, filter: Visitor<P>): TableRows[P][] {
  if (!isUsingJson) return (source?.store?.findItems?.(path, filter) ?? []) as TableRows[P][];
  const found: TableRows[P][] = [];
  iterItems(path, (row, id) => {
    if (filter(row, id)) found.push(row);
  });
  return found;
}

/** Visits the rows by ascending id until the visitor returns true. */
export function iterItems<P extends TablePath>(path: P, visitor: Visitor<P>): void {
  if (!isUsingJson) {
    source?.store?.iterItems?.(path, visitor);
    return;
  }
  const table = getTable(path);
  if (!table) return;
  const rows = table.rows as Table<P>;
  for (const id of table.ids) if (visitor(rows[id], id)) return;
}

export function getAllItems<P extends TablePath>(path: P): Table<P> | null {
  const rows = isUsingJson ? getTable(path)?.rows : source?.store?.getItemById?.(path, null);
  return (rows ?? null) as Table<P> | null;
}

export function getItemKeys(path: TablePath): readonly string[] {
  if (isUsingJson) return getTable(path)?.ids ?? [];
  return Object.keys(getAllItems(path) ?? {});
}

function fetchRemote(query: string, answer: RemoteAnswer, target?: unknown): string {
  const address = `${source?.remoteUrl() ?? ''}/data?name=${query}`;
  source?.fetch(address, answer, target);
  return address;
}

/** Asks the remote service for one row; the answer holds it under its id. */
export function getRemoteItemById(path: string, id: RowId, answer: RemoteAnswer, target?: unknown): string {
  return fetchRemote(`${path}&id=${id}`, answer, target);
}

export function getRemoteItems(path: string, answer: RemoteAnswer, target?: unknown): string {
  return fetchRemote(path, answer, target);
}

/**
 * The cell of a column whose name is formed at run time, such as the n-th of a numbered family.
 * An unknown name reads as an empty cell.
 */
export function namedCell<T extends TableName, C extends keyof NamedRow<T>>(
  table: T,
  row: Row<T>,
  column: C,
): NamedRow<T>[C] | undefined {
  const letter = schema[table][column as string];
  return letter === undefined ? undefined : (row as unknown as Record<string, never>)[letter];
}

/** The table functions as they are handed to the shell's hooks. */
export const db = Object.freeze({
  useJson,
  getItemById,
  findItems,
  iterItems,
  getAllItems,
  getItemKeys,
  getRemoteItemById,
  getRemoteItems,
});

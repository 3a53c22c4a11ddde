import type { GameRow, GameRows } from '../src/defs/tables/gameRows';
import type { NamedRow, TableName } from '../src/defs/tables/namedRows';
import { schema } from '../src/defs/tables/schema';
import { parts } from './tables';

type Id = number | string;
type AnyRow = Readonly<Record<string, unknown>>;
type Letters = Record<string, unknown>;

/** The column that names a row; it is "id" in most tables. */
export const keyColumn = (table: TableName): string =>
  'id' in schema[table] ? 'id' : Object.keys(schema[table])[0];

/** Numbers ascending, then the others as they were written. */
function byId([a]: [Id, unknown], [b]: [Id, unknown]): number {
  if (typeof a === 'string') return typeof b === 'string' ? 0 : 1;
  return typeof b === 'string' ? -1 : a - b;
}

function merge(table: TableName): Map<Id, AnyRow> {
  const key = keyColumn(table);
  const rows = parts.flatMap((part) => (part[table] ?? []) as readonly AnyRow[]);
  const found = new Map<Id, AnyRow>();
  for (const row of rows) {
    const id = row[key] as Id;
    if (found.has(id)) throw new Error(`${table} has two rows ${id}`);
    found.set(id, row);
  }
  return new Map([...found].sort(byId));
}

const names = Object.keys(schema).filter((name): name is TableName => name !== 'c_game');
const tables = new Map(names.map((name) => [name, merge(name)]));

/** A row with readable column names, for everybody who runs without the client's tables. */
export const rowOf = <T extends TableName>(table: T, id: Id): NamedRow<T> | undefined =>
  tables.get(table)!.get(id) as NamedRow<T> | undefined;

/** All rows of a table by ascending id. */
export const rowsOf = <T extends TableName>(table: T): NamedRow<T>[] =>
  [...tables.get(table)!.values()] as NamedRow<T>[];

function mergeParameters(): Partial<GameRows> {
  const rows = parts.flatMap((part) => Object.entries(part.c_game ?? {}));
  const found = new Map(rows);
  if (found.size < rows.length) throw new Error('A game parameter is given twice');
  return Object.fromEntries(found);
}

/** The game parameters by row id, read by position. */
export const parameters = mergeParameters();

const isFilled = (cell: unknown) => cell !== undefined && cell !== '' && !Number.isNaN(cell);

/** Empty cells are left out. */
function toLetters(table: TableName, row: AnyRow): Letters {
  const cells = Object.entries(schema[table])
    .filter(([column]) => isFilled(row[column]))
    .map(([column, letter]) => [letter, row[column]]);
  return Object.fromEntries(cells) as Letters;
}

const pathOf = (table: string) => `shared/${table}.json`;

/** The content of "data.json": tables by path, rows by id, cells by column letter. */
export function buildData(): Record<string, Record<Id, Letters | GameRow>> {
  const lettered = names.map((name) => {
    const rows = [...tables.get(name)!].map(([id, row]) => [id, toLetters(name, row)]);
    return [pathOf(name), Object.fromEntries(rows) as Record<Id, Letters>] as const;
  });
  return { [pathOf('c_game')]: parameters as Record<Id, GameRow>, ...Object.fromEntries(lettered) };
}

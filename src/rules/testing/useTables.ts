/*
 * Lets a test supply configuration tables in memory, written with readable column names. The rows
 * are rekeyed to the column letters of the schema and served by path, so the normal table lookup
 * finds them without loading anything.
 */
import { setTableSource, useJson } from '../../defs/tables/access';
import type { Cell } from '../../defs/tables/cells';
import type { NamedRow, TableName } from '../../defs/tables/namedRows';
import { schema } from '../../defs/tables/schema';

type Rows = { readonly [T in TableName]?: Readonly<Record<number, Partial<NamedRow<T>>>> } & {
  readonly c_game?: Readonly<Record<number, Readonly<Record<number, Cell>>>>;
};

/** Configuration tables that a test makes up, with readable column names. Each row gets its id. */
export function useTables(tables: Rows): void {
  const files = new Map<string, unknown>();
  for (const [name, rows] of Object.entries(tables)) {
    // Rows of c_game are already keyed by place, so they go in unchanged.
    files.set(`shared/${name}.json`, name === 'c_game' ? rows : lettered(name as TableName, rows));
  }
  // A table that the test did not give comes back undefined, and fetching does nothing.
  setTableSource({ loaded: (path) => files.get(path), remoteUrl: () => '', fetch: () => {} });
  useJson(true);
}

const lettered = (table: TableName, rows: object): object =>
  Object.fromEntries(
    Object.entries(rows).map(([id, row]) => {
      const cells = Object.entries(row as object).map(([name, cell]) => [
        schema[table][name],
        cell as unknown,
      ]);
      return [id, { A: Number(id), ...Object.fromEntries(cells) }];
    }),
  );

import type { GameRows } from '../../src/defs/tables/gameRows';
import type { NamedRow, TableName } from '../../src/defs/tables/namedRows';

/** What a file of game data gives: rows of any tables, and game parameters by row id. */
export type Tables = { readonly [T in TableName]?: readonly NamedRow<T>[] } & {
  readonly c_game?: Readonly<Partial<GameRows>>;
};

/** The whole numbers from `first` to `last`. */
export const range = (first: number, last: number): number[] =>
  Array.from({ length: Math.max(0, last - first + 1) }, (_, i) => first + i);

/** Two leading digits are enough for a price or a prize: 12,345 becomes 12,000. */
export function round(value: number): number {
  if (value < 100) return Math.round(value);
  const unit = 10 ** (Math.floor(Math.log10(value)) - 1);
  return Math.round(value / unit) * unit;
}

export const join = (values: readonly (number | string)[]): string => values.join(',');

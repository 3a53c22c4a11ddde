/** The value forms of table cells. Rows are shared by all readers, so nobody may change them. */
export type Numbers = readonly number[];
/** Mostly [id, count] or [property id, value]. */
export type Pairs = readonly (readonly number[])[];
export type Counts = Readonly<Record<string, number>>;
/** What fills the places of the text beside it. */
export type TextArgs = number | string | readonly (number | string)[];
export type Cell = number | string | Numbers | Pairs | Counts | readonly (number | string)[];
/** A row that is read by position; empty places are left out. */
export type List<T> = readonly (T | undefined)[];

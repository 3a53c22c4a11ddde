/** A table read by number: a listed number always has an entry, a number from outside may have none. */
export type Lookup<T> = Readonly<T> & { readonly [key: number]: T[keyof T] | undefined };

export const lookup = <const T extends object>(table: T) => table as Lookup<T>;

/** The values of a key table. */
export type MemberOf<T> = T[keyof T];

/** Labels by the values of a key table; a value that came from outside may have none. */
export type LabelsOf<T> = { readonly [V in MemberOf<T> & PropertyKey]: string } & {
  readonly [value: number | string]: string | undefined;
};

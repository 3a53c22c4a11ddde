type Part = new () => object;

type All<Union> = (Union extends unknown ? (one: Union) => void : never) extends (all: infer Both) => void
  ? Both
  : never;

/** The members of all these classes together. */
export type MembersOf<P extends readonly Part[]> = All<InstanceType<P[number]>>;

/** Gives a model the methods of its parts, each of which holds the questions about one feature. */
export function takeOver(Model: { readonly prototype: object }, parts: readonly Part[]): void {
  for (const { prototype } of parts) {
    const { constructor: _, ...members } = Object.getOwnPropertyDescriptors(prototype as object);
    const known = Object.keys(members).find((name) => name in Model.prototype);
    if (known) throw new Error(`Two parts of a model have a "${known}"`);
    Object.defineProperties(Model.prototype, members);
  }
}

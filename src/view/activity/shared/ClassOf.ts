/** A class that a mixin may extend. */
// oxlint-disable-next-line typescript/no-explicit-any -- the form that TypeScript asks of a mixed-in base
export type ClassOf<T> = abstract new (...args: any[]) => T;

/** Where uncaught errors go. The application replaces it; the program goes on. */
export const faults = {
  report(error: unknown): void {
    console.error(error);
  },
};

/** A fault in one callback must not stop the others of the frame. */
export function guard<T, A extends unknown[]>(owner: T, run: (this: T, ...args: A) => void, args?: A): void {
  try {
    if (args?.length) run.apply(owner, args);
    else (run as (this: T) => void).call(owner);
  } catch (error) {
    faults.report(error);
  }
}

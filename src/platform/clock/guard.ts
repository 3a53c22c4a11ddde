/** Where uncaught errors go. The application replaces it; the program goes on. */
export const faults = {
  report(error: unknown): void {
    console.error(error);
  },
};

/** A fault in one callback must not stop the others of the frame. */
export function guard<T>(owner: T, run: (this: T) => void): void {
  try {
    run.call(owner);
  } catch (error) {
    faults.report(error);
  }
}

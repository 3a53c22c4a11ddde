let current = 0;
let begun = 0;

/**
 * The renewal that runs, or 0. In a renewal screens ask anew for what they show although nobody has tapped for it. Its
 * number travels with commands and requests to their answers, and screens leave alone what such an answer only repeats.
 */
export const currentRenewal = (): number => current;

export const isRenewal = (): boolean => current > 0;

/** Goes on with a renewal; with 0 everything counts as asked for the first time. */
export function inRenewal(renewal: number, work: () => void): void {
  const before = current;
  current = renewal;
  try {
    work();
  } finally {
    current = before;
  }
}

export const renewing = (work: () => void): void => inRenewal(++begun, work);

/** The last renewal that a closed dialog has begun. */
let uncovering = 0;

/** Renews what a closed dialog has covered. */
export const uncover = (work: () => void): void =>
  renewing(() => {
    uncovering = current;
    work();
  });

/** For pages that begin anew when a dialog above them has closed: then they ask as if just opened. */
export const asOpened = (ask: () => void): void => inRenewal(current === uncovering ? 0 : current, ask);

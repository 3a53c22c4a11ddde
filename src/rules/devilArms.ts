/** Slots of arms that have not been deformed yet. */
export const FIRST_AFFIX_SLOTS = 2;

export interface Extension {
  /** Slots that are paid in full. */
  steps: number;
  /** Kernels that count towards the next one. */
  left: number;
  /** What the next one costs; nothing when there is none. */
  next: number | undefined;
}

/** What the kernels that were used on arms have bought. */
export function extensionOf(used: number, costs: readonly number[]): Extension {
  let steps = 0;
  let left = used;
  while (steps < costs.length && left >= costs[steps]) left -= costs[steps++];
  return { steps, left, next: costs.at(steps) };
}

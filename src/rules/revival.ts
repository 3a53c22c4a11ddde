/** Diamonds for which fallen heroes come back at once in a fight over a boss. */
export const REVIVE_PRICE = 100;

/**
 * Seconds after which they come back for nothing: from a fight without other players, usually over a boss, where a
 * crowd fights, and where one may choose the way.
 */
export const REVIVE_WAIT = { alone: 5, usual: 12, crowd: 6, choice: 30 } as const;

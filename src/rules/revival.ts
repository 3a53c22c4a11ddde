/** Diamonds for which fallen heroes come back at once in a fight over a boss. */
export const REVIVE_PRICE = 100;

/** Seconds after which they come back for nothing: usually, where a crowd fights, and where one may choose the way. */
export const REVIVE_WAIT = { usual: 12, crowd: 6, choice: 30 } as const;

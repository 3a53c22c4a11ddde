/** With so many stars a fairy can evolve. */
export const FULL_STARS = 10;
/** Tears of one advanced training. */
export const TEARS_A_TRAINING = 10;
/** What a prayer takes in place of each missing tear. */
export const DIAMONDS_A_TEAR = 5;

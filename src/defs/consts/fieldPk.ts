/** With so many enemies near, no more arrive. */
export const MOST_ENEMIES = 10;

/** The item that the first of the day's ranks gets. */
export const CHAMPION_TITLE = 11_410;

/** So many of the best can be challenged for the ranks. */
export const DUEL_PLACES = 3;

/** Stored names begin with the server and a point, which the player himself does not need. */
export const shownName = (stored: string): string => stored.split('.').slice(1).join('.');

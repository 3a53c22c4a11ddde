/* What abyss gear, spirits and affixes have in common: some pieces worn together give more. */

/** The numbers of abyss pieces or spirits that make a suit. */
export const SUIT_SIZES = [2, 4, 6] as const;
export type SuitSize = (typeof SUIT_SIZES)[number];

/** The kind of a suit's skill that works in fights; the other kind adds properties. */
export const FIGHTS = 2;

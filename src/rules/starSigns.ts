/** Diamonds for exchanging a signed star sign. */
export const CHANGE_FEE = 5000;

/** What opens each of the player's places for a sign. */
export const SIGN_OPENINGS = ['heartStunt1', 'heartStunt2', 'heartStunt3'] as const;

/** What opens each slot of a sign's tray. The first two are open from the signing. */
export const SLOT_OPENINGS = [
  undefined,
  undefined,
  'starPlateSlot3',
  'starPlateSlot4',
  'starPlateSlot5',
  'starPlateSlot6',
  'starPlateSlot7',
  'starPlateSlot8',
  'starPlateSlot9',
] as const;

/** A slot of a tray: the soul in it or 0, and whether it has been opened. */
export type SoulSlot = [soul: number, isOpen: number];

// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { rankTypeKey } from '../ranks';
import type { LabelsOf } from '../members';

/**
 * Keyed by the values of rankTypeKey, not its names: paTaRank is 13, so rankType[13] gives
 * 'adventure'. LabelsOf makes a missing rank a compile error, but its index signature lets a
 * surplus number through unnoticed; reading 26 gives undefined.
 */
export const rankType: LabelsOf<typeof rankTypeKey> = {
  1: 'level',
  2: 'total combat power',
  3: 'wealth',
  4: 'divine wings',
  5: 'PK',
  6: 'arena',
  7: 'swordsman combat power',
  8: 'mage combat power',
  9: 'archer combat power',
  10: 'guild level',
  11: 'guild combat power',
  12: "chairmen's combat power",
  13: 'adventure',
  14: 'taps',
  15: 'achievements',
  16: 'pet collection',
  17: 'medal collection',
  18: 'stage progress',
  19: 'pet combat power',
  20: 'character gems',
  21: 'runes',
  22: 'character collection',
  23: 'holy equipment combat power',
  24: 'partner combat power',
  25: 'team rating',
};

// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { MemberOf } from './members';

/** Rank lists. */
export const rankTypeKey = {
  lvlRank: 1, // level
  combatRank: 2, // total combat power
  goldRank: 3, // wealth
  wingRank: 4, // divine wings
  killRank: 5, // PK
  arenaRank: 6, // arena
  zsRank: 7, // swordsman combat power
  fsRank: 8, // mage combat power
  dsRank: 9, // archer combat power
  guildRank: 10, // guild level
  guildCombatRank: 11, // guild combat power
  chairmanCombatRank: 12, // chairmen's combat power
  paTaRank: 13, // adventure
  tapRank: 14, // taps
  achieveRank: 15, // achievements
  talismanNumRank: 16, // pet collection
  medalNumRank: 17, // medal collection
  normalCopyProgressRank: 18, // stage progress
  talismanCombatRank: 19, // pet combat power
  gemRank: 20, // character gems
  realmRank: 21, // runes
  heroNumRank: 22, // character collection
  holyCombatRank: 23, // holy equipment combat power
  partnerCombatRank: 24, // partner combat power
  rebirthlvlRank: 25, // team rating
} as const;
export type RankType = MemberOf<typeof rankTypeKey>;

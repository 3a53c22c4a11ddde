// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { MemberOf } from './members';

/** Awards of summoned bosses. */
export const bossAwardTypeKey = {
  summonAward: 1, // summoning award
  guildAward: 2, // guild award
  hurtAward: 3, // damage award
  rankAward1: 4, // first rank award
  rankAward2: 5, // second rank award
  rankAward3: 6, // third rank award
  lastShotAward: 7, // last-hit award
} as const;
export type BossAwardType = MemberOf<typeof bossAwardTypeKey>;

/** Highlights among the rewards of the world boss. */
export const wbossRewardDesKey = {
  diamond: 1, // many diamonds
  equip: 2, // orange equipment of level %s
  treasure: 3, // many treasures
  gas: 4, // much star dust
  goods: 5, // many slime-candy title badges
  talisman: 6, // rare pets
  medalCard: 12, // many title badges
} as const;
export type WbossRewardDes = MemberOf<typeof wbossRewardDesKey>;

/** Kinds of boss records. */
export const worldBossTypeKey = {
  guild: 0, // guild boss
  world: 1, // world boss
  team: 2, // team boss
} as const;
export type WorldBossType = MemberOf<typeof worldBossTypeKey>;

/** Records of secret treasures. */
export const treasureRecordTypeKey = {
  getTreasure: 1, // a treasure was obtained
  pkTreasure: 2, // a treasure was won in PK
  openTreasure: 3, // a treasure was opened
  compose: 4, // a treasure was composed
} as const;
export type TreasureRecordType = MemberOf<typeof treasureRecordTypeKey>;

/** Groups of other-world bosses. */
export const hJBossGroupTypeKey = {
  hjbGroup1: 1, // demon king domain
  hjbGroup2: 2, // green wilderness
} as const;
export type HJBossGroupType = MemberOf<typeof hJBossGroupTypeKey>;

/** Groups of bosses that share their fatigue. */
export const bossFatigueGroupTypeKey = {
  hjSMBZ: 1, // mysterious treasure of the other-world boss
  devil: 2, // personal boss of the demon king domain
} as const;
export type BossFatigueGroupType = MemberOf<typeof bossFatigueGroupTypeKey>;

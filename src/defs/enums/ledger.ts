// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { MemberOf } from './members';

/** Reasons for spending gold. */
export const goldCostTypeKey = {
  upSkill: 1, // skill upgrade
  strength: 2, // strengthening
  upStar: 3, // star upgrade
  wingFos: 4, // fairy training
  fieldPk: 5, // field PK
  buy: 6, // shop purchase
  refreshShop: 7, // shop refresh
  guildAct: 8, // guild donation
  stuMenCulMethods: 9, // points of the star-spirit contract
  employ: 10, // mercenary hire
  revive: 11, // revival
  equipRefine: 12, // equipment refining
  equipEnchant: 13, // equipment enchanting
} as const;
export type GoldCostType = MemberOf<typeof goldCostTypeKey>;

/** Reasons for spending diamonds. */
export const diamondCostTypeKey = {
  buyEquipTessera: 1, // equipment-copy ticket
  buyRealmTessera: 2, // rune-copy ticket
  equipCopyCount: 3, // equipment-copy challenges
  bossCopyCount: 4, // boss-copy challenges
  realmCopyCount: 5, // rune-copy challenges
  clearSkillCd: 6, // skill cooldown clear
  callHero: 7, // role unlock
  shop: 8, // shop purchase
  activity: 9, // activity claim
  refreshCD: 10, // arena cooldown refresh
  arenaNum: 11, // arena challenges
  wingFos: 12, // guardian-fairy training
  lottery: 13, // lottery
  refreshEnemy: 14, // field-PK opponent refresh
  patchSign: 15, // make-up sign-in
  buyBagGrid: 16, // bag slots
  buyGold: 17, // gold
  buyBossTessera: 18, // boss summon book
  clearPkValue: 19, // PK value clear
  establishGuild: 20, // guild founding
  guildAct: 21, // guild donation
  inspire: 22, // inspiration
  chuanChen: 23, // inheritance
  openBoss: 24, // boss opening
  redEnvelope: 25, // red envelope
  clearChallengeCupCd: 26, // arena-contest cooldown clear
  challengeCup: 27, // challenge of the arena champion
  clearBossCd: 28, // boss cooldown clear
  wingStrength: 29, // fairy prayer
  clearGuildCopy: 30, // guild-copy cooldown clear
  clearGuildWarCd: 31, // guild-war cooldown clear
  spies: 32, // spying
  incognito: 33, // incognito
  inspireGuildWar: 34, // personal guild-war inspiration
  fourRole: 35, // team-rating experience of the fourth role
  paTaAward: 36, // purchases of the adventure treasury
  littleHorn: 37, // chat horn
  sellEquipItem: 38, // equipment sale
  chaMenCulMethods: 39, // change of the star-spirit contract
  baptizeTrump: 40, // pet refining
  buyLingyun: 41, // slime jelly
  removeIntoCd: 42, // mine entry cooldown clear
  removeMiningCd: 43, // mining cooldown clear
  mining: 44, // mining
  laba: 45, // slot machine
  buyTeamBossNum: 46, // team-copy entries
  employ: 47, // mercenary hire
  relive: 48, // revival
  refreshEmploy: 49, // mercenary list refresh
  other: 50, // other
  buyCopyCount: 51, // copy challenges
  startToBuyTessera: 52, // quick ticket purchase when a copy starts
  copyWipeToBuyTessera: 53, // quick ticket purchase when sweeping
  refreshExShop: 54, // shop refresh
  resetMagicPoint: 55, // reset of the magic-spirit points
  fish: 56, // fishing contest
} as const;
export type DiamondCostType = MemberOf<typeof diamondCostTypeKey>;

/** Sources of diamonds. */
export const diamondGetTypeKey = {
  activity: 1, // activity claim
  coupon: 2, // redeem code
  rechargeCom: 3, // double refund of recharges on the test server
  mail: 4, // mail
  recharge: 5, // recharge
  task: 6, // task
  monster: 7, // monsters
  smelt: 8, // smelting
  redEnvelope: 9, // red envelope
  openChest: 10, // chest opening
  kingWelfare: 11, // overlord welfare
  sellEquipItem: 12, // equipment sale
  sellItem: 13, // item sale
  exploreFail: 14, // failed mercenary exploration
  guildDayVitalityChest: 15, // guild daily activity pack
  guildWeekVitalityChest: 16, // guild weekly activity pack
  guildGrownGift: 17, // guild growth pack
  guildFuliChest: 18, // guild daily welfare pack
  guildGiftBox: 19, // guild gift box
} as const;
export type DiamondGetType = MemberOf<typeof diamondGetTypeKey>;

/** Sources of honour. */
export const honorGetTypeKey = {
  heroNum: 1, // total number of followers
  produceNum: 2, // gold production speed reached
  goldNum: 3, // total gold obtained
  userLvl: 4, // summoner level
  heroType: 5, // number of follower kinds
  userRank: 6, // rank tier reached
  pkWinCount: 7, // ranked-match wins
  pkLoseCount: 8, // ranked-match losses
  attack: 9, // attack
  defence: 10, // defence
  hp: 11, // hit points
  crit: 12, // critical
  crystalId: 13, // floors of the crystal tower
  arenaWinCount: 14, // total wins of the peak match
  arenaMaxConWinCount: 15, // longest win streak of the peak match
} as const;
export type HonorGetType = MemberOf<typeof honorGetTypeKey>;

/** Reasons for spending items. */
export const itemCostTypeKey = {
  other: 1, // other
  activity: 2, // activity
  callBoss: 3, // boss summon
  chat: 4, // chat
  coffers: 5, // treasury
  copy: 6, // copy
  lotus: 7, // maid
  employ: 8, // hire
  inherit: 9, // inheritance
  custom: 10, // custom order
  rune: 11, // rune
  strength: 12, // strengthening
  upstar: 13, // star upgrade
  upGem: 14, // gem upgrade
  wing: 15, // guardian fairy
  talisman: 16, // pet
  use: 17, // use
  lottery: 18, // lottery
  laba: 19, // slot machine
  smelt: 20, // smelting
  compound: 21, // compounding
  compose: 23, // secret-treasure compounding
  ring: 24, // special ring
  medal: 26, // title
  openChest: 27, // chest opening
  PK: 28, // PK
  sell: 29, // sale
  compound2: 30, // inherited-equipment compounding
  decompound2: 31, // inherited-equipment decomposition
  heroUpStar: 32, // hero star upgrade
  guildGiftBox: 33, // guild gift-box claim
  dScoreShop: 34, // points shop
  worldBossShop: 35, // world-boss gift pack
  kejin: 36, // paid gift pack
  shop: 37, // shop purchase
  useCapsule: 38, // trophy capsule use
  guildExplore: 39, // guild-war daily exploration
  wearStarSoul: 40, // star soul put on
  levelUpStarSoul: 41, // star-soul upgrade
  elfWaking: 42, // fairy awakening
  equipEnchant: 43, // equipment enchanting
  magicExtraPoint: 44, // extra magic-spirit points
  skillAdvance: 45, // skill advancement
  fish: 46, // fishing contest
  magicKing: 47, // demon-king weapon
  affixDecompose: 48, // affix decomposition
  spiritLottery: 49, // spirit lottery
  spiritDecompose: 50, // spirit decomposition
  heroArms: 51, // hero's own weapon
} as const;
export type ItemCostType = MemberOf<typeof itemCostTypeKey>;

/** Entries of the server's operation log. */
export const biLogTypeKey = {
  boss: 1, // purgatory boss challenges
  realm: 2, // rune upgrades
  upStarStone: 3, // star-up stones gained
  wing: 4, // guardian spirit upgrades
  mysterShop: 5, // mystery shop purchases
  lottery: 6, // treasure hunts
  callBoss: 7, // boss summons
} as const;
export type BiLogType = MemberOf<typeof biLogTypeKey>;

/** Sources of star-up stones. */
export const upStarWayKey = {
  pkAward: 1, // PK reward
  mail: 2, // mail
  activity: 3, // activity
} as const;
export type UpStarWay = MemberOf<typeof upStarWayKey>;

// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { MemberOf } from './members';

/** Kinds of items. */
export const itemTypeKey = {
  logic: 0, // plain item
  equip: 1, // equipment
  rebirth: 2, // rune item
  gold: 3, // gold
  diamond: 4, // diamonds
  exp: 5, // experience
  chest: 6, // chest
  break: 7, // attribute crystal
  prestige: 8, // prestige
  gem: 9, // gem
  expBall: 10, // experience potion
  rebirthExp: 11, // team-rating experience
  custom: 12, // custom item
  medal: 13, // medal
  genuineQi: 14, // star dust
  gift: 15, // pet
  buff: 16, // buff
  heroSkin: 17, // hero skin
  achieveExp: 18, // achievement points
  geinikankan: 19, // item only for display
  power: 20, // trial-tower stamina
  starsoul: 21, // star soul
  commonUseItem: 22, // usable basic item
  spirit: 23, // spirit weapon
  angelDemon: 24, // angel-or-demon contract
} as const;
export type ItemType = MemberOf<typeof itemTypeKey>;

/** Tabs of the bag. */
export const bagTypeKey = {
  equip: 1, // equipment
  item: 2, // items
  rebirth: 3, // runes
  chest: 4, // chests
  medal: 5, // medals
  affix: 6, // affixes
  spirit: 7, // spirit weapons
} as const;
export type BagType = MemberOf<typeof bagTypeKey>;

/** Kinds of chests. */
export const chestTypeKey = {
  equipLvl: 5, // gives equipment of the player's level
  buff: 6, // buff item
  choose: 7, // chest with a choice
} as const;
export type ChestType = MemberOf<typeof chestTypeKey>;

/** Items that the program knows by name. */
export const spItemIdKey = {
  exp: 87, // experience
  gold: 99, // gold
  diamond: 200, // diamonds
  wipeItem: 25501, // sweep ticket
  equipTessera: 7, // equipment-copy ticket
  realmTessera: 2, // exp-trial ticket
  honor: 1140, // honour
  intensify: 18, // heart of mana (strengthening material)
  bossTessera: 8, // guardian-goddess ticket
  bossTesseraReplace: 78, // substitute guardian-goddess ticket
  starStone: 19, // divine metal (star-up material)
  plumage: 30, // elf tear
  goldenKey: 1551, // golden key
  vitality: 89, // activity points
  prestige: 88, // honour horn
  paralysis: 3, // earth crystal
  revive: 4, // water crystal
  protect: 5, // wind crystal
  harm: 6, // fire crystal
  lotus: 45, // latte coffee
  genuineQi: 85, // star dust
  littleHorn: 1564, // small horn
  silverKey: 1550, // silver key
  copperKey: 1545, // copper key
  catFood: 1807, // royal cat food
  dScore: 1809, // recharge score
  employSpeed: 1808, // mercenary speed-up order
  monthCard: 1810, // month card
  weekCard: 1811, // week card
  achieve: 121, // achievement points
  arenaBossTicket: 44, // arena summoning book
  candy: 56, // slime candy
  lottery: 2000, // lotto points
  guildAct: 2005, // guild contribution
  cybExp: 1721, // dimension-wall experience
  jxExp: 1722, // military-rank experience
  teamBossTessera: 2008, // all-players boss summon ticket
  paTaTreasuryTessera: 951, // adventure-treasury ticket
  zhongLiTessera: 2013, // neutral-boss ticket
  shenyuanTessera: 2007, // abyss-boss ticket
  ancientLord: 1300005, // relic lord
  wangzhezhiqi: 1300006, // king's aura
  strength: 100220, // stamina
  devilSoulDust: 100222, // demon soul dust
  magicEssence: 100240, // magic essence
  elfNectar: 100245, // elf nectar
  magicExtraPoint: 1500310, // sage's stone
  magicReel: 1500311, // magic scroll
  normalFishBait: 100306, // normal fish bait
  goldFishBait: 100307, // golden fish bait
  magicKingMoral: 100500, // demon king's integrity
  fatiguePotion: 100235, // fatigue potion
  changeNameCard: 2003, // rename card
  magicKingPotion: 100273, // demon king potion
  rebirthExp: 86, // team-rating experience
  point: 1500434, // growth points (carnival experience)
  token: 1500435, // tokens (carnival exchange currency)
  abyssDimensity: 950, // abyss magic stone
  inheritEssence: 39, // inheritance essence
  feather: 52, // prestige feather
  weakChickenCake: 58, // weak-chicken cake
} as const;
export type SpItemId = MemberOf<typeof spItemIdKey>;

/** Where items or a partner came from. */
export const itemGetTypeKey = {
  shop: 1, // shop
  battle: 2, // battle
  tower: 3, // pushing crystals
  event: 4, // activity
  copy: 5, // copy
  other: 6, // other
  patchSign: 7, // make-up sign-in
  coffers: 8, // state treasury
  championCup: 9, // ring contest
  worldBoss: 10, // world boss
  guildCopy: 11, // guild copy
  pataTreasury: 12, // adventure treasury
  copyWipe: 13, // copy sweep
  employReward: 14, // mercenary reward
  employFb: 15, // exploration feedback
  itemSell: 16, // item sale
  pickLoot: 17, // monster drops
  guildLottery: 18, // guild lottery
  worship: 19, // worship
  worshipWelfare: 20, // worship welfare
  lottery: 21, // lottery
  mailAffix: 22, // mail attachment
  PK: 23, // PK
  rebirth: 24, // team rating
  recharge: 25, // recharge
  redEnvelope: 26, // red envelope
  laba: 27, // slot machine
  smelt: 28, // smelting
  compound: 29, // composing
  task: 30, // task
  vitalityChest: 31, // daily activity chest
  offlineEarning: 32, // offline profit
  openChest: 33, // chest
  compound2: 34, // composing inherited equipment
  decompound2: 35, // decomposing inherited equipment
  godnessAct: 36, // goddess event
  godnessGift: 37, // goddess gift
  weekVitalityChest: 38, // weekly activity chest
  guildHydChest: 39, // guild daily activity gift
  guildWeekHydChest: 40, // guild weekly activity gift
  guildFuliChest: 41, // guild daily welfare gift
  guildGiftReward: 42, // guild joining welfare
  guildGiftBox: 43, // guild gift box
  guildAct: 44, // guild donation
  guildGrown: 45, // guild growth
  buyGold: 46, // gold purchase
  guildBattleBox: 47, // guild war box
  guildExplore: 48, // guild treasury hunt
  noble: 49, // noble gift
  takeOffStarSoul: 50, // star soul taken off
  levelUpStarSoul: 51, // star soul upgrade
  talismanConpound: 52, // pet composing
  fish: 53, // fishing
  resetAffix: 54, // affix reset
  affixDecompose: 55, // affix decomposition
  spiritDecompose: 56, // spirit decomposition
  maze: 57, // maze
  entrust: 58, // urgent commission
} as const;
export type ItemGetType = MemberOf<typeof itemGetTypeKey>;

// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { MemberOf } from './members';

/** Counters that start again every server day, with the times of their last refresh. */
export const userRefreshCountKey = {
  buyGold: 0, // gold purchases
  rePK: 1, // PK challenges left
  buyPK: 2, // PK challenges bought
  bossTesseraReplace: 3, // uses of the substitute ticket of the boss copy
  worShip: 4, // worships
  getKingWelfare: 5, // claims of the overlord welfare
  buyPrimaryRebirth: 6, // purchases of the primary breakthrough stone
  buyMidRebirth: 7, // purchases of the intermediate breakthrough stone
  buyAdvancedRebirth: 8, // purchases of the advanced breakthrough stone
  coffersBuild: 9, // treasury constructions
  opening: 10, // business solicitations of the maid cafe
  coffersAction: 11, // treasury actions
  coffersWin: 12, // treasury win streak
  coffersBuffNum: 13, // treasury inspirations
  spies: 14, // spy uses
  incognito: 15, // incognito uses
  clearGuildWarCount: 16, // guild-war cooldown clears
  inspireGuildWar: 17, // personal guild-war inspirations
  enterBoss: 18, // boss participations
  repeatBoss: 19, // boss revivals
  buyLingyun: 20, // slime-jelly purchases
  laba: 21, // slot-machine plays
  enterTeamBossNum: 22, // team-copy entries
  buyTeamBossNum: 23, // team-copy entries bought
  buyPataPowerNum: 24, // tower stamina purchases
  freePataTreasuryNum: 25, // free treasure hunts of the tower treasury
} as const;
export type UserRefreshCount = MemberOf<typeof userRefreshCountKey>;

/** Entries of the player's extra data. */
export const userExDataKey = {
  guide: 1, // last finished guide: a number or a decimal text
  wipeItemNum: 2, // sweep tickets
  wipeReTime: 3, // last sweep-ticket recovery time
  sign: 4, // signature
  skipFightNum: 5, // fight skips left
  replaySkipFightTime: 6, // last skip recovery time
  buyGoldNum: 7, // gold purchases in total
  autoFight: 8, // automatic fighting: on when greater than 0
  timeError: 9, // clock anomalies: a count
  missEquip: 10, // lost equipment
  todayRankWin: 11, // PK-rank challenges today
  arenaCount: 12, // arena challenges
  genuineQi: 13, // star-dust data
  catNoVipChat: 14, // show chat of players without VIP rank
  autoBuyLittleHorn: 15, // buy the chat horn automatically: 1 is on
  talismanSkill: 16, // pet skills in effect: ids by kind of pet skill
  isChangeLvl: 17, // level converted
  oldLvl: 18, // level before conversion
  oldExpc: 19, // experience before conversion
  weekCardAwardTime: 20, // time of the last week-card mail reward
  monthCardAwardTime: 21, // time of the last month-card mail reward
  labaTotalCount: 22, // slot-machine pulls in total
  followTeamBoss: 23, // followed team copies
  newPopUp: 24, // newcomer pop-ups
  freeData: 25, // free uses of copies
  loginIP: 26, // last login address
  uaInfo: 27, // last login device information
  firstData: 28, // records of first times
  guideExt: 29, // guide state: value by guide key
  hideChatSys: 30, // hide system messages in chat
  hideChatWorld: 31, // hide world messages
  hideChatGuild: 32, // hide guild messages
  teamBossNum: 33, // all-players boss tickets: [count, last recovery time, maximum, next recovery time]
  followZLBoss: 34, // followed neutral bosses: a list of ids
  ZLBossNum: 35, // neutral boss tickets: like teamBossNum
  // abyss copy fatigue and trader: [fatigue, last refresh time, shop flag, goods, bought, shop opening time]
  syData: 36,
  // daily sharing rewards: {focus, verify, share: [shares today, share day, last share time, [3 taken flags]]}
  puxData: 37,
  achieveSkill: 38, // achievement skills: a list
  // daily exploration of the guild war: {items, reciiveArr: 1 for each reward received, refreshTime}
  guildExplore: 39,
  heroEntranceTask: 40, // partner entrance tasks
  weeklycardbuyNum: 41, // week cards bought
  monthlycardbuyNum: 42, // month cards bought
  HJBossData: 43, // other-world boss data: {tm, num, cnum} by boss group, valid on the day of tm
  hideDanmu: 44, // hide bullet comments: 1 is on
  // world boss damage rewards: {t, hurt, award: a flag for each stage}, valid on the day of t
  wbHurtAward: 45,
  infiniteMazeData: 46, // infinite maze: [door ids, current score, ...]
  videoLotteryData: 47, // video lottery
  // fishing contest: [big fish weight, small fish weight, -, -, big fish id, small fish id, ...]
  fishData: 48,
  elevenGiftGetNum: 49, // claims of the 11.11 gift
  spiritLotteryNum: 50, // spirit lottery draws
  CooperateCopyData: 51, // cooperative copy data
  CollectGame: 52, // game bookmarked: 1 when it is
  bigSecretData: 53, // great secret realm
  getMailNum: 54, // mail claims
  yjBossScoreData: 55, // other-world boss damage score
  employNum: 56, // mercenary hires
  followActivity: 57, // followed activities: a list
  textDataId: 58, // name marker of a regional edition
  itemsGot: 59, // counts of items obtained
  addToHomeData: 60, // home-screen shortcut reward: {lastTime}
  labaExData: 61, // slot-machine data of the operator's edition
} as const;
export type UserExData = MemberOf<typeof userExDataKey>;

/** Entries of the player's record. */
export const userRecordTypeKey = {
  diamondTodayCost: 1, // diamonds spent today
  saveDesk: 2, // successful saves to the desktop
  linkShare: 3, // rewarded successful shares
  bindPhone: 4, // phone bound
  downloadQQGame: 5, // QQ game hall downloaded
  follow: 6, // official WeChat account followed
  fendoGift: 7, // gift pack of the Fendo platform
  coupon: 8, // time the redeem code was claimed
  demonLotusOpenNum: 9, // consecutive business solicitations of the maid cafe
  demonLotusOpenDate: 10, // time of the last business solicitation of the maid cafe
  lastName: 11, // recently used names
} as const;
export type UserRecordType = MemberOf<typeof userRecordTypeKey>;

/** Notice marks of the server. */
export const pointEffectKey = {
  activity: 1, // an activity reward can be claimed
  task: 2, // a task reward can be claimed
  sign: 3, // the player can sign in
  bag: 4, // smelting: the bag is full
  mail: 5, // a mail to read or to claim
  recharge: 6, // first recharge
  fiveDaysTarget: 7, // five-day target
  chuanChen: 8, // inheritance
  custom: 9, // custom order
  medal: 10, // medal
} as const;
export type PointEffect = MemberOf<typeof pointEffectKey>;

/** Groups of copies with a notice mark. */
export const pointDataKey = {
  copy_equip: 300, // equipment copy: open group
  copy_realm: 301, // rune copy: open group
  copy_boss: 302, // boss copy: open group
} as const;
export type PointData = MemberOf<typeof pointDataKey>;

/** Sexes. */
export const sexKey = {
  male: 1, // male
  female: 0, // female
} as const;
export type Sex = MemberOf<typeof sexKey>;

/** Kinds of receivers. */
export const receiverKey = {
  chat: 'r1', // chat
  task: 'r2', // tasks
  point: 'r3', // red dots
  pkDeal: 'r4', // robbed in PK
} as const;
export type Receiver = MemberOf<typeof receiverKey>;

/** Avatars. */
export const roleIconKey = {
  zs_nan: 1, // male swordsman
  zs_nv: 2, // female swordsman
  fs_nan: 3, // male mage
  fs_nv: 4, // female mage
  ds_nan: 5, // male archer
  ds_nv: 6, // female archer
} as const;
export type RoleIcon = MemberOf<typeof roleIconKey>;

/** Buffs that last for a time, the keys of the player's buffs. */
export const otherBuffIdKey = {
  boss: 1, // world boss inspiration
  king: 2, // experience bonus of the royal city overlord
  week: 3, // week card bonus
  month: 4, // month card bonus
  inspireGuildWar: 5, // guild war personal inspiration
  expAdd15: 6, // idle experience +15%
  expAdd50: 7, // idle experience +50%
  goldAdd15: 8, // idle gold +15%
  spdAdd75: 9, // movement speed +75%
  honorAdd30: 10, // honour horn gain +30%
  ancientlord: 12, // relic lord attribute bonus
  hpBUFF5: 13, // king's aura, life +5%
} as const;
export type OtherBuffId = MemberOf<typeof otherBuffIdKey>;

/** Entries of the player's property data. */
export const propertyDataKey = {
  dlTreasure: 1, // maid cafe data
  heartStunt: 2, // star spirit contract levels by contract id
  starSoul: 3, // star chart data, the worn star souls
} as const;
export type PropertyData = MemberOf<typeof propertyDataKey>;

/** Entries of the account's extra data. */
export const accountExDataKey = {
  lastLoginServer: 1, // the server of the last login
} as const;
export type AccountExData = MemberOf<typeof accountExDataKey>;

/** Card that the player holds. */
export const vipRightTypeKey = {
  normal: 0, // no card
  week: 1, // week card holder
  month: 2, // month card holder
} as const;
export type VipRightType = MemberOf<typeof vipRightTypeKey>;

/** Things done for the first time. */
export const firstDataKey = {
  pk: 0, // first kill in PK
  stateCopy: 1, // first exp trial cleared
  equipCopy: 2, // first equipment copy cleared
  teamBoss: 3, // first all-players boss killed
  hellCopy: 4, // first gold trial cleared
  paTaCopy: 5, // first adventure level cleared
  employ: 6, // first mercenary hired
  arena: 7, // first arena kill
  giftlvUp: 8, // first pet training
  demonLotus: 9, // the player's cafe has opened
  hangUp: 10, // first use of auto challenge
  getMail: 11, // first mail claimed
  qmBossGuide: 17, // guide reward of the all-players boss claimed
  zhongLiBossGuide: 18, // guide reward of the neutral boss claimed
} as const;
export type FirstData = MemberOf<typeof firstDataKey>;

/** Conditions that unlock a feature. */
export const openRequireTypeKey = {
  lvl: 1, // player level
  passCopy: 2, // a copy cleared: the need is the copy id
  runeLvl: 3, // highest realm rune level
  heartStunt: 4, // star spirit contract level
  passPataCopy: 5, // tower floor passed
  rebirthLvl: 6, // team rating
  magicLvl: 7, // magic academy level
  openServerDay: 8, // day since the server opened
  guildLvl: 9, // guild level
  isBuyTm: 10, // destiny fund bought
  haveAffix: 11, // an affix ever obtained: the need is the item id
  magicKingPoint: 12, // demon king energy of one weapon
  equipEnchantLvl: 13, // enchant level of a slot
  nobleLvl: 14, // noble level
  equipGemLvl: 15, // gem level of a slot
  equipStarLvl: 16, // star level of a slot
  equipStrengthLvl: 17, // strengthen level of a slot
  isMonthUser: 18, // month card holder
  wingLvl: 19, // guardian spirit level
} as const;
export type OpenRequireType = MemberOf<typeof openRequireTypeKey>;

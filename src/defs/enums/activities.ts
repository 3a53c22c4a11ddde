// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { MemberOf } from './members';

/** The server's older numbering of activities; the client works with newActivityTypeKey. */
export const activityTypeKey = {
  firstRecharge: 1, // first recharge
  sevenLogin: 2, // seven-day login
  dayCostCount: 6, // daily spending gift
  redeemCode: 9, // redeem code
  sign: 13, // sign-in
  lottery: 14, // treasure hunt
  everydayCharge: 23, // daily recharge rebate
  setTheWord: 30, // word collection
  dScoreShop: 40, // points convenience shop
  lvGift: 41, // level gift
  tmFund: 42, // destiny fund
  giftShop: 43, // tip shop
  employ: 44, // mercenary system
  employTask: 45, // mercenary weekly task
  dayShop: 46, // daily selection
  monthCard: 47, // month card
  weekCard: 48, // week card
  sevenDaysTarget: 49, // seven-day target
  kejin: 50, // server-opening paid gift pack
  goddessPrivateRequite: 51, // the goddess's private reward
  alchemistEquateExchange: 52, // the alchemist's equivalent exchange
  godPetFetter: 53, // divine pet bond
  laisBank: 54, // bank venture business
  carnival: 55, // carnival
  everyDaySecKill: 56, // daily flash sale
  angelOrDemon: 57, // angel or demon
  chargeDays: 58, // daily paying
  everyDayChargeDiamond: 59, // daily cumulative recharge
  everyWeekCostDiamond: 60, // weekly diamond spending
  everyWeekCostDScore: 61, // weekly points spending
  abyssPass: 62, // abyss crusade order
  killDragon: 63, // dragon-slaying expedition
  lachelFitness: 64, // fitness plan
  dianaWardrobe: 65, // private wardrobe
  taylorDreamMagic: 66, // dream magic
  elfContract: 67, // fairy contract
  turntable: 68, // turntable
  onLineTurntable: 69, // online turntable
  bigSecret: 70, // time-limited team copy
  everyWeekSecKill: 71, // weekly flash sale
  getExpression: 72, // emoticon pack
} as const;
export type ActivityType = MemberOf<typeof activityTypeKey>;

/** Backgrounds of activities. */
export const activityBgTypeKey = {
  newYear: 1, // spring festival
} as const;
export type ActivityBgType = MemberOf<typeof activityBgTypeKey>;

/** Where an activity is listed. */
export const activityShowTypeKey = {
  mainUIType: 0, // its own icon on the main screen
  youXuanUIType: 1, // the preferred-activities hub
  limitUIType: 2, // the time-limited hub
  exchangeUIType: 3, // the exchange hub
} as const;
export type ActivityShowType = MemberOf<typeof activityShowTypeKey>;

/** Activities that run outside the game server. */
export const outActivityTypeKey = {
  outType1: 1, // cross-server guild personal ranking
  outType2: 2, // guild boss
  outType3: 3, // activity
} as const;
export type OutActivityType = MemberOf<typeof outActivityTypeKey>;

/** Histories of rewards that the server keeps. */
export const employLogTypeKey = {
  exploreReward: 0, // mercenary exploration rewards
  laba: 1, // slot machine records, asked by the pet shop
  activity: 2, // activity reward history
  videoadlog: 3, // video lottery, never asked
} as const;
export type EmployLogType = MemberOf<typeof employLogTypeKey>;

/** Draws that an advertisement adds to. */
export const lookAdAddLotteryNumKey = {
  double11: 1, // the November 11 event draw
  qiLingBaoKu: 2, // the spirit treasury draw
} as const;
export type LookAdAddLotteryNum = MemberOf<typeof lookAdAddLotteryNumKey>;

/** Activities. */
export const newActivityTypeKey = {
  firstRecharge: 1, // first recharge
  feeding: 2, // feeding
  lvGift: 3, // level-up gift
  tmFund: 4, // destiny fund
  weekDiamondCost: 5, // weekly diamond spending
  weekDScoreCost: 6, // weekly score spending
  abyssPass: 7, // abyss crusade order
  itemExchange: 8, // collect and exchange
  dropRate: 9, // dream magic, a drop-rate event
  dayLimitRecharge: 10, // daily preferred offer
  dayLimitShop: 11, // daily flash sale
  weekLimitShop: 12, // weekly limited purchase
  everydayRecharge: 13, // daily top-up
  rechargeDays: 14, // top-up days
  specialTurnTable: 15, // online lottery
  turnTable: 16, // astrology wheel
  exchangeLimit: 17, // paid gift packs
  exchangeRebate: 18, // alchemist exchange
  exchangeBank: 19, // bank venture
  sevenTarget: 20, // new-server event
  sevenLogin: 21, // seven-day login
  weekCard: 22, // week card
  monthCard: 23, // month card
  weekTask: 24, // weekly tasks
  lottery: 25, // lotto
  shopRechargeLottery: 26, // time-limited contract
  dayRechargeAndDays: 27, // divine pet bond
  rechargeTotal: 28, // accumulated recharge
  dropItemExchange: 29, // dragon-slaying expedition
  fitPlan: 30, // fitness plan
  poolLottery: 31, // wardrobe lottery
  carnival: 32, // carnival
  goldPass: 33, // gold trial pass
  twoExchangeLimit: 34, // lucky gift box
  twoHeroGiftRecharge: 35, // top-up for time-limited character gift packs
  twoWeekTurnTable: 36, // weekly wheel
  twoRechargeTotal: 37, // daily top-up settled per day
} as const;
export type NewActivityType = MemberOf<typeof newActivityTypeKey>;

// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { MemberOf } from './members';

/** Shops. */
export const shopTypeKey = {
  normal: 0, // general shop
  arena: 1, // arena shop
  equip: 2, // equipment shop
  gem: 3, // gem shop
  rebirth: 4, // team-rating shop
  arenaHigh: 5, // high arena shop
  expedition: 6, // expedition black market
  expeditionHigh: 7, // high expedition black market
  diamond: 8, // diamond mall
  gold: 9, // gold mall
  trumpSelect: 10, // ace selection (daily flash sale)
  mystery: 11, // mysterious merchant
  worldBoss: 12, // world-boss shop
  kejin: 13, // paid gift packs
  eleven: 14, // 11.11 shop
} as const;
export type ShopType = MemberOf<typeof shopTypeKey>;

/** Currencies of the shops. */
export const currencyTypeKey = {
  gold: 1, // gold
  diamond: 2, // diamonds
  honor: 3, // honour
  prestige: 4, // prestige
  expedition: 5, // black-market currency
  expeditionHigh: 6, // high black-market currency
  dScore: 7, // points
} as const;
export type CurrencyType = MemberOf<typeof currencyTypeKey>;

/** Kinds of draws. */
export const lotteryTypeKey = {
  common: 1, // common draw
  advanced: 2, // advanced draw
  supremacy: 3, // supreme draw
} as const;
export type LotteryType = MemberOf<typeof lotteryTypeKey>;

/** Goods of the cards and of the fund. */
export const rechargeIdKey = {
  week: 21, // week card
  month: 22, // month card
  tmFund: 31, // destiny fund
} as const;
export type RechargeId = MemberOf<typeof rechargeIdKey>;

/** Purchase counters shown on the pay pages. */
export const fakeDataTypeKey = {
  payUserNum: 0, // paying players
  payDSGiftNum: 1, // tip-shop purchases
  payTmFundNum: 2, // destiny fund purchases
  payWeekCardNum: 3, // week card purchases
  payMonthCardNum: 4, // month card purchases
  payDiamondNum: 5, // diamond purchases
  payGoldNum: 6, // gold purchases
  payLaisBankNum: 7, // bank venture purchases
} as const;
export type FakeDataType = MemberOf<typeof fakeDataTypeKey>;

/** Kinds of recharge goods. */
export const rechargeGoodsTypeKey = {
  diamond: 1, // plain diamond top-up
  card: 2, // month and week cards
  tmFund: 3, // destiny fund
  feeding: 4, // feeding
  dailyPreferential: 5, // daily special offer
  heroGift: 6, // time-limited character gift pack
} as const;
export type RechargeGoodsType = MemberOf<typeof rechargeGoodsTypeKey>;

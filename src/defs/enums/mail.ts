// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { MemberOf } from './members';

/** Kinds of mails, which are also the rows of the mail table. */
export const mailTypeKey = {
  admin: 0, // manual mail from the back office
  arenaRank: 1, // arena ranking reward
  saveDesk: 2, // bookmark reward
  vip: 3, // noble gift pack
  equipChest: 4, // equipment from an equipment chest
  coupon: 5, // redeem-code reward
  rechargeCom: 6, // recharge rebate of the closed test
  pkKill: 7, // PK reward
  temp1: 8, // five-day target reward
  champions: 9, // royal-city overlord
  championsRank: 10, // defender ranking reward
  chaampionsJoin: 11, // arena-contest participation reward
  bonusFirstShare: 12, // brothers' first share
  bonusGift: 13, // brothers' blade gift
  temp5: 14, // single-recharge reward
  linkShare: 15, // share reward
  mysterShop: 16, // mysterious shop
  summonAward: 17, // boss summon reward
  guildAward: 18, // boss guild reward
  hurtAward: 19, // boss damage reward
  rankAward: 20, // boss ranking reward
  killAward: 22, // boss last hit
  continueChampions: 23, // overlord re-elected
  redEnvelopeExpire: 24, // red envelope expired
  serverPk: 25, // server PK reward
  blueDiamondRecharge: 26, // blue-diamond renewal reward
  coffers: 27, // treasury dividend
  limitPanicBuyingAward: 28, // flash-purchase reward
  everydayChargeAward: 29, // daily recharge reward
  kingMedal: 30, // royal-city overlord medal
  suraMedal: 31, // asura pursuit medal
  bindPhone: 32, // phone binding reward
  worldBossWin: 33, // world-boss victory reward
  worldBossLose: 34, // world-boss defeat reward
  worldBossLastKill: 35, // world-boss last hit
  yellowDiamondRecharge: 36, // yellow-diamond renewal reward
  follow: 37, // official WeChat account followed
  downloadQQGame: 38, // QQ game hall downloaded
  coffersKill: 39, // treasury general medal
  guildBoss: 40, // guild-copy boss kill reward
  guildChapter: 41, // guild-copy clear reward
  rebate: 42, // spending rebate
  treasureMove: 43, // secret treasure robbed
  treasureOpen: 44, // secret treasure drawn
  guildWarRank1: 45, // guild-war guild ranking reward
  guildWarRank2: 46, // guild-war leader ranking reward
  guildWarRank3: 47, // guild-war personal points ranking reward
  dayRecharge: 48, // daily cumulative recharge welfare
  setTheWord: 49, // word collection
  vPlan: 50, // V plan
  userSurvey: 51, // user survey
  summonAwardLimit: 52, // summoning reward of a time-limited boss
  guildAwardLimit: 53, // guild reward of a time-limited boss
  hurtAwardLimit: 54, // damage reward of a time-limited boss
  rankAwardLimit: 55, // ranking reward of a time-limited boss
  killAwardLimit: 56, // last-hit reward of a time-limited boss
  impeachAll: 57, // notice to all members of a guild leader's demotion
  impeachUp: 58, // promotion to guild leader
  impeachFall: 59, // guild leader demoted
  worldMapCopy: 60, // world-map clear reward
  bagFullSupply: 61, // boss loot sent again by mail because the bag was full
  giveMedal: 62, // medal sent when its condition is met
  temp7day: 71, // new-server contest reward
  sevenLogin: 77, // seven-day login reward
  alchemistEquateExchange: 79, // alchemist's equivalent-exchange reward
  carnivalReach: 80, // carnival achievement reward
  reissueGoddessPrivateRequite: 81, // activity reward issued again
  reissueGodPetFetter: 82, // activity reward issued again
  reissueLaisBank: 83, // activity reward issued again
  reissueCarnival: 84, // activity reward issued again
  presidentAward: 85, // guild-war leader reward
  dealWareHouse: 90, // rewards distributed by the guild leader
} as const;
export type MailType = MemberOf<typeof mailTypeKey>;

/** Icons of notices. */
export const noticeIconTypeKey = {
  notice: 1, // announcement
  activity: 2, // activity
  logon: 3, // login announcement
  crossClo: 4, // cross-server
} as const;
export type NoticeIconType = MemberOf<typeof noticeIconTypeKey>;

import type { MemberOf } from '../enums/members';

/** Names of the entries in local storage. */
export const LocalKeys = {
  config: 'CONFIG', // the client configuration object
  serverId: 'SERVER_ID', // id of the chosen game server
  serverIndexId: 'SERVER_IDXID', // index of the chosen game server
  localLogin: 'LOCAL_LOGIN', // {account}: the account name of the last successful local login
  host: 'HOST',
  port: 'PORT',
  newJob: 'NEW_JOB', // flag: a new partner hero for that slot
  guideId: 'GUIDE_ID', // id of the last guide step, a number
  guildDonate: 'GUILD_DONATE', // {userId, enterTime}: who opened the guild donation screen last and when
  shopSeckill: 'SHOP_SECKILL', // the lastTime of the flash-sale shop data last shown
  shopSeckillList: 'SHOP_SECKILLIST', // the same lastTime
  shopMystic: 'SHOP_MYSTIC', // the lastTime of the mystic shop data last shown
  cityPos: 'CITY_POS', // {x, y} of the player's role when it left the main city
  feedingRd: 'FEEDING_RD', // true once the feeding activity screen was shown
  halidomRemind: 'HALIDOM_REMIND', // remind switch (true or false) by halidom box id
  changeNameRd: 'CHANGENAME_RD', // true once the nickname dialog was opened
  guildBattleRd: 'GUILDBATTLE_RD', // true once the guild war screen was opened
  fishRd: 'FISH_RD', // true once the fishing screen was opened
  worldBossRd: 'WORLDBOSS_RD', // true once the world boss bill screen was opened
  bossFollow: 'BOSS_FOLLOW', // 0: the own server's destiny bosses, 1: the cross-server ones
  weekLimitShopRd: 'WEEKLIMITSHOP_RD', // true once the weekly limited shop activity screen was shown
  activityDayRd: 'ACTIVITYDAY_RD', // day text by activity type by user id: when that activity was last shown
  IS_CLOSE_CHECK: 'CLOSE_CHECK',
  multipleBossRecord: 'MULTIPLE_BOSS_RECORD', // npc ids of bosses without multiple fights
  firstRechargeTips: 'FIRST_RECHARGE_TIPS', // server time of the last first-recharge tip
  twoHeroGiftRechargeRd: 'TWO_HEROGIFTRECHARGE_RD', // true once that recharge gift activity screen was shown
} as const;
export type LocalKey = MemberOf<typeof LocalKeys>;

/** Names of the entries that belong to one player. */
export const playerKeys = {
  guideId: (account: string | number) => `${LocalKeys.guideId}_${account}`,
  newJob: (userId: number, heroSlot: number) => `${LocalKeys.newJob}_${userId}_${heroSlot}`,
  pendingOrders: (userId: number) => `${userId}_pendpay`,
  bossFollow: (userId: number) => `${LocalKeys.bossFollow}${userId}`,
  multipleBossRecord: (userId: number) => `${LocalKeys.multipleBossRecord}${userId}`,
  firstRechargeTips: (userId: number) => `${LocalKeys.firstRechargeTips}_${userId}`,
};

/** Entries that only hold what happened since the start; the named model removes them when it is created. */
export const sessionKeys = {
  shopEntity: [LocalKeys.shopSeckill, LocalKeys.shopSeckillList, LocalKeys.shopMystic],
  activityEntity: [LocalKeys.feedingRd, LocalKeys.weekLimitShopRd, LocalKeys.twoHeroGiftRechargeRd],
  timeEntity: [
    LocalKeys.changeNameRd,
    LocalKeys.guildBattleRd,
    LocalKeys.fishRd,
    LocalKeys.worldBossRd,
    LocalKeys.IS_CLOSE_CHECK,
  ],
} as const;

/** Beginnings of the entries that only tell what the player has seen, or where he stood. */
export const spareKeys: readonly string[] = [
  LocalKeys.newJob,
  LocalKeys.guildDonate,
  LocalKeys.shopSeckill,
  LocalKeys.shopMystic,
  LocalKeys.cityPos,
  LocalKeys.activityDayRd,
  LocalKeys.firstRechargeTips,
  ...sessionKeys.activityEntity,
  ...sessionKeys.timeEntity,
];

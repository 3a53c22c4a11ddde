// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  update: 'cmd_activity_update', // push
  getList: 'cmd_activity_getList',
  getInfo: 'cmd_activity_getInfo',
  receive: 'cmd_activity_receive',
  getLotteryChest: 'cmd_activity_getLotteryChest',
  refreshDayShop: 'cmd_activity_refreshDayShop',
  updateFakeData: 'cmd_activity_fakeDataUpdate', // push
  rewardHistory: 'cmd_activity_rewardHistory',
  refreshActivityData: 'cmd_activity_refreshData', // push
  getInfoByType: 'cmd_activity_getInfoByType', // local
  getListByTypeArr: 'cmd_activity_getListByTypeArr',
} as const;

/**
 * Numbers are unique within this table only: 1001 is `cp_main_showList` here but
 * `cp_fightUserList` in the arena table, so a number means nothing without its table. Position
 * says nothing either: `cp_main_topList` is 1009, far from the other main list at 1001.
 */
export const prop_ActivityEntity = {
  activity: 20,
  cp_main_showList: 1001,
  cp_youxuan_showList: 1002,
  cp_limit_showList: 1003,
  cp_exchange_showList: 1004,
  cp_activityInfo: 1005,
  cp_fakeData: 1006,
  cp_lotteryResult: 1007,
  cp_rewardHistory: 1008,
  cp_main_topList: 1009,
  cp_dropBuff: 1010,
} as const;

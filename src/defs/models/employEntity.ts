// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  getEmployData: 'cmd_employ_getEmployData',
  reduceCD: 'cmd_employ_reduceCD',
  employ: 'cmd_employ_employ',
  employReward: 'cmd_employ_employReward',
  refreshEmploy: 'cmd_employ_refreshEmploy',
  getRewardHistory: 'cmd_employ_getRewardHistory',
  getFeedBack: 'cmd_employ_getFeedBack',
  getExtItems: 'cmd_employ_getExtItems',
} as const;

/**
 * `employData` is 48, not 1: tables that have plain fields but no `id` share one run of numbers
 * without clashes. Here 48 falls between `medalDoneData` at 46 and `achieveLvl` at 50.
 */
export const prop_EmployEntity = {
  employData: 48,
  cp_employMain: 1000,
  cp_employInfo: 1001,
  cp_rewardHisList: 1002,
  cp_employSucc: 1003,
  cp_employFail: 1004,
  cp_employer: 1005,
} as const;

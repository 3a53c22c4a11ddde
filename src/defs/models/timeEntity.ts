// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  getOpenTimeData: 'cmd_time_getOpenTimeData',
  syncTime: 'cmd_time_syncTime',
  heartbeat: 'heartbeat',
  updateQuickBoss: 'cmd_update_boss', // local
} as const;

export const prop_TimeEntity = {
  cp_midInfo: 1000,
  cp_newEquip: 1001,
  cp_fightBoss: 1002,
  cp_endlessAbyssBoss: 1003,
  cp_lvUpGift: 1004,
} as const;

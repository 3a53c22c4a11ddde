// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  upRebirth: 'cmd_rebirth_upRebirth',
  buyRebirth: 'cmd_rebirth_buyRebirth',
  update: 'cmd_rebirth_update', // push
} as const;

export const prop_RebirthEntity = {
  rebirthLvl: 37,
  rebirthExp: 38,
  cp_rebirthInfo: 1000,
  cp_rebirthGoods: 1001,
  cp_rebirthTips: 1002,
  cp_redPoint: 10000,
} as const;

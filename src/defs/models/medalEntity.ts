// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  update: 'cmd_medal_update', // push
  upgradeCup: 'cmd_medal_upgradeCup',
  useCapsule: 'cmd_medal_useCapsule',
  setMedalTitle: 'cmd_medal_setMedalTitle',
  activeMedal: 'cmd_medal_activeMedal',
  warPrintedStrength: 'cmd_medal_warPrintedStrength',
} as const;

/**
 * The plain fields come in three pairs, 39 and 40, 45 and 46, 58 and 59, because other tables hold
 * numbers around them. A further field can't simply take 60: that is `noble` in the noble table.
 */
export const prop_MedalEntity = {
  medalTitle: 39,
  medalData: 40,
  medalExData: 45,
  medalDoneData: 46,
  cup: 58,
  capsuleData: 59,
  cp_medalCup: 1000,
  cp_medalTitle: 1001,
  cp_medalWayList: 1002,
  cp_medalStr: 1003,
  cp_medalChange: 1004,
  cp_medalUseCapsule: 1005,
  cp_getMedalCfgById: 1006,
} as const;

// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  useTrumpItem: 'cmd_heroTalisman_useTrumpItem',
  wearTrump: 'cmd_heroTalisman_wearTrump',
  upTrumpLvl: 'cmd_heroTalisman_upTrumpLvl',
  upTrumpStar: 'cmd_heroTalisman_upTrumpStar',
  recastTrump: 'cmd_heroTalisman_recastTrump',
  talismanConpound: 'cmd_heroTalisman_talismanConpound',
  baptizeTrump: 'cmd_heroTalisman_baptizeTrump',
} as const;

/**
 * There are only `cp_` keys, and they start at 1006 rather than 1000, then run without a hole to
 * 1016. The next number free at the end is 1017; reusing a lower one from 1006 up would give two
 * names one value.
 */
export const prop_HeroTalismanEntity = {
  cp_petList: 1006,
  cp_petShow: 1007,
  cp_petChange: 1008,
  cp_petGongMing: 1009,
  cp_petCompound: 1010,
  cp_petForge: 1011,
  cp_petRefine: 1012,
  cp_petLvUp: 1013,
  cp_petStarUp: 1014,
  cp_specialPetCompound: 1015,
  cp_petInfoById: 1016,
} as const;

// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  getInfo: 'cmd_sevenDaysTarget_getInfo',
} as const;

export const prop_SevenDaysTargetEntity = {
  cp_myRankInfo: 1001,
} as const;

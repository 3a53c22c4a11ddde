// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  getAllRankArr: 'cmd_rank_getAllRankArr',
} as const;

export const prop_RankEntity = {
  cp_rankList: 1000,
} as const;

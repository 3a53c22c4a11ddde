// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  getInfo: 'cmd_arena_getInfo',
  getFightUserList: 'cmd_arena_getFightUserList',
  resetFightRanks: 'cmd_arena_resetFightRanks',
  buyPKNum: 'cmd_arena_buyPKNum',
  refreshCD: 'cmd_arena_refreshCD',
  arenaSweep: 'cmd_arena_arenaSweep',
  fightStart: 'cmd_arena_fightStart',
  fightEnd: 'cmd_arena_fightEnd',
  getRecordList: 'cmd_arena_getRecordList',
  getRankList: 'cmd_arena_getRankList',
} as const;

/**
 * The stored-style fields run from 1 to 10 and the `cp_` keys from 1000 to 1004. The wide gap lets
 * a field be added as 11 without touching a `cp_` number or renumbering its neighbours.
 */
export const prop_ArenaEntity = {
  id: 1,
  userId: 2,
  rank: 3,
  highRank: 4,
  fightRanks: 5,
  reNumData: 6,
  awardData: 7,
  winCount: 8,
  conWinCount: 9,
  maxConWinCount: 10,
  cp_arenaMain: 1000,
  cp_fightUserList: 1001,
  cp_recordList: 1002,
  cp_rankList: 1003,
  cp_reward: 1004,
} as const;

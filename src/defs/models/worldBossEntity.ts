// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  getRank: 'cmd_worldBoss_getRank',
  getBossRecord: 'cmd_worldBoss_getBossRecord',
  getRankInBattle: 'cmd_worldBoss_getRankInBattle', // local
  getCSWbossDamageReward: 'cmd_user_getCSWbossDamageReward',
} as const;

export const prop_WorldBossEntity = {
  cp_bossInfo: 1000,
  cp_guildReward: 1001,
  cp_outputReward: 1002,
  cp_damageReward: 1003,
  cp_boxInfo: 1004,
  cp_bossRank: 1005,
  cp_bossRecord: 1006,
  cp_worldBossBill: 1007,
} as const;

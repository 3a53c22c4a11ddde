// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  enterBattleServer: 'enterBattleServer',
  syncBossInfo: 'syncBossInfo',
  followBossHp: 'followBossHp',
  unfollowBossHp: 'unfollowBossHp',
  syncEnter: 'syncEnter',
  syncLeave: 'syncLeave',
  syncPos: 'syncPos',
  syncTarget: 'syncTarget',
  syncHurt: 'syncHurt',
  syncBossOwner: 'syncBossOwner',
  syncRevive: 'syncRevive',
  gather: 'gather',
  ungather: 'ungather',
  pickChest: 'pickChest',
  unpickChest: 'unpickChest',
  resetHurt: 'resetHurt',
  inspire: 'inspire',
  userRank: 'userRank',
  guildRankAll: 'guildRankAll',
  createTeam: 'createTeam',
  joinTeam: 'joinTeam',
  leaveTeam: 'leaveTeam',
  kickTeamMember: 'kickTeamMember',
  createCooperateMap: 'createCooperateMap',
  getPReward: 'getPReward',
  fakeUser: 'fakeUser',
  syncMasterUser: 'syncMasterUser', // push
  syncHp: 'syncHp', // push
  syncReviveHero: 'syncReviveHero', // push
  syncPlayerDie: 'syncPlayerDie', // push
  spawnBoss: 'spawnBoss', // push
  syncBoss: 'syncBoss', // push
  syncBossBack: 'syncBossBack', // push
  bossShape: 'bossShape', // push
  executeSkill: 'executeSkill', // push
  syncMonsterEnter: 'syncMonsterEnter', // push
  syncMonsterList: 'syncMonsterList', // push
  syncMonsterProfile: 'syncMonsterProfile', // push
  syncChestEnter: 'syncChestEnter', // push
  synChestList: 'synChestList', // push
  syncChestProfile: 'syncChestProfile', // push
  syncPickDone: 'syncPickDone', // push
  syncMapData: 'syncMapData', // push
  syncSelf: 'syncSelf', // push
  syncRanks: 'syncRanks', // push
  syncGuildRanks: 'syncGuildRanks', // push
  syncEvent: 'syncEvent', // push
  syncTips: 'syncTips', // push
  syncOver: 'syncOver', // push
  syncResult: 'syncResult', // push
  syncReady: 'syncReady', // push
  syncQuitMap: 'syncQuitMap', // push
  syncTeam: 'syncTeam', // push
  noticeEnterMap: 'noticeEnterMap', // push
  beKickTeam: 'beKickTeam', // push
  battleServerOff: 'battleServerOff', // push
  enterMapRet: 'enterMapRet', // push
  syncPlayerProfile: 'syncPlayerProfile', // push
  battle: 'cmd_battle_proto', // push
  getBossList: 'cmd_battle_getBossList', // local
  getCSBossList: 'cmd_battle_getCSBossList', // local
  followBossList: 'cmd_battle_followBossList', // local
  followCSBossList: 'cmd_battle_followCSBossList', // local
  unfollowBossList: 'cmd_battle_unfollowBossList', // local
  unfollowCSBossList: 'cmd_battle_unfollowCSBossList', // local
  persistFollowList: 'cmd_battle_persistFollowList', // local
  closedQuickBoss: 'cmd_battle_closedQuickBoss', // local
  endGuideBoss: 'cmd_end_guide_boss',
  hjBossScoreAward: 'cmd_battle_hjBossScoreAward',
  syncTargetView: 'cmd_battle_target', // local
  syncBossOwnerView: 'cmd_battle_bossOwner', // local
  resetHurtView: 'cmd_battle_resetHurt', // local
  inspireView: 'cmd_battle_inspire', // local
  getPRewardView: 'cmd_battle_getReward', // local
  createCooperateMapView: 'cmd_battle_createCooperateMap', // local
  syncReviveView: 'cmd_battle_syncRevive', // local
  kickTeamMemberView: 'cmd_battle_kickTeamMember', // local
  userRankView: 'cmd_battle_userRank', // local
  guildRankAllView: 'cmd_battle_guildRankAll', // local
  cssyncTargetView: 'cmd_battle_target_cs', // local
  cssyncBossOwnerView: 'cmd_battle_bossOwner_cs', // local
  csresetHurtView: 'cmd_battle_resetHurt_cs', // local
  csinspireView: 'cmd_battle_inspire_cs', // local
  csgetPRewardView: 'cmd_battle_getReward_cs', // local
  cscreateCooperateMapView: 'cmd_battle_createCooperateMap_cs', // local
  cssyncReviveView: 'cmd_battle_syncRevive_cs', // local
  cskickTeamMemberView: 'cmd_battle_kickTeamMember_cs', // local
  csuserRankView: 'cmd_battle_userRank_cs', // local
  csguildRankAllView: 'cmd_battle_guildRankAll_cs', // local
  getCopyLootRecordList: 'cmd_battle_getCopyLootRecordList',
} as const;

export const prop_BattleEntity = {
  cp_teamBossList: 1001,
  cp_zlBossList: 1002,
  cp_tmBossList: 1003,
  cp_csTmBossList: 1004,
  cp_hjBossList: 1005,
  cp_devilBossList: 1006,
  cp_csGuildBossList: 1007,
  cp_worldBoss: 1008,
  cp_yjBossSetting: 1009,
  cp_dropRecord: 1010,
  cp_devilHelpInfo: 1011,
} as const;

/** The key under which the list of each boss kind is published. */
export const bossTypes: Readonly<Record<number, keyof typeof prop_BattleEntity>> = {
  13: 'cp_tmBossList',
  14: 'cp_zlBossList',
  16: 'cp_hjBossList',
  17: 'cp_csTmBossList',
  18: 'cp_worldBoss',
  20: 'cp_devilBossList',
  21: 'cp_csGuildBossList',
  24: 'cp_teamBossList',
};

// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  heroChange: 'cmd_enemyManager_heroChange', // local
  getShowHeroData: 'cmd_enemyManager_getShowHeroData',
} as const;

/**
 * All keys here are `cp_` keys; there is no plain field. The numbers have holes, 1005 and 1014 to
 * 1038, so a loop from 1000 to 1041 would meet numbers that have no key.
 */
export const prop_EnemyManagerEntity = {
  cp_enemyHeroShowList: 1000,
  cp_roleEquipList: 1001,
  cp_heroChange: 1002,
  cp_roleHeroInfo: 1003,
  cp_roleCrystalList: 1004,
  cp_roleContractInfo: 1006,
  cp_heroList: 1007,
  cp_crystalBreakInfo: 1008,
  cp_heroSkill: 1009,
  cp_roleProp: 1010,
  cp_devilArmsList: 1011,
  cp_devilArmsInfo: 1012,
  cp_abyssEquipList: 1013,
  cp_abyssEquip: 1039,
  cp_abyssHZFD: 1040,
  cp_normalEquipInfo: 1041,
} as const;

// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  update: 'cmd_equip_update', // push
  updateNoShow: 'cmd_equip_update_noshow', // push
  updateOne: 'cmd_equip_updateOne', // push
  abyssEquipDecompose: 'cmd_equip_abyssEquipDecompose',
  inheritedEquipDecompose: 'cmd_equip_inheritedEquipDecompose',
  spiritEquipDecompose: 'cmd_equip_spiritEquipDecompose',
  spiritLottery: 'cmd_equip_spiritLottery',
  smelt: 'cmd_equip_smelt',
  changeEquipLock: 'cmd_equip_changeEquipLock',
  saleEquip: 'cmd_equip_saleEquip',
  resetSmeltList: 'cmd_equip_resetSmeltList', // local
  affixDecompose: 'cmd_equip_affixDecompose',
} as const;

/**
 * `equipBag` (17) and `cp_equipBag` (1001) are two different keys, and one can't stand in for the
 * other. Because of `as const` each has its own literal type, so the compiler can tell 17 from
 * 1001 where a type asks for one of them. `cp_equipBagSurplusGrid` sits apart at 2001, after 1011.
 */
export const prop_EquipEntity = {
  equipBag: 17,
  cp_equipBag: 1001,
  cp_spiritBag: 1002,
  cp_inheritBag: 1003,
  cp_abyssBag: 1004,
  cp_saleList: 1005,
  cp_smeltList: 1006,
  cp_smeltBatchList: 1007,
  cp_smeltChangeList: 1008,
  cp_spiritDecomposeList: 1009,
  cp_spiritTreasure: 1010,
  cp_spiritLottery: 1011,
  cp_equipBagSurplusGrid: 2001,
} as const;

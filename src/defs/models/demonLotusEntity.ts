// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  getInfo: 'cmd_demonlotus_getInfo',
  upLotus: 'cmd_demonlotus_upLotus',
  getRevenue: 'cmd_demonlotus_getRevenue',
  opening: 'cmd_demonlotus_opening',
  lotusAdvance: 'cmd_demonlotus_lotusAdvance',
  treasureTrain: 'cmd_demonlotus_treasureTrain',
} as const;

/**
 * The `cp_` numbers skip 1001, going from 1000 straight to 1002, so look a key up by name and
 * don't count from the first one. Plain fields fill 1 to 7.
 */
export const prop_DemonLotusEntity = {
  id: 1,
  userId: 2,
  lvl: 3,
  addUpExpc: 4,
  lastOpeTime: 5,
  advanceLvl: 6,
  treasureLvl: 7,
  cp_lotusDetail: 1000,
  cp_lotusLvInfo: 1002,
  cp_lotusAdvInfo: 1003,
  cp_lotusTreaInfo: 1004,
  cp_openShowInfo: 1005,
} as const;

// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  lvUp: 'cmd_cyb_lvUp',
  update: 'cmd_cyb_update', // push
} as const;

export const prop_CYBEntity = {
  cybLvl: 53,
  cybExp: 54,
  cp_cyb: 1000,
  cp_redPoint: 10000,
} as const;

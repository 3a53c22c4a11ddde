// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  update: 'cmd_noble_update', // push
  activeNoble: 'cmd_noble_activeNoble',
  nobleReceive: 'cmd_noble_nobleReceive',
  cleanLvUpFlag: 'cmd_noble_cleanLvUpFlag', // local
} as const;

export const prop_NobleEntity = {
  noble: 60,
  cp_nobleInfo: 1000,
  cp_nobleGift: 1001,
  cp_curNobleGift: 1002,
} as const;

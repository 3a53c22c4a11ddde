// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  chooseServer: 'cmd_serverInfo_choose', // local
} as const;

export const prop_ServerInfoEntity = {
  cp_serverInfo: 1000,
  cp_loginedList: 1001,
  cp_serverGroup: 1002,
  cp_selectedList: 1003,
} as const;

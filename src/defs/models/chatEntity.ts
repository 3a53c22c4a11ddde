// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  initData: 'cmd_chat_InitData',
  sendData: 'cmd_chat_Send',
  update: 'cmd_chat_update', // push
  getChatByType: 'cmd_chat_getChatByType', // local
} as const;

export const prop_ChatEntity = {
  cp_msgList: 1001,
  cp_lastMsg: 1002,
  cp_sysTopNotice: 1003,
  cp_danmu: 1004,
  cp_kefuMsgList: 1005,
  cp_chatUpdate: 1006,
} as const;

// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  connect: 'cmd_net_connect', // event
  disconnect: 'cmd_net_disconnect', // event
  login: 'cmd_account_Login', // http
  enterGame: 'cmd_account_EnterGame',
  enterDone: 'cmd_user_EnterDone', // push
  register: 'cmd_account_Register', // http
  getCSBattleAddr: 'cmd_csbattle_addr',
  onEnterCheck: 'cmd_user_onEnterCheck',
  enterGameOk: 'enterGameOK', // event
} as const;

export const prop_AccountEntity = {
  id: 1,
  name: 2,
  email: 3,
  pwd: 4,
  deviceId: 5,
  status: 6,
  channelId: 7,
  sdkData: 8,
  exData: 9,
  createTime: 10,
  createIP: 11,
  lastUpdateTime: 12,
  loginCount: 13,
  loginKey: 14,
  userServers: 15,
  rechargeCom: 16,
  sdkChannelId: 17,
  bendExpireAt: 18,
  bendType: 19,
} as const;

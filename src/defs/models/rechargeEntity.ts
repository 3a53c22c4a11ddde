// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  getInfo: 'cmd_recharge_getInfo',
  reqGamePay: 'cmd_recharge_reqGamePay',
  reqUnfinishPay: 'cmd_recharge_reqUnfinishPay',
  checkPayResult: 'cmd_recharge_checkPayResult',
  pay: 'cmd_recharge_pay', // local
} as const;

export const prop_RechargeEntity = {
  id: 1,
  userId: 2,
  rechargeId: 3,
  diamond: 4,
  rechargeTime: 5,
  effTime: 6,
  channelId: 7,
  transId: 8,
  currency: 9,
  ip: 10,
  payMoney: 11,
  userLvl: 12,
  cp_rechargeList: 1001,
} as const;

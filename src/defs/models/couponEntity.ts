// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  use: 'cmd_coupon_use',
} as const;

export const prop_CouponEntity = {
  id: 1,
  userId: 2,
  name: 3,
  content: 4,
  code: 5,
  type: 6,
  startTime: 7,
  endTime: 8,
  items: 9,
  channelIds: 10,
  channelId: 11,
  isUsed: 12,
  serverId: 13,
  period: 14,
  isNew: 15,
  accountId: 16,
} as const;

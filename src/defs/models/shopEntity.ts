// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  buy: 'cmd_shop_buy',
  refresh: 'cmd_shop_refresh',
  getShopData: 'cmd_shop_getShopData',
  laba: 'cmd_shop_laba',
  getLabaHistory: 'cmd_shop_getLabaHistory',
  abyssBuy: 'cmd_shop_abyssBuy',
} as const;

export const prop_ShopEntity = {
  id: 1,
  userId: 2,
  type: 3,
  items: 4,
  lastTime: 5,
  refreshCount: 6,
  refreshCountResetTime: 7,
  cp_shopDataByType: 1001,
  cp_petShop: 1002,
  cp_labaReward: 1003,
  cp_abyssShop: 1004,
} as const;

// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  bagItemChange: 'cmd_bag_itemChange', // push
  bagItemChangeNoShow: 'cmd_bag_itemChange_noshow', // push
  itemCompose: 'cmd_bag_itemCompose',
  itemUse: 'cmd_bag_itemUse',
  itemSale: 'cmd_bag_itemSale',
  itemRewardsShow: 'cmd_bag_itemRewardsShow', // push
} as const;

export const prop_BagEntity = {
  bag: 16,
  cp_itemBag: 1002,
  cp_runeBag: 1003,
  cp_boxBag: 1004,
  cp_medalBag: 1006,
  cp_itemDetail: 1010,
  cp_itemComp: 1011,
  cp_itemGainWay: 1012,
  cp_GetExpWay: 1013,
  cp_getItemCfg: 1014,
} as const;

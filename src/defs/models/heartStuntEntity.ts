// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  getInfo: 'cmd_heartStunt_getInfo',
  signStar: 'cmd_heartStunt_signStar',
  changeStar: 'cmd_heartStunt_changeStar',
  upgradeStar: 'cmd_heartStunt_upgradeStar',
  openSlot: 'cmd_heartStunt_openSlot',
  wearStarSoul: 'cmd_heartStunt_wearStarSoul',
  takeOffStarSoul: 'cmd_heartStunt_takeOffStarSoul',
  levelUpStarSoul: 'cmd_heartStunt_levelUpStarSoul',
} as const;

/**
 * `StarSoulData` starts with a capital, unlike its neighbours, and property names are
 * case-sensitive: `starSoulData` doesn't exist on this object and fails to compile. With an `id`
 * field, this table counts its plain fields from 1, here up to 5.
 */
export const prop_HeartStuntEntity = {
  id: 1,
  userId: 2,
  stateArr: 3,
  heartLvlArr: 4,
  StarSoulData: 5,
  cp_starList: 1000,
  cp_starSignList: 1001,
  cp_starChangeList: 1002,
  cp_starInfo: 1003,
  cp_starSoulInfo: 1004,
  cp_starSoulComposeList: 1005,
  cp_getCurComposeInfo: 1006,
  cp_starSoulChangeInfo: 1007,
} as const;

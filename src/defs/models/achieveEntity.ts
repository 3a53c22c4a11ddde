// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  achieveUpdate: 'cmd_achieve_update', // push
  lvUp: 'cmd_achieve_lvUp',
} as const;

export const prop_AchieveEntity = {
  achieveLvl: 50,
  achieveExp: 51,
  cp_achieveDetail: 1000,
  cp_achieveBrief: 1001,
  cp_achieveSkillList: 1002,
} as const;

// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  lvUp: 'cmd_armyGrade_lvUp',
  update: 'cmd_armyGrade_update', // push
} as const;

export const prop_ArmyGradeEntity = {
  jxLvl: 55,
  jxExp: 56,
  cp_armyGrade: 1000,
} as const;

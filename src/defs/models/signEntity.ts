// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  list: 'cmd_sign_list',
  sign: 'cmd_sign_sign',
  patchSign: 'cmd_sign_patchSign',
} as const;

export const prop_SignEntity = {
  sign: 19,
  cp_signList: 1000,
  cp_redPoint: 10000,
} as const;

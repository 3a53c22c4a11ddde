// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { guildPostKey, guildJoinConKey, guildMemberOpKey, ennobleTypeKey, guildCopyKey } from '../guild';
import type { LabelsOf } from '../members';

/**
 * Texts for guild posts, joining conditions, member operations, ranks and copy awards, each read
 * by id. The first four tables are in Chinese and the last in English.
 */
export const guildPost: LabelsOf<typeof guildPostKey> = {
  1: '会长',
  2: '副会长',
  3: '会员',
};

export const guildJoinCon: LabelsOf<typeof guildJoinConKey> = {
  1: '不需要验证',
  2: '需要验证',
  3: '不能加入',
};

export const guildMemberOp: LabelsOf<typeof guildMemberOpKey> = {
  1: '转让会长',
  2: '踢出公会',
  3: '解除职务',
  4: '提升职务',
  5: '退出公会',
  6: '解散公会',
};

/**
 * The rank id is one above the number in its key name: ennoble1 is 2 and ennoble12 is 13, because
 * civilian takes 1.
 */
export const ennobleType: LabelsOf<typeof ennobleTypeKey> = {
  1: '平民',
  2: '骑士侍从',
  3: '见习骑士',
  4: '骑士',
  5: '骑士长',
  6: '圣骑士',
  7: '领主',
  8: '男爵',
  9: '子爵',
  10: '伯爵',
  11: '侯爵',
  12: '公爵',
  13: '王爵',
};

export const guildCopy: LabelsOf<typeof guildCopyKey> = {
  1: 'boss award',
  2: 'chapter award',
};

// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type {
  fightTypeKey,
  pkNameColorKey,
  fightDataKey,
  winStatusKey,
  arenaDataKey,
  copyTypeKey,
} from '../fights';
import type { LabelsOf } from '../members';

/**
 * Lookup tables give the texts for fights, their results, the arena counters and the kinds of
 * copies. Fight and copy kinds are in Chinese, the other four tables in English. Fight ids skip
 * 22, so that lookup gives undefined.
 */
export const fightType: LabelsOf<typeof fightTypeKey> = {
  1: '野外pk',
  2: '巅峰赛',
  3: '副本',
  4: '排行榜pk',
  5: '擂台pk',
  6: '国库',
  7: '世界boss',
  8: '国库Boss',
  9: '公会副本',
  10: '公会跨服战',
  11: '矿洞',
  12: '切磋',
  13: '天命boss',
  14: '中立boss',
  15: '工会战',
  16: '异界BOSS',
  17: '天命boss(跨服)',
  18: '世界boss(跨服)',
  19: '合作副本',
  20: '魔王Boss(跨服)',
  21: '公会BOSS(跨服)',
  23: '大秘境(限时合作副本)',
  24: '全民boss',
};

export const pkNameColor: LabelsOf<typeof pkNameColorKey> = {
  1: 'white name',
  2: 'yellow name',
  3: 'red name',
};

/**
 * The ids are positions counted from 0, so 0 names the win status and must not be treated as no
 * field.
 */
export const fightData: LabelsOf<typeof fightDataKey> = {
  0: 'whether the fight was won',
  1: 'hit points left',
  2: 'total hit points',
};

export const winStatus: LabelsOf<typeof winStatusKey> = {
  1: 'win',
  2: 'lose',
  3: 'big win',
};

export const arenaData: LabelsOf<typeof arenaDataKey> = {
  0: 'challenges left',
  1: 'last time a challenge was regained',
  2: 'next time a challenge is allowed (cooldown)',
  3: 'last reset of the opponent list',
  4: 'challenges bought today',
  5: 'last purchase time',
};

/**
 * Copy ids and fight ids differ even where the names agree: the guild copy is 9 in both tables,
 * but the world boss is 10 here and 7 in fightType.
 */
export const copyType: LabelsOf<typeof copyTypeKey> = {
  0: '普通副本',
  1: '金币试炼',
  2: '装备副本',
  3: '符文副本',
  4: '竞技场',
  5: '遭遇战',
  6: 'VIP副本',
  7: '国库BOSS战',
  8: '探险',
  9: '公会副本',
  10: '世界BOSS',
  11: '公会BOSS',
  12: 'v7副本',
  13: 'v10副本',
  14: 'v14副本',
  15: 'v17副本',
  16: 'v19副本',
  17: '人物副本',
  18: '深渊副本',
  19: '天命boss',
  20: '中立boss',
  21: '全民boss',
  22: '行会战',
  23: '女神活动',
  24: '异界boss',
  25: '迷宫',
  26: '钓鱼',
  27: '合作副本',
  28: '大秘境(限时合作副本)',
  29: '魔王领域公会BOSS',
};

// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type {
  heroPropKey,
  heroJobKey,
  wingFosTypeKey,
  wingStrengthKey,
  extraInfuseTypeKey,
  practiceTypeKey,
  talismanSkillTypeKey,
  magicBookTypeKey,
  starSoulTypeKey,
} from '../heroes';
import type { LabelsOf } from '../members';

/**
 * Lookup tables give the display texts for hero properties, jobs and the training systems around
 * them. Properties, jobs and star souls are in Chinese, the rest in English. Property texts are
 * not unique: 1 and 33 read the same, as do 17 and 18, and 19, 42 and 48. The id therefore cannot
 * be found back from the text, and a list showing both a base value and its flat addition shows
 * the same name twice.
 */
export const heroProp: LabelsOf<typeof heroPropKey> = {
  1: '生命',
  2: '基础生命加成',
  3: '攻击',
  4: '基础攻击加成',
  5: '物防',
  6: '基础物防加成',
  7: '法防',
  8: '基础法防加成',
  9: '命中',
  10: '基础命中加成',
  11: '闪避',
  12: '基础闪避加成',
  13: '暴击',
  14: '基础暴击加成',
  15: '抗暴',
  16: '基础抗暴加成',
  17: '幸运',
  18: '幸运',
  19: '移动速度',
  20: '移动速度加成',
  21: '攻击频率',
  22: '攻击频率加成',
  23: '伤害加深',
  24: '伤害减免',
  25: '麻痹',
  26: '抗麻痹',
  27: '未知',
  28: '麻痹时长',
  29: '复活次数',
  30: '复活HP%',
  31: '护盾',
  32: '复活无敌时间',
  33: '生命',
  34: '攻击',
  35: '物防',
  36: '法防',
  37: '命中',
  38: '闪避',
  39: '暴击',
  40: '抗暴',
  41: '幸运值',
  42: '移动速度',
  43: '攻击频率',
  44: '伤害加深',
  45: '伤害减免',
  46: '护盾穿透',
  47: '反弹',
  48: '移动速度',
  49: '生命加成',
  50: '攻击加成',
  51: '物防加成',
  52: '法防加成',
  53: '命中加成',
  54: '闪避加成',
  55: '暴击加成',
  56: '抗暴加成',
  57: '闪避回血',
  58: '暴击伤害',
  59: '致命一击',
  60: '暴伤减免',
  61: '致命伤害',
};

/**
 * The id is the leading digit of a hero's template id, so a template id that starts with 3 takes
 * the archer's text.
 */
export const heroJob: LabelsOf<typeof heroJobKey> = {
  1: '剑士',
  2: '法师',
  3: '射手',
  4: '骑士',
};

export const wingFosType: LabelsOf<typeof wingFosTypeKey> = {
  1: 'common training',
  2: 'advanced training',
};

export const wingStrength: LabelsOf<typeof wingStrengthKey> = {
  1: 'left side',
  2: 'right side',
};

export const extraInfuseType: LabelsOf<typeof extraInfuseTypeKey> = {
  1: 'rating experience',
  2: 'rating with diamonds',
};

/**
 * The menu counts from 0, so medals have a falsy id.
 */
export const practiceType: LabelsOf<typeof practiceTypeKey> = {
  0: 'medals',
  1: 'star spirit contract',
  2: 'pets',
  3: 'team rating',
  4: 'guardian spirits',
  5: 'maid cafe',
  6: 'characters',
  7: 'magic academy',
};

export const talismanSkillType: LabelsOf<typeof talismanSkillTypeKey> = {
  1: 'attributes',
  2: 'bonus to healing received',
  3: 'experience gain bonus',
  4: 'faster star dust regeneration',
  5: 'summons a companion',
  6: 'replaces a skill',
  7: 'gold gain bonus',
};

export const magicBookType: LabelsOf<typeof magicBookTypeKey> = {
  1: 'book of strength',
  2: 'book of the body',
  3: 'book of defence',
  4: 'book of luck',
  5: 'book of skill',
};

export const starSoulType: LabelsOf<typeof starSoulTypeKey> = {
  1: '修罗星魂',
  2: '泰坦星魂',
  3: '寂灭星魂',
  4: '圣壁星魂',
};

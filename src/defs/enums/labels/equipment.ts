// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { equipColorKey, equipTypeKey, heroEquipIndexKey } from '../equipment';
import type { LabelsOf } from '../members';

/**
 * Texts for equipment colours, equipment kinds and the slots on a hero, each table read by its own
 * id. Colours are in English, kinds and slots in Chinese.
 */
export const equipColor: LabelsOf<typeof equipColorKey> = {
  1: 'white',
  2: 'green',
  3: 'blue',
  4: 'purple',
  5: 'orange',
  6: 'red',
};

export const equipType: LabelsOf<typeof equipTypeKey> = {
  0: '武器',
  1: '衣服',
  2: '头盔',
  3: '项链',
  4: '戒指',
  5: '手镯',
  6: '佩剑',
  7: '盾牌',
  8: '披风',
  9: 'T恤',
  10: '鞋子',
  11: '腰带',
  12: '契约',
};

/**
 * Slots are not kinds: 3 is a ring here but a necklace in equipType. Rings have two slots, 3 and
 * 8, and bracelets 2 and 9.
 */
export const heroEquipIndex: LabelsOf<typeof heroEquipIndexKey> = {
  0: '武器',
  1: '衣服',
  2: '手环',
  3: '戒指',
  4: '地属性结晶',
  5: '水属性结晶',
  6: '风属性结晶',
  7: '火属性结晶',
  8: '戒指2',
  9: '手环2',
  10: '头盔',
  11: '项链',
  12: '佩剑',
  13: '盾牌',
  14: '披风',
  15: 'T恤',
  16: '鞋子',
  17: '腰带',
  18: '契约',
  19: '器灵武器',
  20: '器灵铠',
  21: '器灵头盔',
  22: '器灵项链',
  23: '器灵手环',
  24: '器灵戒指',
};

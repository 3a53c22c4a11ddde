/*
 * Words for the magic school's points, costs and gains, by language id.
 */
import { tint, type Texts } from './text';

/**
 * `magicGain` is two tinted pieces, so it takes four arguments: colour, text, colour, text.
 */
export const magic: Texts = {
  1018: ['magicGain', `${tint()} ${tint()}`],
  1093: ['magicSchool', '魔法学院'],
  1094: ['magicPoints', '魔灵点数：%s/%s'],
  1095: ['magicNextGains', '下级提升：%s'],
  1096: ['magicStonesUsed', '已使用%s颗'],
  1097: ['magicCost', '消耗魔灵%s点'],
  2125: ['magicBookFinished', '这本书已经被你读透啦'],
  4001: ['noMagicPointsSpent', '还没有用过魔灵点数，不用重置'],
};

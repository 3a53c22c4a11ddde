import { tint, type Texts } from './text';

export const magic: Texts = {
  1018: `${tint()} ${tint()}`,
  1093: '魔法学院',
  1094: '魔灵点数：%s/%s',
  1095: '下级提升：%s',
  1096: '已使用%s颗',
  1097: '消耗魔灵%s点',
  2125: '这本书已经被你读透啦',
  4001: '还没有用过魔灵点数，不用重置',
};

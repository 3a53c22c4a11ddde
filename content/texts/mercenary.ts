import { tint, type Texts } from './text';

export const mercenaries: Texts = {
  2002: '佣兵公会',
  2003: `%s派出的${tint()}带回了${tint()}`,
  2005: '请挑选%s份奖励',
  2006: '还可以挑选%s份',
  2007: '探索中',
  2008: '探索成功',
  2009: '探索失败',
  4004: '加速成功，佣兵跑起来了！',
};

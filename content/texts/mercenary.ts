/*
 * Words of the mercenary guild, from sending someone out to picking the rewards.
 */
import { tint, type Texts } from './text';

/**
 * `mercenaryBrought` takes five arguments: the sender, then colour and mercenary, then colour and
 * haul.
 */
export const mercenaries: Texts = {
  2002: ['mercenaryGuild', '佣兵公会'],
  2003: ['mercenaryBrought', `%s派出的${tint()}带回了${tint()}`],
  2005: ['pickRewards', '请挑选%s份奖励'],
  2006: ['picksLeft', '还可以挑选%s份'],
  2007: ['exploring', '探索中'],
  2008: ['explored', '探索成功'],
  2009: ['exploringFailed', '探索失败'],
  4004: ['mercenariesSpedUp', '加速成功，佣兵跑起来了！'],
};

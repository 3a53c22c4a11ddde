/*
 * Words of the maid café: its bonuses, the trades left today and the levels that further growth
 * waits for.
 */
import { tint, type Texts } from './text';

/**
 * `cafeBonus` takes three arguments: what stands in front, a colour, then the value.
 */
export const cafe: Texts = {
  1005: ['cafeBonusCap', '加成上限%s%'],
  1006: ['tradesLeftToday', '今日剩余%s/%s次'],
  1008: ['cafeAtTop', '已达最高等级'],
  1009: ['maidNeedsLevel', '小队等级达到%s级后可继续培养'],
  1010: ['cafeBonus', `%s${tint()}<br>`],
  1015: ['decorationNeedsLevel', '小队等级达到%s级后可继续装修'],
  1016: ['advertisingNeedsLuxury', '豪华度达到%s级后可继续宣传'],
  1021: ['maidCafe', '女仆咖啡厅'],
};

/*
 * Words for the shops, their traders, cards and limited offers.
 */
import type { Texts } from './text';

/**
 * `discountTenths` is a bare unit behind a number, and it counts the tenths still to be paid: 8折
 * means 80% of the full price, not 80% off.
 */
export const shops: Texts = {
  131: ['buyCard', '立即抢购'],
  132: ['renewCard', '续期'],
  133: ['abyssTrader', '深渊商人'],
  2093: ['goldShop', '金币商店'],
  2097: ['price', '%s元'],
  3017: ['discountTenths', '折'],
  3018: ['arenaTrader', '竞技场商人'],
  3019: ['secretTrader', '神秘商人'],
  3020: ['dailyFlashSale', '每日秒杀'],
  3022: ['generalTrader', '杂货商人'],
  3129: ['fullPrice', '原价'],
  3130: ['leftToday', '今日限购%s次'],
  3131: ['leftInOffer', '本轮限购%s次'],
  3143: ['weekCard', '周卡'],
  3152: ['buyItems', '购买物品'],
  3179: ['monthCard', '月卡'],
  3203: ['shop', '商店'],
  3230: ['limitedPrice', '限购价：%s元'],
  3231: ['usualPrice', '平日价：%s元'],
  3233: ['onlyPrice', '仅需%s元'],
};

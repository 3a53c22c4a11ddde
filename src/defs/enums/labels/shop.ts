// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type {
  shopTypeKey,
  currencyTypeKey,
  lotteryTypeKey,
  rechargeIdKey,
  fakeDataTypeKey,
  rechargeGoodsTypeKey,
} from '../shop';
import type { LabelsOf } from '../members';

/**
 * 0 is a real shop here, so test a value against undefined; a truthiness check would drop the
 * general shop.
 */
export const shopType: LabelsOf<typeof shopTypeKey> = {
  0: 'general shop',
  1: 'arena shop',
  2: 'equipment shop',
  3: 'gem shop',
  4: 'team-rating shop',
  5: 'high arena shop',
  6: 'expedition black market',
  7: 'high expedition black market',
  8: 'diamond mall',
  9: 'gold mall',
  10: 'ace selection (daily flash sale)',
  11: 'mysterious merchant',
  12: 'world-boss shop',
  13: 'paid gift packs',
  14: '11.11 shop',
};

/**
 * Unlike shopType, this starts at 1: currencyType[0] is undefined, not gold.
 */
export const currencyType: LabelsOf<typeof currencyTypeKey> = {
  1: 'gold',
  2: 'diamonds',
  3: 'honour',
  4: 'prestige',
  5: 'black-market currency',
  6: 'high black-market currency',
  7: 'points',
};

export const lotteryType: LabelsOf<typeof lotteryTypeKey> = {
  1: 'common draw',
  2: 'advanced draw',
  3: 'supreme draw',
};

/**
 * The ids have gaps, so look a label up by id and don't treat the keys as positions: 22 gives
 * 'month card', 23 gives undefined.
 */
export const rechargeId: LabelsOf<typeof rechargeIdKey> = {
  21: 'week card',
  22: 'month card',
  31: 'destiny fund',
};

/**
 * 0 is a valid kind here too, and has the label 'paying players'.
 */
export const fakeDataType: LabelsOf<typeof fakeDataTypeKey> = {
  0: 'paying players',
  1: 'tip-shop purchases',
  2: 'destiny fund purchases',
  3: 'week card purchases',
  4: 'month card purchases',
  5: 'diamond purchases',
  6: 'gold purchases',
  7: 'bank venture purchases',
};

/**
 * Coarser than rechargeId: the week card (21) and month card (22) there share the single goods
 * type 2 here, so the two numberings can't be swapped.
 */
export const rechargeGoodsType: LabelsOf<typeof rechargeGoodsTypeKey> = {
  1: 'plain diamond top-up',
  2: 'month and week cards',
  3: 'destiny fund',
  4: 'feeding',
  5: 'daily special offer',
  6: 'time-limited character gift pack',
};

// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type {
  activityTypeKey,
  activityBgTypeKey,
  activityShowTypeKey,
  outActivityTypeKey,
  employLogTypeKey,
  lookAdAddLotteryNumKey,
  newActivityTypeKey,
} from '../activities';
import type { LabelsOf } from '../members';

/**
 * Seven lookup tables turn the numeric ids of activities and of their display, log and lottery
 * settings into short English texts. They hold no logic: a caller indexes a table with an id and
 * gets the text straight back. The key objects are imported as types alone, so loading this module
 * does not load theirs at run time. Ids are not contiguous in activityType: 14 gives 'treasure
 * hunt' while 15 gives undefined, so a caller needs a fallback for an id without an entry.
 */
export const activityType: LabelsOf<typeof activityTypeKey> = {
  1: 'first recharge',
  2: 'seven-day login',
  6: 'daily spending gift',
  9: 'redeem code',
  13: 'sign-in',
  14: 'treasure hunt',
  23: 'daily recharge rebate',
  30: 'word collection',
  40: 'points convenience shop',
  41: 'level gift',
  42: 'destiny fund',
  43: 'tip shop',
  44: 'mercenary system',
  45: 'mercenary weekly task',
  46: 'daily selection',
  47: 'month card',
  48: 'week card',
  49: 'seven-day target',
  50: 'server-opening paid gift pack',
  51: "the goddess's private reward",
  52: "the alchemist's equivalent exchange",
  53: 'divine pet bond',
  54: 'bank venture business',
  55: 'carnival',
  56: 'daily flash sale',
  57: 'angel or demon',
  58: 'daily paying',
  59: 'daily cumulative recharge',
  60: 'weekly diamond spending',
  61: 'weekly points spending',
  62: 'abyss crusade order',
  63: 'dragon-slaying expedition',
  64: 'fitness plan',
  65: 'private wardrobe',
  66: 'dream magic',
  67: 'fairy contract',
  68: 'turntable',
  69: 'online turntable',
  70: 'time-limited team copy',
  71: 'weekly flash sale',
  72: 'emoticon pack',
};

/**
 * Only id 1 has a text; a lookup with another number gives undefined.
 */
export const activityBgType: LabelsOf<typeof activityBgTypeKey> = {
  1: 'spring festival',
};

/**
 * Id 0 is a real entry here, so a caller must compare with undefined instead of testing the id for
 * truthiness, or activities with their own icon lose their text.
 */
export const activityShowType: LabelsOf<typeof activityShowTypeKey> = {
  0: 'its own icon on the main screen',
  1: 'the preferred-activities hub',
  2: 'the time-limited hub',
  3: 'the exchange hub',
};

export const outActivityType: LabelsOf<typeof outActivityTypeKey> = {
  1: 'cross-server guild personal ranking',
  2: 'guild boss',
  3: 'activity',
};

/**
 * Counts from 0 as well, so the log of mercenary exploration has a falsy id.
 */
export const employLogType: LabelsOf<typeof employLogTypeKey> = {
  0: 'mercenary exploration rewards',
  1: 'slot machine records, asked by the pet shop',
  2: 'activity reward history',
  3: 'video lottery, never asked',
};

export const lookAdAddLotteryNum: LabelsOf<typeof lookAdAddLotteryNumKey> = {
  1: 'the November 11 event draw',
  2: 'the spirit treasury draw',
};

/**
 * This numbering is separate from activityType: the month card is 47 there and 23 here, and 2 is
 * the seven-day login there but feeding here. An id looked up in the wrong table often gives a
 * believable wrong text instead of undefined.
 */
export const newActivityType: LabelsOf<typeof newActivityTypeKey> = {
  1: 'first recharge',
  2: 'feeding',
  3: 'level-up gift',
  4: 'destiny fund',
  5: 'weekly diamond spending',
  6: 'weekly score spending',
  7: 'abyss crusade order',
  8: 'collect and exchange',
  9: 'dream magic, a drop-rate event',
  10: 'daily preferred offer',
  11: 'daily flash sale',
  12: 'weekly limited purchase',
  13: 'daily top-up',
  14: 'top-up days',
  15: 'online lottery',
  16: 'astrology wheel',
  17: 'paid gift packs',
  18: 'alchemist exchange',
  19: 'bank venture',
  20: 'new-server event',
  21: 'seven-day login',
  22: 'week card',
  23: 'month card',
  24: 'weekly tasks',
  25: 'lotto',
  26: 'time-limited contract',
  27: 'divine pet bond',
  28: 'accumulated recharge',
  29: 'dragon-slaying expedition',
  30: 'fitness plan',
  31: 'wardrobe lottery',
  32: 'carnival',
  33: 'gold trial pass',
  34: 'lucky gift box',
  35: 'top-up for time-limited character gift packs',
  36: 'weekly wheel',
  37: 'daily top-up settled per day',
};

// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type {
  userRefreshCountKey,
  userExDataKey,
  userRecordTypeKey,
  pointEffectKey,
  pointDataKey,
  sexKey,
  receiverKey,
  roleIconKey,
  otherBuffIdKey,
  propertyDataKey,
  accountExDataKey,
  vipRightTypeKey,
  firstDataKey,
  openRequireTypeKey,
} from '../player';
import type { LabelsOf } from '../members';

/**
 * Lookup tables name the player's counters, stored data, red dots, buffs, card rights and
 * unlocking conditions. Each table has its own numbering, and the same number means different
 * things in each: 1 is the PK challenges left in userRefreshCount but the last finished guide in
 * userExData. A caller must therefore know which table an id belongs to before reading it. Some
 * tables count from 0 and some have gaps, so undefined, not a falsy id, is the sign of a missing
 * text.
 */
export const userRefreshCount: LabelsOf<typeof userRefreshCountKey> = {
  0: 'gold purchases',
  1: 'PK challenges left',
  2: 'PK challenges bought',
  3: 'uses of the substitute ticket of the boss copy',
  4: 'worships',
  5: 'claims of the overlord welfare',
  6: 'purchases of the primary breakthrough stone',
  7: 'purchases of the intermediate breakthrough stone',
  8: 'purchases of the advanced breakthrough stone',
  9: 'treasury constructions',
  10: 'business solicitations of the maid cafe',
  11: 'treasury actions',
  12: 'treasury win streak',
  13: 'treasury inspirations',
  14: 'spy uses',
  15: 'incognito uses',
  16: 'guild-war cooldown clears',
  17: 'personal guild-war inspirations',
  18: 'boss participations',
  19: 'boss revivals',
  20: 'slime-jelly purchases',
  21: 'slot-machine plays',
  22: 'team-copy entries',
  23: 'team-copy entries bought',
  24: 'tower stamina purchases',
  25: 'free treasure hunts of the tower treasury',
};

/**
 * The entries name values of different sorts, such as counts, times, switches and texts, so the
 * label does not tell how to read the value. Several belong together: 2 counts the sweep tickets
 * and 3 holds their last recovery time, 5 and 6 do the same for fight skips, and 17 to 19 describe
 * one level conversion.
 */
export const userExData: LabelsOf<typeof userExDataKey> = {
  1: 'last finished guide',
  2: 'sweep tickets',
  3: 'last sweep-ticket recovery time',
  4: 'signature',
  5: 'fight skips left',
  6: 'last skip recovery time',
  7: 'gold purchases in total',
  8: 'automatic fighting',
  9: 'clock anomalies',
  10: 'lost equipment',
  11: 'PK-rank challenges today',
  12: 'arena challenges',
  13: 'star-dust data',
  14: 'show chat of players without VIP rank',
  15: 'buy the chat horn automatically',
  16: 'pet skills in effect',
  17: 'level converted',
  18: 'level before conversion',
  19: 'experience before conversion',
  20: 'time of the last week-card mail reward',
  21: 'time of the last month-card mail reward',
  22: 'slot-machine pulls in total',
  23: 'followed team copies',
  24: 'newcomer pop-ups',
  25: 'free uses of copies',
  26: 'last login address',
  27: 'last login device information',
  28: 'records of first times',
  29: 'guide state',
  30: 'hide system messages in chat',
  31: 'hide world messages',
  32: 'hide guild messages',
  33: 'all-players boss tickets',
  34: 'followed neutral bosses',
  35: 'neutral boss tickets',
  36: 'abyss copy fatigue and trader',
  37: 'daily sharing rewards',
  38: 'achievement skills',
  39: 'daily exploration of the guild war',
  40: 'partner entrance tasks',
  41: 'week cards bought',
  42: 'month cards bought',
  43: 'other-world boss data',
  44: 'hide bullet comments',
  45: 'world boss damage rewards',
  46: 'infinite maze',
  47: 'video lottery',
  48: 'fishing contest',
  49: 'claims of the 11.11 gift',
  50: 'spirit lottery draws',
  51: 'cooperative copy data',
  52: 'game bookmarked',
  53: 'great secret realm',
  54: 'mail claims',
  55: 'other-world boss damage score',
  56: 'mercenary hires',
  57: 'followed activities',
  58: 'name marker of a regional edition',
  59: 'counts of items obtained',
  60: 'home-screen shortcut reward',
  61: "slot-machine data of the operator's edition",
};

/**
 * Entries 9 and 10 go together, the streak of cafe solicitations and the time of the last one. The
 * count without regard to a streak is entry 10 of userRefreshCount.
 */
export const userRecordType: LabelsOf<typeof userRecordTypeKey> = {
  1: 'diamonds spent today',
  2: 'successful saves to the desktop',
  3: 'rewarded successful shares',
  4: 'phone bound',
  5: 'QQ game hall downloaded',
  6: 'official WeChat account followed',
  7: 'gift pack of the Fendo platform',
  8: 'time the redeem code was claimed',
  9: 'consecutive business solicitations of the maid cafe',
  10: 'time of the last business solicitation of the maid cafe',
  11: 'recently used names',
};

export const pointEffect: LabelsOf<typeof pointEffectKey> = {
  1: 'an activity reward can be claimed',
  2: 'a task reward can be claimed',
  3: 'the player can sign in',
  4: 'smelting: the bag is full',
  5: 'a mail to read or to claim',
  6: 'first recharge',
  7: 'five-day target',
  8: 'inheritance',
  9: 'custom order',
  10: 'medal',
};

/**
 * The ids start at 300, clear of the 1 to 10 used by pointEffect, so no number occurs in both
 * tables.
 */
export const pointData: LabelsOf<typeof pointDataKey> = {
  300: 'equipment copy: open group',
  301: 'rune copy: open group',
  302: 'boss copy: open group',
};

/**
 * Female is 0, so a truthiness test on the id would take a female player for one without a sex.
 */
export const sex: LabelsOf<typeof sexKey> = {
  1: 'male',
  0: 'female',
};

/**
 * The keys are strings such as 'r1', unlike the numeric ids of the other tables; a lookup with the
 * number 1 gives undefined.
 */
export const receiver: LabelsOf<typeof receiverKey> = {
  r1: 'chat',
  r2: 'tasks',
  r3: 'red dots',
  r4: 'robbed in PK',
};

/**
 * The icons run in pairs by job, male first. With the ids of heroJob and sex the number equals
 * twice the job minus the sex: a female mage is 2 * 2 - 0 = 4, a male archer 2 * 3 - 1 = 5. The
 * knight, job 4, has no entry.
 */
export const roleIcon: LabelsOf<typeof roleIconKey> = {
  1: 'male swordsman',
  2: 'female swordsman',
  3: 'male mage',
  4: 'female mage',
  5: 'male archer',
  6: 'female archer',
};

/**
 * The percentages are fixed parts of the texts, not computed here, so a changed bonus needs a
 * changed text too. Entries 6 and 7 name the same idle experience bonus at two strengths. Id 11
 * has no text.
 */
export const otherBuffId: LabelsOf<typeof otherBuffIdKey> = {
  1: 'world boss inspiration',
  2: 'experience bonus of the royal city overlord',
  3: 'week card bonus',
  4: 'month card bonus',
  5: 'guild war personal inspiration',
  6: 'idle experience +15%',
  7: 'idle experience +50%',
  8: 'idle gold +15%',
  9: 'movement speed +75%',
  10: 'honour horn gain +30%',
  12: 'relic lord attribute bonus',
  13: "king's aura, life +5%",
};

export const propertyData: LabelsOf<typeof propertyDataKey> = {
  1: 'maid cafe data',
  2: 'star spirit contract levels by contract id',
  3: 'star chart data, the worn star souls',
};

export const accountExData: LabelsOf<typeof accountExDataKey> = {
  1: 'the server of the last login',
};

/**
 * 0 stands for a player without a card and has a text of its own, so it is a valid result and not
 * a missing one.
 */
export const vipRightType: LabelsOf<typeof vipRightTypeKey> = {
  0: 'no card',
  1: 'week card holder',
  2: 'month card holder',
};

/**
 * Ids jump from 11 to 17, so 12 to 16 give undefined. The first kill in PK has id 0, which a
 * truthiness test would skip.
 */
export const firstData: LabelsOf<typeof firstDataKey> = {
  0: 'first kill in PK',
  1: 'first exp trial cleared',
  2: 'first equipment copy cleared',
  3: 'first all-players boss killed',
  4: 'first gold trial cleared',
  5: 'first adventure level cleared',
  6: 'first mercenary hired',
  7: 'first arena kill',
  8: 'first pet training',
  9: "the player's cafe has opened",
  10: 'first use of auto challenge',
  11: 'first mail claimed',
  17: 'guide reward of the all-players boss claimed',
  18: 'guide reward of the neutral boss claimed',
};

/**
 * A text names what is measured, not the value needed: type 1 gives 'player level' without saying
 * which level. Types 10, 11 and 18 are yes-or-no conditions, while most others compare a number.
 */
export const openRequireType: LabelsOf<typeof openRequireTypeKey> = {
  1: 'player level',
  2: 'a copy cleared',
  3: 'highest realm rune level',
  4: 'star spirit contract level',
  5: 'tower floor passed',
  6: 'team rating',
  7: 'magic academy level',
  8: 'day since the server opened',
  9: 'guild level',
  10: 'destiny fund bought',
  11: 'an affix ever obtained',
  12: 'demon king energy of one weapon',
  13: 'enchant level of a slot',
  14: 'noble level',
  15: 'gem level of a slot',
  16: 'star level of a slot',
  17: 'strengthen level of a slot',
  18: 'month card holder',
  19: 'guardian spirit level',
};

/*
 * Turns the activity's show data and the player's values into rows for the target lists and the
 * ranking. Both kinds of row write values through `valueText`, so a map of rating names decides
 * whether a number or a name is shown.
 */
import * as Lang from '../../../defs/lang';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import { getLang } from '../../../defs/util/lang';
import type { Shown } from '../../../model/activity/kinds';
import type { RatingNames } from '../../../model/activity/ratingNames';
import type { MyRankInfo, RankEntry } from '../../../model/activity/SevenDaysTargetEntity';
import { rankTier, TARGET_DAYS } from '../../../rules/activity/limits';
import { getRewardItems } from '../../../rules/item/rewards';
import { readNumbers, stringFormat } from '../../../rules/text/parameters';
import type { ClaimRow } from '../shared/claimRow';
import { dataOf, idOf } from '../shared/record';

const { userName, rankValue } = dsConsts.SevenDaysTargetEntity;

/**
 * Stands in for any value that the map of names lacks.
 */
const LOWEST_RATING = 'D';

/**
 * An empty map means that the values are plain numbers.
 */
const hasNames = (names: RatingNames): boolean => Object.keys(names).length > 0;

/** Ratings go by their names. */
export const valueText = (value: number, names: RatingNames): string | number =>
  hasNames(names) ? (names[value] ?? LOWEST_RATING) : value;

/** The rows of one day's or one week's target. After the seventh day nothing can be claimed. */
export function goalRows(
  data: Shown<'sevenTarget'>,
  list: 'day' | 'week',
  place: number,
  { myValue, rebirthCfg }: Pick<MyRankInfo, 'myValue' | 'rebirthCfg'>,
): ClaimRow[] {
  const { paras, itemsArr, desc } = dataOf(data).sevenTarget[list][place];
  // With a need of 3 and a value of 2 and no names, the progress reads "2/3" and the row is not
  // reached. The first row of day 2 gets the index `day_2_0`; claims are sent with it, while
  // `userActivity` holds the bare row numbers.
  return paras.map((need, row) => ({
    activityId: idOf(data),
    index: `${list}_${place}_${row}`,
    title: stringFormat(desc, [valueText(need, rebirthCfg)]),
    progress: hasNames(rebirthCfg)
      ? getLang(Lang.currentRating, valueText(myValue, rebirthCfg))
      : `${myValue}/${need}`,
    items: itemsArr[row],
    isReached: myValue >= need && data.day < TARGET_DAYS,
    hasGet: data.userActivity?.[list]?.[place]?.includes(row) ?? false,
  }));
}

export interface RankRow {
  name: string;
  grade: string;
  rewards: readonly number[];
}

export function rankRows(
  data: Shown<'sevenTarget'>,
  day: number,
  entries: readonly RankEntry[],
  names: RatingNames,
): RankRow[] {
  // One reward id for each tier of places, read from the day's text.
  const tiers = readNumbers(data.sevenDayRankCfg?.[day as 0]);
  // An entry's position in the list picks its tier, the tier a reward id, and the id a reward.
  // Only the item ids are kept, without counts; they are object keys, hence the turn back into
  // numbers.
  return entries.map((entry, place) => ({
    name: entry[userName],
    grade: stringFormat(dataOf(data).sevenTarget.day[day].desc, [valueText(entry[rankValue], names)]),
    rewards: Object.keys(getRewardItems(data.rewardCfg[tiers[rankTier(place)]])).map(Number),
  }));
}

import type { ActivityShowType } from '../../src/defs/enums/activities';
import type { DataOf, Kind } from '../../src/rules/activity/forms';

/** A prize, and how likely it is beside the others of its list. */
export type Prize = readonly [item: number, count: number, weight: number];

/**
 * When an activity runs: always, always but anew each day or week, in a player's first days, each week after them (or
 * one week of four) until an hour of Sunday, or in turns. Weeks of turns count from 0 within a cycle of four, unless
 * `every` names another length; a turn that `isDaily` begins anew on each of its days, and one with `afterDays` leaves
 * out players who are newer.
 */
export type When =
  | 'always'
  | 'daily'
  | 'weekly'
  | { firstDays: number }
  | { weeklyAfter: number; sundayUntil: number; weekOfFour?: number }
  | { week: number; weeks?: number; every?: number; isDaily?: boolean; afterDays?: number };

/** Icons that weigh more fold away. They stand last, so that no gaps are left; those of the first hours stay. */
export const FOLDS = 96;

/** In a player's first days the targets for them have an icon, and no activity that takes turns has one. */
export const NEWCOMER_DAYS = 8;

/**
 * One of sixteen weeks. Activities with icons of their own take turns in them, one at a time, so that all icons of the
 * field find room in one row.
 */
export const inTurn = (week: number, weeks = 1): When => ({
  week,
  weeks,
  every: 16,
  afterDays: NEWCOMER_DAYS,
});

/** What helps say where a reward is lost that has not been claimed. */
export const IN_TIME = '没有领取的奖励，活动结束后不再补发。';

/** One activity of the calendar. */
export interface Plan<K extends Kind = Kind> {
  title: string;
  /** Names of pictures. */
  icon: string;
  banner: string;
  group: ActivityShowType;
  /** Icons stand from the lightest to the heaviest, the rows of a hub the other way round. See `FOLDS`. */
  sort: number;
  when: When;
  /** From which it is open. */
  level?: number;
  /** Its icon glows. */
  isProminent?: boolean;
  help: readonly string[];
  data: DataOf<K>;
  /** What a draw or a spin may bring. On a turntable they are its cells. */
  prizes?: readonly Prize[];
  /** Ten draws at once bring one of these. */
  sure?: readonly Prize[];
}

export type Plans = { readonly [K in Kind]?: Plan<K> };

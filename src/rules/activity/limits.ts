import { activityTaskTypeKey as task } from '../../defs/enums/tasks';
import type { ByRow, CollectTrade, DataOf, DropBonus } from './forms';

const ANY_TRADES = 9999;
const ANY_DRAWS = 99_999;
const PACKS_A_DAY = 2;
/** The lottery's chests fill again after so many draws. */
export const STAGE_DRAWS = 1000;
/** A free draw comes back after so many hours, while fewer than the most are held. */
export const FREE_DRAWS = { hours: 8, most: 2 };
/** Score that makes up for one missing ticket of ten draws. */
export const SCORE_FOR_TICKET = 10;
export const TARGET_DAYS = 7;

/** How often a row can be had in all. 0 means that it cannot be had any more. */
export const capOf = ({ num = ANY_TRADES }: { num?: number }): number => num;
/** For what bosses drop 0 means that there is no limit. */
export const dropCapOf = ({ num }: { num?: number }): number => num || ANY_TRADES;
export const drawCapOf = ({ num }: { num?: number }): number => num || ANY_DRAWS;
export const packsADay = ({ num }: { num?: number }): number => num ?? PACKS_A_DAY;
export const usedOf = (counts: Readonly<ByRow> | null | undefined, row: number): number => counts?.[row] ?? 0;

const isWithin = (level: number, [lowest = 0, highest = Infinity]: readonly number[] = []): boolean =>
  lowest <= level && level <= highest;

export const fitsLevels = (row: CollectTrade, level: number, magicLevel: number): boolean =>
  isWithin(level, row.limitLvl) && isWithin(magicLevel, row.limitMagicLvl);

const UNITS: Readonly<Record<number, number | undefined>> = {
  [task.cost1000DiamondNum]: 1000,
  [task.cost500DScoreNum]: 500,
};

/** How often a task is done. Those that ask for spending keep the amount, and count it in larger units. */
export const timesOf = (type: number, progress = 0): number => Math.floor(progress / (UNITS[type] ?? 1));

/** A day in each of the ways in which drop bonuses are planned. */
export interface BonusDay {
  /** 0 on Sunday. */
  week: number;
  /** 1 on the server's first day. */
  serverDay: number;
  /** "2027-01-04" */
  date: string;
}

export const BONUS_TABLES = ['week', 'serverDay', 'date'] as const;

/** The entries of a day; a later one overrules what an earlier one names too. */
export const bonusesOf = ({ loots }: DataOf<'dropRate'>, day: BonusDay): DropBonus[] =>
  BONUS_TABLES.flatMap((table) => loots[table]?.[day[table]] ?? []);

/** The last place of each tier of rewards in a day's ranking. */
const RANK_TIERS = [1, 2, 3, 10, 20];
export const RANKED = 20;

/** Places count from 0. */
export const rankTier = (place: number): number => RANK_TIERS.findIndex((last) => place < last);

/*
 * Holds two tracks that take turns on the same slot: one adds stars up to a limit, the other lifts
 * that limit by a break. Both read their prices and limits from one level table, indexed by star
 * level for stars and by break level for breaks. Comparing the star level with `limitOf` decides
 * which of the two may proceed. The single view serves both, switching its cost to the break once
 * the limit is reached.
 */
import { spItemIdKey } from '../../defs/enums/items';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  c_lvl_maxUpStarLvl,
  c_lvl_topCosGold,
  c_lvl_topCosNum,
  c_lvl_upStarGold,
  c_lvl_upStarNum,
  c_lvl_upStarTop,
  cfg_c_lvl,
} from '../../defs/tables/columns';
import { id_c_msgCode as code, id_c_open } from '../../defs/tables/rowIds';
import type { Cost } from '../../rules/item/costs';
import { isUnlocked, levelToUnlock } from '../unlocked';
import { cannotPay, costOf, type Price, type Track } from './track';

type Level = Row<'c_lvl'> | null;

export interface EquipStar {
  part: number;
  id: number;
  starLvl: number;
  breakLvl: number;
  itemCfg: Row<'t_item'>;
  curStarCfg: Level;
  nextStarCfg: Level;
  curBreakCfg: Level;
  nextBreakCfg: Level;
  /** The stars are at their limit, which a break lifts. */
  isMax: boolean;
  isBreakMax: boolean;
  /** The player's level from which on there are stars. */
  neededLvl: number;
  /** Of the next star, or at the limit of the next break. */
  needItems: Cost;
}

const item = spItemIdKey.starStone;
const rowOf = (level: number): Level => getItemById(cfg_c_lvl, level);

/**
 * Without a row the limit is 0, so even a slot with no stars counts as being at its limit.
 */
const limitOf = (breakLvl: number): number => rowOf(breakLvl)?.[c_lvl_maxUpStarLvl] ?? 0;
/**
 * A break is the last one when the next row is absent or its `c_lvl_upStarTop` is missing or 0.
 */
const isLastBreak = (breakLvl: number): boolean => !rowOf(breakLvl + 1)?.[c_lvl_upStarTop];

const starPrice = (level: number): Price => ({
  gold: rowOf(level)?.[c_lvl_upStarGold],
  item,
  count: rowOf(level)?.[c_lvl_upStarNum],
});

const breakPrice = (level: number): Price => ({
  gold: rowOf(level)?.[c_lvl_topCosGold],
  item,
  count: rowOf(level)?.[c_lvl_topCosNum],
});

/** Makes the properties of whatever piece is worn a share larger. */
export const starring = {
  command: cmdID.equipUpStar,
  route: 'a_hero_upStar',
  view: ({ part, id, starLvl, breakLvl, itemCfg }): EquipStar => {
    const isMax = starLvl >= limitOf(breakLvl);
    return {
      part,
      id,
      starLvl,
      breakLvl,
      itemCfg,
      curStarCfg: rowOf(starLvl),
      nextStarCfg: rowOf(starLvl + 1),
      curBreakCfg: rowOf(breakLvl),
      nextBreakCfg: rowOf(breakLvl + 1),
      isMax,
      isBreakMax: isLastBreak(breakLvl),
      neededLvl: levelToUnlock(id_c_open.star),
      needItems: costOf(isMax ? breakPrice(breakLvl) : starPrice(starLvl)),
    };
  },
  obstacle({ starLvl, breakLvl }) {
    if (!isUnlocked(id_c_open.star)) return [code.NoLvlOpen];
    return starLvl >= limitOf(breakLvl) ? [code.upStarMax] : cannotPay(starPrice(starLvl));
  },
} satisfies Track;

/** Lifts the limit of the stars. */
export const starBreaking = {
  command: cmdID.equipStarTop,
  route: 'a_hero_starTop',
  // Mirrors the test in `starring`. With a limit of 10, a slot with 9 stars is told here that it
  // can still gain stars; with 10 it is `starring` that refuses, and this track goes on to the
  // last break and the price.
  obstacle({ starLvl, breakLvl }) {
    if (limitOf(breakLvl) > starLvl) return [code.canUpStar];
    return isLastBreak(breakLvl) ? [code.upStarTopMax] : cannotPay(breakPrice(breakLvl));
  },
} satisfies Track;

/*
 * Tells the growth screen which of its roads has something to do. The player's grow list gives the
 * order and the opening of the roads, and the type of an entry picks the check that another dot
 * table supplies.
 */
import { practiceTypeKey as practice, type PracticeType } from '../defs/enums/heroes';
import { player } from '../model/player';
import { checkGrowMaid } from './cafeDots';
import type { DotTable } from './dots';
import { checkGrowFairy } from './fairyDots';
import { checkGrowMagicShool } from './magicSchoolDots';
import { checkGrowMedal } from './medalDots';
import { checkGrowPet } from './petDots';
import { checkGrowRebirth } from './ratingDots';
import { checkStarSpriteList } from './starSignDots';

/**
 * The record type demands a check for every practice type, so a new type does not compile without
 * one.
 */
const ROADS: Readonly<Record<PracticeType, () => boolean>> = {
  [practice.role]: () => false,
  [practice.magister]: checkGrowMagicShool,
  [practice.gift]: checkGrowPet,
  [practice.wing]: checkGrowFairy,
  [practice.medal]: checkGrowMedal,
  [practice.rebirth]: checkGrowRebirth,
  [practice.heart]: checkStarSpriteList,
  [practice.lotus]: checkGrowMaid,
};

export const growthDots = {
  rd_growList: {
    tells: {
      rd_growList: () =>
        player()
          .getGrowList()
          .map(({ type, open }) => open && ROADS[type]()),
    },
    // Stops at the first road that lights, while the list above has to run the check of every open
    // road.
    isLit: () =>
      player()
        .getGrowList()
        .some(({ type, open }) => open && ROADS[type]()),
  },
} satisfies DotTable;

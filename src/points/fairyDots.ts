/*
 * Finds which fairies can be prayed for, activated, trained or evolved, and which great fairies
 * can be awakened or raised. The first kind belongs to a hero, taken from the question or else the
 * selected one; the second is asked of the player by fairy id. The growth list gets its answer by
 * putting both to the heroes in turn.
 */
import { wingStrengthKey as side, type WingStrength } from '../defs/enums/heroes';
import { id_c_open } from '../defs/tables/rowIds';
import { player } from '../model/player';
import { any, checkOpen, type DotTable, entry } from './dots';
import { type AboutHero, heroes, placeOf } from './heroes';

const canPray = (type: WingStrength) => (about: AboutHero) =>
  heroes().checkFairyPray(placeOf(about), type).success;
const canEvolve = (about: AboutHero): boolean => heroes().checkFairyEvolve(placeOf(about)).success;
const canTrain = (about: AboutHero): boolean => heroes().checkFairyTrain(placeOf(about)).success;

const canAwaken = ({ fairyId }: { fairyId: number }): boolean => player().checkAwakenActive(fairyId).success;
const canRaise = ({ fairyId }: { fairyId: number }): boolean => player().checkAwakenUpgrade(fairyId).success;

/**
 * A closed feature tells an empty list, which lights nothing.
 */
const getAwakenList = (): boolean[] =>
  checkOpen(id_c_open.fairyAwaken)
    ? player()
        .getAwakenList()
        .map(({ id: fairyId }) => canAwaken({ fairyId }) || canRaise({ fairyId }))
    : [];

/**
 * Stops at the first hero that lights. The awakening list does not depend on the index, yet it is
 * reached only through a hero: with an empty heroList the answer is false.
 */
export const checkGrowFairy = (): boolean =>
  checkOpen(id_c_open.wing) &&
  heroes().heroList.some((_, index) => any('rd_fairyGroup1', 'rd_awakenList')({ index }));

/** The fairies of the heroes, their prayers, and the great fairies. */
export const fairyDots = {
  rd_fairyGroup1: {
    tells: {
      rd_fairyPray: entry('FairyPray', 'rd_prayGroup1'),
      rd_fairyActive: (about: AboutHero) => heroes().checkFairyActive(placeOf(about)).success,
      rd_fairyTrain: canTrain,
      rd_fairyTrainAll: canTrain,
      rd_fairyEvolve: canEvolve,
    },
  },
  rd_prayGroup1: { tells: { rd_prayPower: canPray(side.left), rd_prayHeart: canPray(side.right) } },
  // The empty record makes placeOf choose the selected hero; the screen names only the side.
  rd_prayUpgrade: ({ type }: { type: WingStrength }) => canPray(type)({}),
  rd_fairyAwaken: any('rd_awakenList'),
  rd_awakenList: getAwakenList,
  rd_awakenGroup1: { tells: { rd_awakenActive: canAwaken, rd_awakenUpgrade: canRaise } },
} satisfies DotTable;

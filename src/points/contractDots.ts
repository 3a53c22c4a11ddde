/*
 * Lights the contract screen when a better contract is on offer or the worn one can gain a star or
 * a level.
 */
import { levelOf, Raise, starOf, wornContract } from '../model/contract/contracts';
import { heroAt } from '../model/hero/steps';
import { any, type DotTable, type Part } from './dots';
import { type AboutHero, heroes } from './heroes';

/** Only the first of the offered contracts is compared. */
function canReplace({ index }: AboutHero): boolean {
  const first = heroes().getContractList(index).at(0);
  const worn = wornContract(heroAt(heroes(), index));
  // One better value is enough: 3 stars at level 1 beat 2 stars at level 9. With nothing worn, any
  // first offer counts.
  return first !== undefined && (!worn || starOf(first) > starOf(worn) || levelOf(first) > levelOf(worn));
}

const canRaise =
  (type: number): Part =>
  ({ index }: AboutHero) =>
    heroes().checkContractUpgrade(index, type).success;

/** The heroes' angels and demons. */
export const contractDots = {
  rd_roleContract: any('rd_contractGroup1'),
  rd_contractGroup1: {
    tells: {
      rd_contractReplace: canReplace,
      rd_contractUpStar: canRaise(Raise.star),
      rd_contractUpgrade: canRaise(Raise.level),
    },
  },
  // Marks just the first entry, the one canReplace compares.
  rd_contractChooseList: () => (canReplace({}) ? [true] : undefined),
} satisfies DotTable;

import { cTaskTypeKey as task } from '../../../src/defs/enums/tasks';
import type { Deeds } from '../../players/Deed';

/** The diamonds' worth of one unit of money. */
export const WORTH = 10;

/** What a player has paid for. Read it with `timesDone`, by days or in all. */
export const payments = {
  ordersPaid: { task: task.firstRecharge, isTallied: true },
  /** In the money of the offers' prices. */
  moneyPaid: { isTallied: true },
  diamondsBought: { task: task.buyDiamond, isTallied: true },
  scoreBought: { isTallied: true },
} satisfies Deeds;

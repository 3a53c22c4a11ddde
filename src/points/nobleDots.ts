/*
 * Answers the red dots of the noble pages by asking the noble entity about joining, discount gifts
 * and daily gifts. The arrows search the levels on their side of the page shown.
 */
import { Game } from '../core/app/Game';
import type { DotTable } from './dots';

const noble = () => Game.getEntity('nobleEntity');

interface Page {
  nobleLv?: number;
}

/** Whether some level before or behind a page has a gift. The first and the last page count themselves. */
export function checkNobleSectionGift(nobleLv: number, isPre: boolean): boolean {
  const model = noble();
  // With limitLv 10, page 3 looks back over 1 to 2 and ahead over 4 to 10, and page 10 looks ahead
  // over 10 to 10. Without the clamps the range at either end would be empty.
  const [first, last] = isPre
    ? [1, Math.max(1, nobleLv - 1)]
    : [Math.min(nobleLv + 1, model.limitLv), model.limitLv];
  for (let level = first; level <= last; level++) {
    if (model.checkDiscountGift(level) || model.checkDailyGift(level)) return true;
  }
  return false;
}

export const nobleDots = {
  rd_nobleJoin: () => noble().checkNobleJoin(),
  rd_nobleGroup1: {
    tells: {
      rd_nobleLeftArrow: ({ nobleLv = 0 }: Page) => checkNobleSectionGift(nobleLv, true),
      rd_nobleRightArrow: ({ nobleLv = 0 }: Page) => checkNobleSectionGift(nobleLv, false),
      rd_nobleBuy: ({ nobleLv = 0 }: Page) => noble().checkDiscountGift(nobleLv),
      rd_nobleRecieve: ({ nobleLv = 0 }: Page) => noble().checkDailyGift(nobleLv),
    },
  },
} satisfies DotTable;

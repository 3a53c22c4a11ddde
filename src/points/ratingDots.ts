/*
 * Answers the dots for promoting the team and for the presents held, both on the page and in the
 * growth hub.
 */
import { Game } from '../core/app/Game';
import { id_c_open } from '../defs/tables/rowIds';
import { checkOpen, type DotTable } from './dots';

const rating = () => Game.getEntity('rebirthEntity');

/**
 * At the highest team the list is empty, so both bribery dots stay dark even with presents in
 * hand.
 */
const presentsHeld = (): boolean[] =>
  rating().isTeamMax()
    ? []
    : rating()
        .getWineGoodsList()
        .map(({ num }) => num > 0);

export const ratingDots = {
  rd_teamGroup1: {
    tells: {
      rd_teamUpgrade: () => rating().checkTeamPromote(),
      rd_teamBribery: () => presentsHeld().includes(true),
    },
  },
  rd_teamBriberyList: presentsHeld,
} satisfies DotTable;

/** For the rating's row in the growth hub. */
export const checkGrowRebirth = (): boolean =>
  checkOpen(id_c_open.rebirth) && (rating().checkTeamPromote() || presentsHeld().includes(true));

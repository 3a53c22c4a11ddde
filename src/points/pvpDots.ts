/*
 * Each feature's opening is checked before its entity is asked, so a closed one stays dark;
 * rd_pkMilitary only passes on the answer of rd_pkMilitaryUp.
 */
import { Game } from '../core/app/Game';
import { id_c_open } from '../defs/tables/rowIds';
import { any, checkOpen, type DotTable } from './dots';

/** The arena and field PK. */
export const pvpDots = {
  rd_arenaFight: () => checkOpen(id_c_open.arena) && Game.getEntity('arenaEntity').checkArenaFight(),
  rd_pkMilitaryUp: () =>
    checkOpen(id_c_open.pkOut) && Game.getEntity('armyGradeEntity').checkPkMilitaryUp().success,
  rd_pkMilitary: any('rd_pkMilitaryUp'),
} satisfies DotTable;

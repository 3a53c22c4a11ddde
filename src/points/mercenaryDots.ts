/*
 * Lights the employ speed dot while the employ entity's check succeeds.
 */
import { Game } from '../core/app/Game';
import type { DotTable } from './dots';

export const mercenaryDots = {
  rd_employSpeed: () => Game.getEntity('employEntity').checkEmploySpeed().success,
} satisfies DotTable;

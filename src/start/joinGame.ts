/*
 * Loads the layouts and definitions, then registers classes, models, checkers and popups before
 * the game makes its models. `startGame` reaches it by a dynamic import, which keeps everything
 * imported here out of the first chunk.
 */
import type { Game } from '../core/app/Game';
import { loadDefinitions } from '../core/bridge/definitions';
import { useLayouts } from '../core/app/startUp';
import { files } from '../platform/files/Files';
import { registerModels } from '../model/models';
import { registerCheckers } from '../points/registerCheckers';
import { registerGameClasses } from './registerClasses';
import { GuideMgr } from '../view/guide/GuideMgr';
import { usePopups } from '../widgets/popup/usePopups';

const LAYOUTS = 'layouts.json';

/** Adds everything that the start scene does without. */
export async function joinGame(game: Game): Promise<void> {
  const layouts = await new Promise((done) => files.load(LAYOUTS, done));
  // An empty result ends the join before anything has been registered.
  if (!layouts) throw new Error('the layouts did not come');
  await loadDefinitions();
  useLayouts(LAYOUTS);
  registerGameClasses();
  registerModels();
  registerCheckers();
  usePopups();
  game.makeModels();
  if (GuideMgr.needGuide) GuideMgr.__init__();
}

/*
 * Registers what the start scene needs, then builds the App and gives it two things to do once it
 * runs: show Index, and load the rest of the game through `joinGame`. `preLoad` comes last, when
 * both callbacks are in place.
 */
import { files } from '../platform/files/Files';
import { insist } from '../platform/files/insist';
import { scenes } from '../platform/screen/scenes';
import { App } from '../core/app/App';
import { GameConfig } from '../core/app/GameConfig';
import { registerStartClasses, registerStartModels } from './registerStart';
import { Index } from '../view/start/Index';
import { useMessages } from '../widgets/popup/useMessages';

/** Shows the start scene. The game itself comes while that shows. */
export function startGame(): void {
  files.base = 'files/';
  registerStartClasses();
  registerStartModels();
  useMessages();

  const app = new App();
  app.onRun(() => {
    if (!app.config.startScene) return;
    const start = new Index();
    start.url = Index.url;
    scenes.show(start, true);
  });
  // This import must stay dynamic, or the features would join the first chunk.
  app.onRun(() => app.follow(insist(() => import('./joinGame')).then(({ joinGame }) => joinGame(app))));
  app.preLoad(GameConfig);
}

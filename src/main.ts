/*
 * Starts the game: the bridge first, then the page, then the registrations, and last the
 * application. What depends on the loaded configuration is left to callbacks that are handed over
 * before loading begins.
 */
import { openPage } from './platform/browser/openPage';
import { files } from './platform/files/Files';
import { scenes } from './platform/screen/scenes';
import { App } from './core/app/App';
import { GameConfig } from './core/app/GameConfig';
import { startBridge } from './core/bridge/startBridge';
import { registerModels } from './model/models';
import { registerCheckers } from './points/registerCheckers';
import { registerClasses } from './registerClasses';
import { GuideMgr } from './view/guide/GuideMgr';
import { Index } from './view/start/Index';
import { usePopups } from './widgets/popup/usePopups';

/** The game in a page. */
await startBridge(location);
await openPage(document.body);
files.base = 'files/';
registerClasses();
registerModels();
registerCheckers();
usePopups();

const app = new App();
app.onRun(() => {
  if (GuideMgr.needGuide) GuideMgr.__init__();
});
app.onRun(() => {
  // The start screen appears only if the configuration asks for it; the configuration is read
  // here, when the application runs, and not while this module is being evaluated.
  if (!app.config.startScene) return;
  const start = new Index();
  start.url = Index.url;
  scenes.show(start, true);
});
app.preLoad(GameConfig);

/*
 * Prepares the game's data and classes once, so that gallery pages can show parts of the real
 * game. Later calls skip straight to the callback.
 */
import { files } from '../platform/files/Files';
import type { Layout } from '../platform/layout/LayoutNode';
import { App } from '../core/app/App';
import { setTableSource, useJson } from '../defs/tables/access';
import { setLangTexts } from '../defs/util/lang';
import { registerModels } from '../model/models';
import { registerClasses } from '../registerClasses';
import { usePopups } from '../widgets/popup/usePopups';

const TABLES = 'data.json';
const LAYOUTS = 'layouts.json';
const TEXTS = 'lang/zh.json';

/**
 * Turns true after the whole set-up has run; from then on done is called at once, before loadGame
 * returns.
 */
let isReady = false;

/** Parts of the game want its tables, texts, layouts and models around them. */
export function loadGame(done: () => void): void {
  if (isReady) return done();
  files.loadAll([TABLES, LAYOUTS, TEXTS], () => {
    // Both files bundle many entries. Each is stored under its own name, which is how the table
    // source below finds a table by path; a bundle that failed to load adds nothing.
    for (const path of [TABLES, LAYOUTS]) {
      for (const [name, content] of Object.entries(files.get<Record<string, Layout>>(path) ?? {}))
        files.put(name, content);
    }
    setTableSource({ loaded: (path) => files.get(path), remoteUrl: () => '', fetch: () => {} });
    useJson(true);
    setLangTexts(files.get(TEXTS) ?? {});
    registerClasses();
    registerModels();
    new App().run();
    usePopups();
    isReady = true;
    done();
  });
}

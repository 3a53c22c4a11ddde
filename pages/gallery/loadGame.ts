/*
 * Loads the packed tables, layouts and texts, spreads them out as single files, and then sets up
 * the game's tables, classes, models and popups on top of them. The set-up runs once per page;
 * later callers only wait for the files and get their `done`.
 */
import { files } from '../../src/platform/files/Files';
import type { Layout } from '../../src/platform/layout/LayoutNode';
import { App } from '../../src/core/app/App';
import { setTableSource, useJson } from '../../src/defs/tables/access';
import { setLangTexts } from '../../src/defs/util/lang';
import { registerModels } from '../../src/model/models';
import { registerClasses } from '../../src/start/registerClasses';
import { usePopups } from '../../src/widgets/popup/usePopups';

const TABLES = 'data.json';
const LAYOUTS = ['start.json', 'layouts.json'];
const TEXTS = 'lang/zh.json';

let isReady = false;

/** Parts of the game want its tables, texts, layouts and models around them. */
export function loadGame(done: () => void): void {
  files.loadAll([TABLES, ...LAYOUTS, TEXTS], () => {
    // Two pages may have asked.
    if (isReady) return done();
    // A pack holds many contents by name; each is put under its own name, where the game looks for
    // it.
    for (const path of [TABLES, ...LAYOUTS]) {
      for (const [name, content] of Object.entries(files.get<Record<string, Layout>>(path) ?? {}))
        files.put(name, content);
    }
    // Tables come only from what was loaded above: the fetch does nothing.
    setTableSource({ loaded: (path) => files.get(path), remoteUrl: () => '', fetch: () => {} });
    useJson(true);
    setLangTexts(files.get(TEXTS) ?? {});
    registerClasses();
    registerModels();
    new App().run();
    usePopups();
    // Set last, so that a set-up that throws does not count as ready.
    isReady = true;
    done();
  });
}

/*
 * Builds the bench page into a temporary folder, serves it from there and lets a browser measure
 * it several times. The best time of each kind is kept, and everything is taken down again at the
 * end.
 */
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from 'vite';
import { WebServer } from '../../server/web/WebServer';
import { openBrowser } from '../browser/openBrowser';
import type { Figure } from '../../pages/bench/measure';

/** Browsers compile a program a little differently each time. */
const RUNS = 3;

/** Script time of a frame with 500 moving figures, in a real browser. */
export async function crowd(): Promise<Figure[]> {
  const folder = await mkdtemp(join(tmpdir(), 'bench-'));
  await build({
    configFile: false,
    logLevel: 'warn',
    publicDir: false,
    build: {
      outDir: folder,
      emptyOutDir: true,
      target: 'es2022',
      rolldownOptions: { input: 'pages/bench/index.html' },
    },
  });
  const web = new WebServer();
  web.serve('/', (path) => readFile(join(folder, path)).catch(() => undefined));
  const port = await web.listen(0);
  const browser = await openBrowser();
  try {
    // Each starts at Infinity so that the first run replaces it. The two minima may come from
    // different runs.
    const best = { platform: Infinity, bare: Infinity };
    for (let run = 0; run < RUNS; run++) {
      const page = await browser.newPage();
      await page.goto(`http://localhost:${port}/pages/bench/index.html`);
      // The page's script may still be loading when goto() returns.
      await page.waitForFunction('globalThis.measure');
      const { platform, bare } = await page.evaluate<typeof best>('measure()');
      best.platform = Math.min(best.platform, platform);
      best.bare = Math.min(best.bare, bare);
      await page.close();
    }
    return [{ what: 'frame with 500 moving figures, names and bars', ...best, goal: 1.25 }];
  } finally {
    // The browser goes before the server it talks to, and the server before the folder it reads.
    await browser.close();
    await web.close();
    await rm(folder, { recursive: true });
  }
}

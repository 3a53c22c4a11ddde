/*
 * Runs the client in a Chromium page, fed by a web server of its own that has both the built
 * scripts and the game's files. Deeds go into the page as calls on its global `visitor`; what the
 * client sends comes back out through the exposed `exchange`. Page and server are shared by all
 * clients of a venue, so only one client can live at a time: the next `open` replaces it.
 */
import { readFileSync } from 'node:fs';
import { devices } from 'playwright-core';
import { clientFile } from '../../server/clientFiles';
import { WebServer } from '../../server/web/WebServer';
import { openBrowser } from '../browser/openBrowser';
import { buildClient, bundleOf, ENTRY, type Files } from './bundle';
import type { Client, Size, Venue } from './Client';
import type { Exchange, Sent } from './wire';

/** The game's own page, with the visitor's program in place of the game's. */
const PAGE = readFileSync(new URL('../../index.html', import.meta.url), 'utf8').replace(
  /src="[^"]+\.ts"/,
  `src="${ENTRY}"`,
);

/** Clients in one page of Chromium, which is loaded anew for each. */
export async function inBrowser(viewport: Size, client?: Files): Promise<Venue> {
  const [files, browser] = await Promise.all([client ?? buildClient('page'), openBrowser()]);
  const built = bundleOf(files);
  const web = new WebServer();
  web.serve('/files/', clientFile);
  web.serve('/', async (path) => (path === '' ? Buffer.from(PAGE) : built.files.get(path)));
  const port = await web.listen(0);
  // A width of 639 counts as a phone and gives pictures 1278 pixels wide; 640 does not.
  const isPhone = viewport.width < 640;
  const page = await browser.newPage({
    viewport,
    // Phones are sharp, and their small pictures could not be read otherwise.
    deviceScaleFactor: isPhone ? 2 : 1,
    userAgent: isPhone ? devices['Pixel 7'].userAgent : undefined,
  });
  page.setDefaultTimeout(120_000);
  // A function can be exposed only once per page and outlasts reloads, so it calls whatever `open`
  // has put here last.
  let exchange: Exchange;
  await page.exposeFunction('exchange', (now: number, sent: Sent[]) => exchange(now, sent));
  // Runs on every load before the page's own scripts, so no client finds what an earlier one has
  // stored.
  await page.addInitScript('localStorage.clear()');
  page.on('pageerror', (error) => console.error(error));

  const ask = (deed: string, ...args: unknown[]): Promise<unknown> =>
    page.evaluate(
      ([name, values]) =>
        (visitor as unknown as Record<string, (...args: unknown[]) => unknown>)[name](...values),
      [deed, args] as const,
    );

  return {
    tries: 2,
    async open(next) {
      // Set before the page loads, since the new client may send as soon as its script runs.
      exchange = next;
      await page.goto(`http://127.0.0.1:${port}/`);
      await page.waitForFunction('globalThis.visitor !== undefined');
      return {
        ask: ask as Client['ask'],
        async photograph() {
          await ask('draw');
          return page.screenshot();
        },
      };
    },
    locate: (text) => built.locate(text),
    async close() {
      await browser.close();
      await web.close();
    },
  };
}

import { mkdirSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { startServer } from '../../server/start';
import { openBrowser } from './openBrowser';
import { CHECKS } from './checks';
import { NOVICE, VETERAN } from './logIn';

/** Plays the built game in a real browser: `npx tsx tools/browser/run.ts [names of checks]`. */
const FOLDER = '.cache/browser';
const wanted = process.argv.slice(2);

/** Lines that the browser writes by itself. */
const HARMLESS = /GPU stall due to ReadPixels|Automatic fallback to software WebGL/;

mkdirSync(FOLDER, { recursive: true });
const guests = [NOVICE, VETERAN].map(({ name, password }) => `${name}:${password}`).join();
const server = await startServer({ port: 0, guests });
const browser = await openBrowser();
let failed = 0;

async function run(name: string, check: (page: Page, address: string) => Promise<void>): Promise<void> {
  const context = await browser.newContext({ viewport: { width: 640, height: 1136 } });
  const page = await context.newPage();
  // Functions that are sent into the page keep the mark of the tool that compiled them.
  await page.addInitScript('globalThis.__name = (one) => one');
  const faults: string[] = [];
  page.on('pageerror', (error) => faults.push(error.stack ?? error.message));
  page.on('console', (line) => {
    if (line.type() === 'error' && !HARMLESS.test(line.text())) faults.push(line.text());
  });
  page.on('response', (response) => {
    if (response.status() >= 400) faults.push(`${response.status()} ${response.url()}`);
  });
  try {
    await check(page, `http://localhost:${server.port}/`);
  } catch (error) {
    faults.push(error instanceof Error ? error.message : String(error));
  }
  await page.screenshot({ path: `${FOLDER}/${name}.png` });
  await context.close();
  if (faults.length > 0) failed++;
  console.log(`${faults.length > 0 ? '✗' : '✓'} ${name}`);
  for (const fault of new Set(faults)) console.log(`  ${fault}`);
}

for (const [name, check] of Object.entries(CHECKS)) {
  if (wanted.length === 0 || wanted.includes(name)) await run(name, check);
}
await browser.close();
await server.close();
process.exit(failed === 0 ? 0 : 1);

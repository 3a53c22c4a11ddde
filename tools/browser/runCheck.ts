import { mkdirSync } from 'node:fs';
import type { Browser, Page } from 'playwright-core';
import { preparePage } from './page';

export type Check = (page: Page, address: string) => Promise<void>;

const FOLDER = '.cache/browser';

/** Drawings that are asked for faster than they are made pile up, and the page seems to hang. */
const DRAW_EVERY = 500;

/** What `lib` in tsconfig.json allows beyond the oldest browsers. The game has to bring it. */
const FORGET = `
  delete Object.hasOwn;
  for (const { prototype } of [Array, String, Object.getPrototypeOf(Int8Array)]) {
    for (const name of ['at', 'findLast', 'findLastIndex', 'toReversed', 'toSorted', 'toSpliced', 'with']) {
      delete prototype[name];
    }
  }
`;

/** Lines that the browser writes by itself. */
const HARMLESS = /GPU stall due to ReadPixels|Automatic fallback to software WebGL/;

/** Runs a check in a fresh page and keeps its last picture. An error in the console or a missing file fails it. */
export async function runCheck(
  browser: Browser,
  name: string,
  check: Check,
  address: string,
): Promise<boolean> {
  const context = await browser.newContext({ viewport: { width: 640, height: 1136 } });
  await context.addInitScript(FORGET);
  const page = await context.newPage();
  await preparePage(page, DRAW_EVERY);
  const faults: string[] = [];
  // What the check waits for may never come after an exception.
  const broken = new Promise<never>((_, end) => {
    page.on('pageerror', (error) => {
      const fault = error.stack ?? error.message;
      faults.push(fault);
      end(new Error(fault));
    });
  });
  page.on('console', (line) => {
    if (line.type() === 'error' && !HARMLESS.test(line.text())) faults.push(line.text());
  });
  page.on('response', (response) => {
    if (response.status() >= 400) faults.push(`${response.status()} ${response.url()}`);
  });
  try {
    await Promise.race([check(page, address), broken]);
  } catch (error) {
    faults.push(error instanceof Error ? error.message : String(error));
  }
  mkdirSync(FOLDER, { recursive: true });
  // The picture is for whoever looks into a failure; it is no part of the check.
  await page
    .screenshot({ path: `${FOLDER}/${name}.png` })
    .catch(() => console.log(`  the last picture of ${name} could not be taken`));
  await context.close();
  console.log(`${faults.length > 0 ? '✗' : '✓'} ${name}`);
  for (const fault of new Set(faults)) console.log(`  ${fault}`);
  return faults.length === 0;
}

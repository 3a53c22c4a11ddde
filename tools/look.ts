/*
 * Photographs each named layout in a browser tab and pastes the pictures into one PNG grid. The
 * command line is read first, into `names`, `page`, `hidden` and `out`; `photograph` also reads
 * `page` and `hidden`. The layouts share one tab, so they are taken one after the other, in the
 * order of their names. Browser and server are closed even when a layout fails, but then no sheet
 * is written.
 */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { FEATURES } from '../layouts';
import { startServer } from '../server/start';
import { openBrowser } from './browser/openBrowser';

/**
 * Pictures of layouts with sample data, in one sheet:
 * `npx tsx tools/look.ts [--hidden] [--page=1] [--out=sheet.png] Bag PetMain arena`
 */
const names = process.argv
  .slice(2)
  .filter((one) => !one.startsWith('--'))
  .flatMap((one) => (one in FEATURES ? FEATURES[one].map(({ name }) => name) : one));
/**
 * Gives what follows the `=`, so `--page=1` gives `1`. Without the option or without a `=` it is
 * undefined, and the defaults below hold.
 */
const option = (name: string): string | undefined =>
  process.argv.find((one) => one.startsWith(`--${name}`))?.split('=')[1];
const hidden = process.argv.includes('--hidden');
const page = Number(option('page') ?? 0);
const out = option('out') ?? '.cache/look/sheet.png';

if (names.length === 0) {
  console.error(
    'Name the layouts to photograph, by class or by feature: npx tsx tools/look.ts Bag PetMain arena',
  );
  process.exit(1);
}

const WIDTH = 640;
const HEIGHT = 1136;
const COLUMNS = 4;

async function photograph(browser: Page, name: string): Promise<Buffer> {
  await browser.evaluate(
    ([one, index, all]) =>
      (globalThis as unknown as { show: (...args: unknown[]) => void }).show(one, index, all),
    [name, page, hidden] as const,
  );
  const isReady = () => (globalThis as unknown as { isReady: () => boolean }).isReady();
  // Pictures that nobody has asked for yet are drawn first.
  await browser.waitForFunction(isReady, undefined, { timeout: 120_000 });
  await browser.waitForTimeout(300);
  const picture = await browser.screenshot();
  const { channels } = await sharp(picture).stats();
  // A channel whose lowest and highest values are equal is the same everywhere; if all are, the
  // picture is one flat colour.
  if (channels.every(({ min, max }) => min === max)) {
    console.log(`${name} shows nothing${hidden ? '' : ' at first; try --hidden'}`);
  }
  return picture;
}

const server = await startServer({ port: 0, dev: 'still' });
const browser = await openBrowser();
try {
  const tab = await browser.newPage({ viewport: { width: WIDTH, height: HEIGHT } });
  tab.on('console', (line) => {
    if (line.type() !== 'debug') console.log(line.text());
  });
  tab.on('pageerror', (error) => console.error(error));
  await tab.goto(`http://localhost:${server.port}/layouts.html?show=Wifi`);
  await tab.waitForFunction(() => 'show' in globalThis, undefined, { timeout: 60_000 });
  const pictures: Buffer[] = [];
  for (const name of names) pictures.push(await photograph(tab, name));
  // Five pictures give 4 columns and 2 rows; the fifth (index 4) then lies at left 0, top 1136.
  // Fewer than four make the sheet narrower.
  const columns = Math.min(COLUMNS, pictures.length);
  const rows = Math.ceil(pictures.length / columns);
  mkdirSync(join(out, '..'), { recursive: true });
  await sharp({
    create: { width: columns * WIDTH, height: rows * HEIGHT, channels: 3, background: '#100b22' },
  })
    .composite(
      pictures.map((input, index) => ({
        input,
        left: (index % columns) * WIDTH,
        top: Math.floor(index / columns) * HEIGHT,
      })),
    )
    .png()
    .toFile(out);
  console.log(out);
} finally {
  await browser.close();
  await server.close();
}

import type { Page } from 'playwright-core';
import { msgType } from '../../src/defs/enums/app';
import type { control } from '../../src/platform/control';
import { PAUSE, press, waitFor } from './page';

const HIDE_WEBGL = `
  const read = HTMLCanvasElement.prototype.getContext;
  HTMLCanvasElement.prototype.getContext = function (kind, ...rest) {
    return kind.startsWith('webgl') ? null : read.call(this, kind, ...rest);
  };
`;

/** The start scene shows, knows the last player's name, and says why it cannot show. */
export async function startPage(page: Page, address: string): Promise<void> {
  await page.goto(`${address}?debug=1`);
  await waitFor(page, 'm_txt_Account');
  await lateClick(page);
  await page.evaluate(`localStorage.setItem('ZEL_LOCAL_LOGIN', '{"account":"mia"}')`);
  await page.reload();
  await waitFor(page, 'mia');
  await press(page, 'm_txt_Password');
  await leaveToBrowser(page);
  await readWhileWriting(page);
  await sharpen(page);

  // Its exception is meant to be seen in the console, so it has a page of its own.
  const bare = await page.context().newPage();
  await bare.addInitScript(HIDE_WEBGL);
  await bare.goto(address);
  await bare.getByText('this browser offers no WebGL').waitFor();
  // It may be a white area behind the pale letters.
  if ((await bare.locator('canvas').count()) > 0) throw new Error('the canvas lies behind the note');
  await bare.close();
}

/** Phones may tell of a click when the tapped button has already brought a field to the same place. */
async function lateClick(page: Page): Promise<void> {
  const find = (pause: number) => {
    const game = (globalThis as { control?: typeof control }).control!;
    game.advance(pause);
    return game.locate('Register');
  };
  const place = await page.waitForFunction(find, PAUSE, { polling: 100 });
  const [clientX, clientY] = (await place.jsonValue())!;
  await page.mouse.click(clientX, clientY);
  await waitFor(page, 'm_txt_NewAccount');
  await page.locator('canvas').dispatchEvent('click', { clientX, clientY });
  const written = await page.evaluate('document.activeElement.tagName');
  if (written === 'INPUT') throw new Error('the tap on a button has opened a field');
}

/** Players paste by menu, zoom, and pick Chinese words with Enter; but no wheel or swipe leads out of the game. */
async function leaveToBrowser(page: Page): Promise<void> {
  const wrong = await page.evaluate(() => {
    const all = { bubbles: true, cancelable: true };
    const menu = () => new MouseEvent('contextmenu', all);
    const wheel = (how: WheelEventInit) => new WheelEvent('wheel', { ...all, ...how });
    const cases: [what: string, isBrowsers: boolean, at: string, event: Event][] = [
      ['the menu of a field', true, 'input', menu()],
      ['the menu elsewhere', false, 'canvas', menu()],
      ['the wheel in a field', true, 'input', wheel({ deltaY: 100 })],
      ['a swipe over a field', false, 'input', wheel({ deltaX: 100 })],
      ['the wheel elsewhere', false, 'canvas', wheel({ deltaY: 100 })],
      ['zooming', true, 'canvas', wheel({ deltaY: 100, ctrlKey: true })],
      // Safari tells of it when the word has ended already.
      ['picking a word', true, 'input', new KeyboardEvent('keydown', { ...all, key: 'Enter', keyCode: 229 })],
    ];
    return cases
      .filter(([, isBrowsers, at, event]) => document.querySelector(at)!.dispatchEvent(event) !== isBrowsers)
      .map(([what]) => what);
  });
  if (wrong.length > 0) throw new Error(`the wrong one of game and browser takes ${wrong.join(', ')}`);
}

/** What the player writes in lies over the whole game, but a message takes its place until it is read. */
async function readWhileWriting(page: Page): Promise<void> {
  const isReached = (tag: string) =>
    page.waitForFunction((wanted) => {
      const { left, top } = document.activeElement!.getBoundingClientRect();
      return document.elementFromPoint(left + 1, top + 1)?.tagName === wanted;
    }, tag);
  await isReached('INPUT');
  await page.evaluate(`game.msgBox('…', ${msgType.alert})`);
  await isReached('CANVAS');
  await press(page, 'sure');
  await isReached('INPUT');
}

/** The window moves to a sharper display and keeps its size. */
async function sharpen(page: Page): Promise<void> {
  const display = await page.context().newCDPSession(page);
  const size = { width: 640, height: 1136, mobile: false };
  await display.send('Emulation.setDeviceMetricsOverride', { ...size, deviceScaleFactor: 2 });
  await page.waitForFunction((width) => document.querySelector('canvas')!.width === width, 2 * size.width);
}

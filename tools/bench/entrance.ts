import type { CDPSession, Page } from 'playwright-core';
import { startServer } from '../../server/start';
import { enterGame } from '../browser/enterGame';
import { VETERAN } from '../browser/logIn';
import { openBrowser } from '../browser/openBrowser';
import { press, waitFor } from '../browser/page';

const GOAL = { seconds: 2, kB: 1000, fightKB: 4000, frame: 4 };
const PICTURE = /\.(webp|png|jpg)$/;
/** Real time of the fight whose frames are timed. */
const WATCHED = 20_000;
/** Browsers without a graphics card would only be busy with filling a large picture. */
export const SMALL = { width: 160, height: 284 };
export const DESKTOP = { width: 640, height: 1136 };
const SHORT = 1;
const LONG = 10;
const MINUTE = 60_000;
/** Answers of the services come between these steps. */
const STEP = 1000;
/** Frames of a hurried fight are long, since each is drawn. */
const FRAME = 100;

/** What a page fetches. */
class Traffic {
  private readonly urls = new Map<string, string>();
  private readonly sizes = new Map<string, number>();
  private readonly open = new Set<string>();

  constructor(session: CDPSession) {
    session.on('Network.requestWillBeSent', ({ requestId, request }) => {
      this.urls.set(requestId, request.url);
      this.open.add(requestId);
    });
    // Music streams, and counts as far as it has come.
    session.on('Network.dataReceived', ({ requestId, encodedDataLength }) => {
      this.sizes.set(requestId, (this.sizes.get(requestId) ?? 0) + encodedDataLength);
    });
    session.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
      this.sizes.set(requestId, encodedDataLength);
      this.open.delete(requestId);
    });
    session.on('Network.loadingFailed', ({ requestId }) => this.open.delete(requestId));
  }

  /** Waits for the pictures that are on their way. What is asked for later belongs to something else. */
  async soFar(page: Page): Promise<string> {
    const asked = [...this.urls.keys()];
    while (asked.some((id) => this.open.has(id) && PICTURE.test(this.urls.get(id)!)))
      await page.waitForTimeout(20);
    const bytes = asked.reduce((sum, id) => sum + (this.sizes.get(id) ?? 0), 0);
    return `${asked.length} requests, ${(bytes / 1000).toFixed(0)} kB`;
  }
}

/** Waits for a node, until nothing covers it, and gives what that took. */
async function seen(page: Page, traffic: Traffic, node: string): Promise<string> {
  await waitFor(page, node);
  await page.waitForFunction(`!control.tree().children.some(({ name }) => name === 'loadingCover')`);
  return traffic.soFar(page);
}

async function enter(page: Page): Promise<void> {
  await press(page, 'm_txt_Account');
  await page.keyboard.type(VETERAN.name);
  await press(page, 'm_txt_Password');
  await page.keyboard.type(VETERAN.password);
  await press(page, 'Login');
  await enterGame(page);
}

/** Counts the page's own frames. */
export const COUNT_FRAMES = `
  globalThis.framesDrawn = 0;
  const request = requestAnimationFrame;
  globalThis.requestAnimationFrame = (frame) => request((now) => {
    framesDrawn++;
    frame(now);
  });`;

/** Milliseconds that a frame's scripts take of the processor, which also has others to serve. */
export async function frameTime(page: Page, session: CDPSession): Promise<number> {
  const read = async (): Promise<[number, number]> => {
    const { metrics } = await session.send('Performance.getMetrics');
    const script = metrics.find(({ name }) => name === 'ScriptDuration')!.value;
    return [script * 1000, await page.evaluate<number>('framesDrawn')];
  };
  const [script, frames] = await read();
  await page.waitForTimeout(WATCHED);
  const [laterScript, laterFrames] = await read();
  return (laterScript - script) / (laterFrames - frames);
}

async function memory(session: CDPSession): Promise<string> {
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  return `${(usedSize / 1e6).toFixed(1)} MB`;
}

async function fight(page: Page, minutes: number): Promise<void> {
  for (let ms = 0; ms < minutes * MINUTE; ms += STEP)
    await page.evaluate(`control.advance(${STEP}, ${FRAME})`);
}

/** A first visit, from the request of the page to the fight, and the fight itself. */
export async function entrance(tell: (line: string) => void): Promise<void> {
  const server = await startServer({ port: 0, guests: `${VETERAN.name}:${VETERAN.password}` });
  await server.packing;
  const browser = await openBrowser();
  try {
    const page = await browser.newPage({ viewport: DESKTOP });
    const session = await page.context().newCDPSession(page);
    await session.send('Network.enable');
    await session.send('Performance.enable', { timeDomain: 'threadTicks' });
    const traffic = new Traffic(session);
    await page.addInitScript(`globalThis.__name = (one) => one; ${COUNT_FRAMES}`);

    const start = performance.now();
    await page.goto(`http://localhost:${server.port}/?debug=1`);
    const startScene = await seen(page, traffic, 'm_txt_Account');
    const seconds = ((performance.now() - start) / 1000).toFixed(1);
    tell(`start scene after ${seconds} s (goal ${GOAL.seconds}), ${startScene} (goal ${GOAL.kB})`);

    await enter(page);
    tell(`fight in view after ${await seen(page, traffic, 'm_txt_WinPro')} (goal ${GOAL.fightKB})`);

    await page.setViewportSize(SMALL);
    const frame = await frameTime(page, session);
    tell(`scripts of the fight take ${frame.toFixed(1)} ms a frame (goal ${GOAL.frame})`);

    await fight(page, SHORT);
    const early = await memory(session);
    await fight(page, LONG - SHORT);
    tell(`memory after a minute of fighting ${early}, after ten ${await memory(session)}`);
  } finally {
    await browser.close();
    await server.close();
  }
}

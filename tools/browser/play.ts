import type { Page } from 'playwright-core';
import { serverTime } from '../../server/services/serverDay';
import type { Services } from '../../server/services/startServices';
import { type ServerOptions, startServer } from '../../server/start';
import type { control } from '../../src/platform/control';
import { openBrowser } from './openBrowser';
import { waitFor } from './page';
import { PAUSE } from './register';

const PASSWORD = 'moonlight';

export interface PlayOptions extends Partial<ServerOptions> {
  /** Who logs in; without one the page stays on the start scene. */
  as?: 'novice' | 'master';
  /** The services' time, like "2027-01-03T20:05". */
  at?: string;
  phone?: boolean;
}

/** The built game in Chromium, played in real time with the mouse and the keyboard. */
export class Play {
  /** Exceptions, and errors and warnings in the page's console. */
  readonly faults: string[] = [];

  constructor(
    readonly page: Page,
    readonly services: Services,
    readonly close: () => Promise<void>,
  ) {
    page.on('pageerror', (error) => this.faults.push(error.stack ?? error.message));
    page.on('console', (line) => {
      const isFault = ['error', 'warning'].includes(line.type()) && !/GPU stall|WebGL/.test(line.text());
      if (isFault) this.faults.push(line.text());
    });
  }

  /** Clicks nodes by name, member or whole text, each as soon as it can be reached. */
  async tap(...names: string[]): Promise<void> {
    for (const name of names) {
      await this.locate(name);
      // Dialogs grow before they stand.
      await this.page.waitForTimeout(PAUSE);
      await this.page.mouse.click(...(await this.locate(name)));
    }
  }

  async type(field: string, text: string): Promise<void> {
    await this.tap(field);
    await this.page.waitForFunction('["INPUT", "TEXTAREA"].includes(document.activeElement.tagName)');
    await this.page.waitForTimeout(PAUSE);
    await this.page.keyboard.type(text);
  }

  see(name: string): Promise<void> {
    return waitFor(this.page, name);
  }

  wait(seconds: number): Promise<void> {
    return this.page.waitForTimeout(seconds * 1000);
  }

  async photo(path: string): Promise<void> {
    await this.page.screenshot({ path });
  }

  private async locate(name: string): Promise<[x: number, y: number]> {
    const find = (wanted: string) => (globalThis as { control?: typeof control }).control?.locate(wanted);
    try {
      return (await (await this.page.waitForFunction(find, name)).jsonValue())!;
    } catch (cause) {
      throw new Error(`"${name}" cannot be reached`, { cause });
    }
  }
}

/** Starts services without saves and a browser. Whoever calls this calls `close` at the end. */
export async function play({ as, at, phone, ...options }: PlayOptions = {}): Promise<Play> {
  const guests = `novice:${PASSWORD},master:${PASSWORD}`;
  const server = await startServer({ port: 0, guests, ...(at && { startAt: serverTime(at) }), ...options });
  const browser = await openBrowser();
  const page = await browser.newPage({
    viewport: phone ? { width: 390, height: 844 } : { width: 640, height: 1136 },
  });
  // Functions that are sent into the page keep the mark of the tool that compiled them.
  await page.addInitScript('globalThis.__name = (one) => one');
  const game = new Play(page, server.services, async () => {
    await browser.close();
    await server.close();
  });
  await page.goto(`http://localhost:${server.port}/?debug=1`);
  if (!as) return game;
  await game.type('m_txt_Account', as);
  await game.type('m_txt_Password', PASSWORD);
  await game.tap('Login', 'EnterGame');
  await game.see('m_txt_Gold');
  return game;
}

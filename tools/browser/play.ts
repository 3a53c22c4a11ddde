import type { Page } from 'playwright-core';
import { serverTime } from '../../server/services/serverDay';
import type { Services } from '../../server/services/startServices';
import { type ServerOptions, startServer } from '../../server/start';
import type { control } from '../../src/platform/control';
import { enterGame } from './enterGame';
import { openBrowser } from './openBrowser';
import { PAUSE, preparePage, waitFor } from './page';

const PASSWORD = 'moonlight';
const DRAW_EVERY = 2000;
/** Whoever writes a script wants to hear of a wrong name soon. */
const SECONDS = 60;
/** A picture is asked for by one drawing, arrives for the next, and fades in. */
const DRAWINGS_OF_A_PHOTO = 3;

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
    readonly address: string,
    readonly close: () => Promise<void>,
  ) {
    page.on('pageerror', (error) => this.faults.push(error.stack ?? error.message));
    page.on('console', (line) => {
      const isFault = ['error', 'warning'].includes(line.type()) && !/GPU stall|WebGL/.test(line.text());
      if (isFault) this.faults.push(line.text());
    });
  }

  /** Opens a browser on a game that is served already, by `npm start` for instance. */
  static async open(address: string, phone = false): Promise<Play> {
    const browser = await openBrowser();
    const page = await browser.newPage({
      viewport: phone ? { width: 390, height: 844 } : { width: 640, height: 1136 },
    });
    await preparePage(page, DRAW_EVERY);
    const game = new Play(page, address, () => browser.close());
    await page.goto(`${address}?debug=1`);
    return game;
  }

  async logIn(name: string, password = PASSWORD): Promise<void> {
    await this.type('m_txt_Account', name);
    await this.type('m_txt_Password', password);
    await this.tap('Login');
    await this.see('EnterGame');
    await enterGame(this.page, SECONDS);
  }

  /** Another player of the same game, in a browser of his own that must be closed too. */
  async join(name: string, password = PASSWORD): Promise<Play> {
    const other = await Play.open(this.address);
    await other.logIn(name, password);
    return other;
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

  see(name: string, seconds = SECONDS): Promise<void> {
    return waitFor(this.page, name, seconds);
  }

  wait(seconds: number): Promise<void> {
    return this.page.waitForTimeout(seconds * 1000);
  }

  async photo(path: string): Promise<void> {
    for (let i = 0; i < DRAWINGS_OF_A_PHOTO; i++) {
      if (i > 0) await this.page.waitForTimeout(200);
      await this.page.evaluate('control.draw()');
    }
    await this.page.screenshot({ path });
  }

  /** 0 draws every frame, for watching a motion. */
  async drawEvery(ms: number): Promise<void> {
    await this.page.evaluate(`control.drawEvery(${ms})`);
  }

  private async locate(name: string): Promise<[x: number, y: number]> {
    const find = (wanted: string) => (globalThis as { control?: typeof control }).control?.locate(wanted);
    try {
      return (await (await this.page.waitForFunction(find, name, { timeout: SECONDS * 1000 })).jsonValue())!;
    } catch (cause) {
      throw new Error(`"${name}" cannot be reached`, { cause });
    }
  }
}

/** Starts services without saves and a browser. Whoever calls this calls `close` at the end. */
export async function play({ as, at, phone, ...options }: PlayOptions = {}): Promise<
  Play & { services: Services }
> {
  const guests = `novice:${PASSWORD},master:${PASSWORD}`;
  const server = await startServer({ port: 0, guests, ...(at && { startAt: serverTime(at) }), ...options });
  const game = await Play.open(`http://localhost:${server.port}/`, phone);
  const closeBrowser = game.close;
  if (as) await game.logIn(as);
  return Object.assign(game, {
    services: server.services,
    async close() {
      await closeBrowser();
      await server.close();
    },
  });
}

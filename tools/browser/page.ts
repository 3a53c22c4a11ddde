import type { Page } from 'playwright-core';
import type { control, ShownNode } from '../../src/platform/control';

type Debugged = { control?: typeof control };

/** Taps that follow at once count as one, and dialogs grow before they stand. */
export const PAUSE = 400;

/** Only ends what hangs, so it is far beyond what any step takes on a slow and busy machine. */
export const PATIENCE = 10 * 60_000;

/** Waits until a node with this name, member or text shows. */
export async function waitFor(page: Page, what: string, seconds = PATIENCE / 1000): Promise<void> {
  const shows = (wanted: string): boolean => {
    const holds = (node: ShownNode): boolean =>
      [node.name, node.member, node.text].includes(wanted) || node.children.some(holds);
    const game = (globalThis as Debugged).control;
    return game !== undefined && holds(game.tree());
  };
  await page
    .waitForFunction(shows, what, { timeout: seconds * 1000, polling: 100 })
    .catch((cause: unknown) => {
      throw new Error(`"${what}" does not show`, { cause });
    });
}

/** Taps a node as soon as nothing lies over it: the waiting indicator would swallow the tap. */
export async function press(page: Page, name: string): Promise<void> {
  await waitFor(page, name);
  const tapIfOpen = ([wanted, pause]: readonly [string, number]) => {
    const game = (globalThis as Debugged).control!;
    if (!game.locate(wanted)) return undefined;
    // The page's own frames may come late.
    game.advance(pause);
    return game.locate(wanted) && game.tapNode(wanted);
  };
  await page.waitForFunction(tapIfOpen, [name, PAUSE] as const, { polling: 100 }).catch((cause: unknown) => {
    throw new Error(`"${name}" cannot be reached`, { cause });
  });
}

/** Waits until no file is on its way. */
export async function waitForFiles(page: Page): Promise<void> {
  await page.waitForFunction(() => (globalThis as Debugged).control!.loading() === 0);
}

/** The game's pages draw this seldom from now on, but go on at full speed. */
export async function preparePage(page: Page, drawEvery: number): Promise<void> {
  page.context().setDefaultTimeout(PATIENCE);
  await page.addInitScript(`
    // Functions that are sent into the page keep the mark of the tool that compiled them.
    globalThis.__name = (one) => one;
    const waiting = setInterval(() => {
      if (!globalThis.control) return;
      control.drawEvery(${drawEvery});
      clearInterval(waiting);
    }, 50);
  `);
}

import type { Page } from 'playwright-core';
import type { control, ShownNode } from '../../src/platform/control';

type Debugged = { control?: typeof control };

/** Taps that follow at once count as one. */
export const PAUSE = 400;

/** Waits until a node with this name, member or text shows. */
export async function waitFor(page: Page, what: string, seconds = 60): Promise<void> {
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
  await page.waitForTimeout(PAUSE);
  const tapIfOpen = (wanted: string) => {
    const game = (globalThis as Debugged).control!;
    return game.locate(wanted) && game.tapNode(wanted);
  };
  await page.waitForFunction(tapIfOpen, name, { polling: 100 }).catch((cause: unknown) => {
    throw new Error(`"${name}" cannot be reached`, { cause });
  });
}

/** The game's pages draw this seldom from now on, but go on at full speed. */
export async function preparePage(page: Page, drawEvery: number): Promise<void> {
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

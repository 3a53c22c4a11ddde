import type { Page } from 'playwright-core';
import type { ShownNode } from '../../src/platform/control';

interface Debugged {
  control: { tree(): ShownNode; tapNode(name: string): string };
}

/** Waits until a node with this name, member or text shows. */
export async function waitFor(page: Page, what: string, seconds = 30): Promise<void> {
  await page.waitForFunction(
    (wanted) => {
      const shows = (node: ShownNode): boolean =>
        [node.name, node.member, node.text].includes(wanted) || node.children.some(shows);
      const { control } = globalThis as unknown as Partial<Debugged>;
      return control !== undefined && shows(control.tree());
    },
    what,
    { timeout: seconds * 1000, polling: 100 },
  );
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

export const tap = (page: Page, name: string): Promise<string> =>
  page.evaluate((node) => (globalThis as unknown as Debugged).control.tapNode(node), name);

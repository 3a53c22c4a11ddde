import type { Page } from 'playwright-core';
import type { Game } from '../../src/core/app/Game';
import type { control, ShownNode } from '../../src/platform/control';
import { HOUR } from '../../src/rules/time/serverDays';
import { PATIENCE, press, waitFor } from './page';
import { register } from './register';

/** Goes on until the tutorial points at something, and tells what it says. */
export async function nextHint(page: Page): Promise<string> {
  const hint = await page.waitForFunction(
    () => {
      const game = (globalThis as unknown as { control: typeof control }).control;
      const find = (node: ShownNode, fits: (one: ShownNode) => boolean): ShownNode | undefined => {
        if (fits(node)) return node;
        for (const child of node.children) {
          const found = find(child, fits);
          if (found) return found;
        }
        return undefined;
      };
      game.advance(100, 50);
      const tree = game.tree();
      if (!tree.children.some(({ name }) => name === '__guide_mask')) return undefined;
      const words = find(tree, ({ member }) => member === 'm_txt_Info1' || member === 'm_txt_Talk');
      return words?.text;
    },
    undefined,
    // With the page's own frames: drawings that are asked for faster than they are made pile up, and the page hangs.
    { polling: 'raf' },
  );
  return (await hint.jsonValue())!;
}

/** Lets the game run ahead of its services without taking them for dead. */
export const bePatient = (page: Page): Promise<void> =>
  page.evaluate((ms) => (globalThis as unknown as { game: Game }).game.setNetTimeoutDuration(ms), HOUR);

/** Taps into the circle, and waits until the tutorial has understood. */
export const follow = (page: Page): Promise<string> =>
  page.evaluate(() => {
    const game = (globalThis as unknown as { control: typeof control }).control;
    const circle = game
      .tree()
      .children.flatMap(({ children }) => children)
      .find(({ skin, member }) => !member && /touch_(circle|corners)/.test(skin ?? ''));
    return circle ? game.tap(circle.x + circle.width / 2, circle.y + circle.height / 2) : '';
  });

/** A newcomer does what he is told, until the game is his. */
export async function tutorial(page: Page, address: string): Promise<void> {
  await register(page, address, 'newcomer');
  await bePatient(page);
  const heard = new Set<string>();
  let end = 0;
  for (let hint = '', tapped = ''; !hint.includes('收下它') || tapped !== 'm_btn_Accept';) {
    hint = await nextHint(page);
    if (!heard.has(hint)) end = Date.now() + PATIENCE;
    else if (Date.now() > end) throw new Error(`the tutorial stands still at "${hint}"`);
    heard.add(hint);
    tapped = await follow(page);
  }
  // Accepting the entrust opens the list of its tasks; the chat is open from now on.
  await waitFor(page, 'm_list_Task');
  await press(page, 'Back');
  await waitFor(page, 'm_grp_ErgentTask');
  await press(page, 'Chat');
  await waitFor(page, 'm_btn_Barrage');
}

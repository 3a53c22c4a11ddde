import type { Page } from 'playwright-core';
import type { control, ShownNode } from '../../src/platform/control';
import { hidePage, keepMusic } from './hiddenPage';
import { logIn, VETERAN } from './logIn';
import { press, waitFor } from './page';

/** Buttons beside the fight, the titles of their screens, and a text that comes with the player's own things. */
const SCREENS: readonly [button: string, title: string, own: string][] = [
  ['Role', '角色', 'm_txt_Des2'],
  ['Make', '锻造', 'm_txt_CurPro'],
  ['Bag', '背包', 'm_txt_Des3'],
  ['Task', '任务', 'm_txt_TaskTitle'],
  ['Email', '邮件', 'm_txt_Time'],
];

/** Waits until a member of a screen shows a text like this. */
async function waitForText(page: Page, member: string, pattern = '.'): Promise<void> {
  await page.waitForFunction(
    ([wanted, like]) => {
      const shows = (node: ShownNode): boolean =>
        (node.member === wanted && new RegExp(like).test(node.text ?? '')) || node.children.some(shows);
      return shows((globalThis as unknown as { control: typeof control }).control.tree());
    },
    [member, pattern],
  );
}

/**
 * Somebody who has played before logs in, hides the page for a moment, sees a wave won, and looks into the screens
 * around the fight.
 */
export async function mainRoad(page: Page, address: string): Promise<void> {
  await keepMusic(page);
  await logIn(page, address, VETERAN);
  await hidePage(page);
  // Waves won of waves before the boss.
  await waitForText(page, 'm_txt_WinPro', '^[1-9]');
  for (const [button, title, own] of SCREENS) {
    await press(page, button);
    await waitForText(page, 'm_txt_Title', title);
    await waitForText(page, own);
    await press(page, 'Back');
    await waitFor(page, 'm_txt_WinPro');
  }
}

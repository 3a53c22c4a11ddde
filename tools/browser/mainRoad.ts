import type { Page } from 'playwright-core';
import type { control, ShownNode } from '../../src/platform/control';
import { tap, waitFor } from './page';

/** A player for whom everything is open; the services make it at their start. */
export const VETERAN = { name: 'veteran', password: 'moonlight' };

/** Buttons beside the fight, the titles of their screens, and a text that comes with the player's own things. */
const SCREENS: readonly [button: string, title: string, own: string][] = [
  ['Role', '角色', 'm_txt_Des2'],
  ['Make', '锻造', 'm_txt_CurPro'],
  ['Bag', '背包', 'm_txt_Des3'],
  ['Task', '任务', 'm_txt_TaskTitle'],
  ['Email', '邮件', 'm_txt_Time'],
];

/** Taps that follow at once count as one. */
const PAUSE = 400;
const PATIENCE = 60_000;

async function press(page: Page, name: string): Promise<void> {
  await waitFor(page, name);
  await page.waitForTimeout(PAUSE);
  await tap(page, name);
}

/** Waits until a member of a screen shows a text like this. */
async function waitForText(page: Page, member: string, pattern = '.'): Promise<void> {
  await page.waitForFunction(
    ([wanted, like]) => {
      const shows = (node: ShownNode): boolean =>
        (node.member === wanted && new RegExp(like).test(node.text ?? '')) || node.children.some(shows);
      return shows((globalThis as unknown as { control: typeof control }).control.tree());
    },
    [member, pattern],
    { timeout: PATIENCE },
  );
}

/** Somebody who has played before logs in, sees a wave won, and looks into the screens around the fight. */
export async function mainRoad(page: Page, address: string): Promise<void> {
  await page.goto(`${address}?debug=1`);
  await press(page, 'm_txt_Account');
  await page.keyboard.type(VETERAN.name);
  await press(page, 'm_txt_Password');
  await page.keyboard.type(VETERAN.password);
  await press(page, 'Login');
  await press(page, 'EnterGame');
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

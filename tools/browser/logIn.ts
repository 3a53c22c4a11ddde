import type { Page } from 'playwright-core';
import { enterGame } from './enterGame';
import { press, waitFor } from './page';

/** The services make these two at their start: one has just finished the tutorial, for one everything is open. */
export const NOVICE = { name: 'novice', password: 'moonlight' };
export const VETERAN = { name: 'veteran', password: 'moonlight' };

/** Somebody who has played before enters the field. */
export async function logIn(page: Page, address: string, { name, password }: typeof NOVICE): Promise<void> {
  await page.goto(`${address}?debug=1`);
  await press(page, 'm_txt_Account');
  await page.keyboard.type(name);
  await press(page, 'm_txt_Password');
  await page.keyboard.type(password);
  await press(page, 'Login');
  await enterGame(page);
  await waitFor(page, 'm_txt_WinPro');
}

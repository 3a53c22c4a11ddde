import type { Page } from 'playwright-core';
import { tap, waitFor } from './page';

const FIELDS = ['m_txt_NewAccount', 'm_txt_NewPassword', 'm_txt_ConfimPassword'];
/** Taps that follow at once count as one. */
export const PAUSE = 400;

/** A newcomer makes an account, whose password is its name, and enters the game. */
export async function register(page: Page, address: string, account: string): Promise<void> {
  const press = async (name: string): Promise<void> => {
    await waitFor(page, name);
    await page.waitForTimeout(PAUSE);
    await tap(page, name);
  };
  await page.goto(`${address}?debug=1`);
  await press('Register');
  for (const field of FIELDS) {
    await press(field);
    await page.keyboard.type(account);
  }
  await press('Sure');
  await press('EnterGame');
  await waitFor(page, 'm_txt_Gold');
}

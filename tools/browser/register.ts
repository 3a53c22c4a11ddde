import type { Page } from 'playwright-core';
import { enterGame } from './enterGame';
import { press } from './page';

const FIELDS = ['m_txt_NewAccount', 'm_txt_NewPassword', 'm_txt_ConfimPassword'];

/** A newcomer makes an account, whose password is its name, and enters the game. */
export async function register(page: Page, address: string, account: string): Promise<void> {
  await page.goto(`${address}?debug=1`);
  await press(page, 'Register');
  for (const field of FIELDS) {
    await press(page, field);
    await page.keyboard.type(account);
  }
  await press(page, 'Sure');
  await enterGame(page);
}

import type { Page } from 'playwright-core';
import { tap, waitFor } from './page';

const FIELDS = ['m_txt_NewAccount', 'm_txt_NewPassword', 'm_txt_ConfimPassword'];
/** What a newcomer owns. */
const FIRST_GOLD = '1000';
const PATIENCE = 60_000;
/** Taps that follow at once count as one. */
const PAUSE = 400;

/** A newcomer registers, enters the game, and sees the heroes bring home the first loot. */
export async function firstWave(page: Page, address: string): Promise<void> {
  const press = async (name: string): Promise<void> => {
    await waitFor(page, name);
    await page.waitForTimeout(PAUSE);
    await tap(page, name);
  };
  await page.goto(`${address}?debug=1`);
  await press('Register');
  for (const field of FIELDS) {
    await press(field);
    await page.keyboard.type('moonrise');
  }
  await press('Sure');
  await press('EnterGame');
  await waitFor(page, 'm_txt_Gold');
  await waitFor(page, FIRST_GOLD);
  await page.waitForFunction(
    (gold) =>
      !JSON.stringify((globalThis as { control?: { tree(): object } }).control!.tree()).includes(gold),
    `"text":"${FIRST_GOLD}"`,
    { timeout: PATIENCE },
  );
}

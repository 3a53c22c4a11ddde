import type { Page } from 'playwright-core';
import { waitFor } from './page';
import { register } from './register';

/** What a newcomer owns. */
const FIRST_GOLD = '1000';
const PATIENCE = 60_000;

/** A newcomer registers, enters the game, and sees the heroes bring home the first loot. */
export async function firstWave(page: Page, address: string): Promise<void> {
  await register(page, address, 'moonrise');
  await waitFor(page, FIRST_GOLD);
  await page.waitForFunction(
    (gold) =>
      !JSON.stringify((globalThis as { control?: { tree(): object } }).control!.tree()).includes(gold),
    `"text":"${FIRST_GOLD}"`,
    { timeout: PATIENCE },
  );
}

import type { Page } from 'playwright-core';
import { waitFor } from './page';
import { register } from './register';

/** What a newcomer owns. */
const FIRST_GOLD = '1000';

const NOTE_OFFERS = `
  navigator.credentials.store = async ({ id, password }) => {
    globalThis.offered = id + ' ' + password;
  };
`;

/**
 * A newcomer registers and enters the game; the browser is offered to remember him, and the heroes bring home the first
 * loot.
 */
export async function firstWave(page: Page, address: string): Promise<void> {
  await page.addInitScript(NOTE_OFFERS);
  await register(page, address, 'moonrise');
  const offered = await page.evaluate('globalThis.offered');
  if (offered !== 'moonrise moonrise')
    throw new Error(`the password manager was offered "${String(offered)}"`);
  await waitFor(page, FIRST_GOLD);
  await page.waitForFunction(
    (gold) =>
      !JSON.stringify((globalThis as { control?: { tree(): object } }).control!.tree()).includes(gold),
    `"text":"${FIRST_GOLD}"`,
  );
}

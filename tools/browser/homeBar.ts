import type { Page } from 'playwright-core';

const HEIGHT = 34;

/** The game leaves free what a phone keeps for itself at the lower edge. */
export async function homeBar(page: Page, address: string): Promise<void> {
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom: HEIGHT } });
  await page.goto(address);
  await page.waitForSelector('canvas');
  await page.waitForFunction(
    (height) => innerHeight - document.querySelector('canvas')!.getBoundingClientRect().bottom === height,
    HEIGHT,
  );
}

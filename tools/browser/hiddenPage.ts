import type { Page } from 'playwright-core';

/** Music plays in an element that is no part of the page's tree. */
const KEEP_MUSIC = `
  globalThis.Audio = class extends Audio {
    constructor() {
      super();
      globalThis.music = this;
    }
  };
`;

export async function keepMusic(page: Page): Promise<void> {
  await page.addInitScript(KEEP_MUSIC);
}

/** The music stops while the page is hidden, and goes on by itself. */
export async function hidePage(page: Page): Promise<void> {
  await page.waitForFunction('!music.paused');
  for (const hidden of [true, false]) {
    const isSilent = await page.evaluate(`
      Object.defineProperty(document, 'hidden', { value: ${hidden}, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
      music.paused;
    `);
    if (isSilent !== hidden) throw new Error(`the music follows no page with "hidden" ${hidden}`);
  }
}

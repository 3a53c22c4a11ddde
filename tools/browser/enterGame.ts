import type { Page } from 'playwright-core';
import type { control } from '../../src/platform/control';
import { PATIENCE, PAUSE } from './page';

/**
 * Taps the start button until the menus of the game show. A busy machine may take longer to let a player in than the
 * start scene waits, which then has its button back.
 */
export async function enterGame(page: Page, seconds = PATIENCE / 1000): Promise<void> {
  const tapUntilInside = (pause: number): boolean => {
    const game = (globalThis as unknown as { control: typeof control }).control;
    if (game.nodes().some(({ member }) => member === 'm_txt_Gold')) return true;
    // A tap on a disabled button would reach the ground below it.
    const isOpen = (): boolean =>
      game.nodes().some(({ name, disabled }) => name === 'EnterGame' && !disabled) &&
      game.locate('EnterGame') !== undefined;
    if (!isOpen()) return false;
    // What the last tap has begun covers the button by then.
    game.advance(pause);
    if (isOpen()) game.tapNode('EnterGame');
    return false;
  };
  await page
    .waitForFunction(tapUntilInside, PAUSE, { timeout: seconds * 1000, polling: 100 })
    .catch((cause: unknown) => {
      throw new Error('the start scene lets nobody into the game', { cause });
    });
}

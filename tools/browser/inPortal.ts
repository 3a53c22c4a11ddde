import type { Frame, Page } from 'playwright-core';
import type { control } from '../../src/platform/control';

/** The portal is another site than the game. */
const portal = (address: string): string => `
  <iframe src="${address}?debug=1" width="600" height="800"></iframe>
  <div style="height: 5000px"></div>
`;

/** Seconds, as the page itself counts them: a busy machine only makes them longer. */
const MOST_BEATS = 20;

/** Whether the game's time passes though the browser gives the page no frames. */
function passesWithoutFrames(game: Frame): Promise<boolean> {
  return game.evaluate((most) => {
    const { now } = (globalThis as unknown as { control: typeof control }).control;
    let frames = 0;
    const count = (): void => {
      frames++;
      requestAnimationFrame(count);
    };
    requestAnimationFrame(count);
    return new Promise((done) => {
      let last = now();
      let beats = 0;
      const look = (): void => {
        const passes = frames === 0 && now() > last;
        if (passes || ++beats === most) {
          clearInterval(timer);
          done(passes);
        }
        frames = 0;
        last = now();
      };
      const timer = setInterval(look, 1000);
    });
  }, MOST_BEATS);
}

/** In a frame of another site's page the game goes on while it is scrolled out of view, and when it is back. */
export async function inPortal(page: Page, address: string): Promise<void> {
  await page.setContent(portal(address));
  const game = (await (await page.waitForSelector('iframe')).contentFrame())!;
  await game.waitForFunction('globalThis.control?.now() > 0');
  await page.evaluate('scrollTo(0, 3000)');
  if (!(await passesWithoutFrames(game))) throw new Error('out of view the game stands still');
  const left = await game.evaluate<number>('control.now()');
  await page.evaluate('scrollTo(0, 0)');
  // This looks with each frame that the page gets.
  await game.waitForFunction(`control.now() > ${left}`);
}

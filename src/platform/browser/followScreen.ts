import { clock } from '../clock/Clock';
import { stage } from '../stage/Stage';

/** Height of the strip at the lower edge that a phone keeps for itself; the page's style tells it. */
const homeBar = (): number =>
  parseFloat(getComputedStyle(document.documentElement).getPropertyValue('--home-bar')) || 0;

/** Keeps the stage fitted to the window, now and whenever it changes. */
export function followScreen(): void {
  const fit = (): void => stage.setScreen(innerWidth, innerHeight - homeBar(), devicePixelRatio);
  fit();
  stage.display = matchMedia('(pointer: coarse)').matches ? 'phone' : 'desktop';
  addEventListener('resize', () => clock.post(fit));
  // A window that moves to a sharper display may keep its size, and then no event tells.
  clock.timers.loop(1000, undefined, () => {
    if (devicePixelRatio !== stage.pixelRatio) fit();
  });
}

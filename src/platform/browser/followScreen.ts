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
  clock.timers.loop(1000, undefined, () => {
    // A window that moves to a sharper display may keep its size, and then no event tells.
    if (devicePixelRatio !== stage.pixelRatio) fit();
    // Where a player has zoomed in, some browsers measure only what he sees.
    if (visualViewport?.scale !== 1) return;
    // Phones may tell of a turn before the window has its new size.
    if (innerWidth * devicePixelRatio !== stage.screenWidth) fit();
    // They move the page up for the keyboard, and may leave it there, where nobody can scroll it back.
    if (scrollY > 0 && document.activeElement === document.body) scrollTo(0, 0);
  });
}

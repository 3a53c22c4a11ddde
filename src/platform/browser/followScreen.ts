import { clock } from '../clock/Clock';
import { stage } from '../stage/Stage';

/** Keeps the stage fitted to the window, now and whenever it changes. */
export function followScreen(): void {
  const fit = (): void => stage.setScreen(innerWidth, innerHeight, devicePixelRatio);
  fit();
  stage.display = matchMedia('(pointer: coarse)').matches ? 'phone' : 'desktop';
  addEventListener('resize', () => clock.post(fit));
}

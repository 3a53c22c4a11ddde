import { clock } from '../../platform/clock/Clock';
import type { Animation } from './Animation';

const PAUSE = 3000;

function play(this: Animation): void {
  this.play(0, false);
}

function wait(this: Animation): void {
  clock.timers.once(PAUSE, this, play);
}

/** Plays an animation again and again, with a pause after each time. */
export function replay(animation: Animation): void {
  stopReplay(animation);
  animation.visible = true;
  animation.on('complete', animation, wait);
  play.call(animation);
}

/** Ends it at once, and hides the animation. */
export function stopReplay(animation: Animation): void {
  animation.stop();
  animation.visible = false;
  animation.off('complete', animation, wait);
  clock.timers.clear(animation, play);
}

/*
 * Shows an animation for a single run and hides it again before telling the caller.
 */
import type { Animation } from './Animation';

/** Plays an animation of a screen once. */
export function playAniAndHide(animation: Animation, callback?: () => void, target?: unknown): void {
  animation.visible = true;
  animation.alpha = 1;
  // `once` keeps a later run from calling this callback again.
  animation.once('complete', target, () => {
    animation.stop();
    animation.visible = false;
    callback?.call(target);
  });
  animation.play(1, false);
}

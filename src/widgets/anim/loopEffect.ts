import { Animation } from './Animation';

/** Lets an animation of a screen show another effect, again and again, around its own place. */
export function loopEffect(animation: Animation, url: string): void {
  if (animation.url !== url) animation.loadAtlas(url, (atlas) => atlas && animation.setPivot(atlas));
  animation.play();
}

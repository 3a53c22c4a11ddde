import type { FrameAnimation } from '../../platform/controls/FrameAnimation';

/** Lets an animation of a screen show an effect again and again; one that it shows already goes on. */
export function loopEffect(animation: FrameAnimation, url: string): void {
  if (animation.source !== url) animation.source = url;
  animation.play();
}

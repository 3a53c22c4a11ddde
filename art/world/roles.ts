import { heroFrame, styleOf } from '../figure/hero';
import type { Look } from '../figure/looks';
import { type Action, FRAMES, momentOf, poseAt } from '../figure/poses';
import type { Animation } from './atlas';
import { FIGURE_DENSITY, castShadow, figureView } from './figures';

export function heroAnimation(
  look: Look,
  action: Action,
  direction: number,
  density = FIGURE_DENSITY,
): Animation {
  const view = figureView(46, [138, 38, 104], 22, density);
  const frames = Array.from({ length: FRAMES[action] }, (_, number) => {
    const frame = momentOf(action, number, styleOf(look));
    const drawn = heroFrame(look, action, frame, direction, view);
    const { forward, rise } = poseAt(action, frame, styleOf(look));
    castShadow(drawn, view, direction, 25 * (1 - Math.max(0, rise) * 1.2), forward * 0.8);
    return drawn;
  });
  return { density, frames };
}

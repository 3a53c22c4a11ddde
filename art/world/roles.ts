import { heroFrame, styleOf } from '../figure/hero';
import type { Look } from '../figure/looks';
import { type Action, FRAMES, poseAt } from '../figure/poses';
import type { Animation } from './atlas';
import { FIGURE_DENSITY, castShadow, figureView } from './figures';

const VIEW = figureView(46, [138, 38, 104], 22);

export function heroAnimation(look: Look, action: Action, direction: number): Animation {
  const frames = Array.from({ length: FRAMES[action] }, (_, frame) => {
    const drawn = heroFrame(look, action, frame, direction, VIEW);
    const { forward, rise } = poseAt(action, frame, styleOf(look));
    castShadow(drawn, VIEW, direction, 25 * (1 - Math.max(0, rise) * 1.2), forward * 0.8);
    return drawn;
  });
  return { density: FIGURE_DENSITY, frames };
}

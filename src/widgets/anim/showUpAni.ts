import type { StageNode } from '../../platform/node/StageNode';
import { Layer, stage } from '../../platform/stage/Stage';
import { ResType } from '../../defs/consts/resources';
import { getResPath } from '../../defs/util/resPath';
import { Effect } from './Effect';

/** Effects by kind of success. */
const EFFECTS = { 1: 43, 2: 35, 3: 36, 4: 37, 5: 34 } as const;

const INTERVAL = 100;

/** Fires the effect of something that succeeded: an upgrade, a forging, a star. */
export function showUpAni(
  kind: keyof typeof EFFECTS,
  [x, y]: readonly [x: number, y: number],
  parent: StageNode = stage,
): void {
  const effect = Effect.get(getResPath(ResType.rt_effect, EFFECTS[kind]));
  effect.alpha = 1;
  effect.scaleX = 1;
  effect.interval = INTERVAL;
  effect.zOrder = Layer.guide;
  effect.visible = true;
  effect.moveTo(x, y);
  parent.add(effect);
  effect.play(1, false);
}

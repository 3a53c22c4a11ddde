import type { StageNode } from '../../platform/node/StageNode';
import { Layer, stage } from '../../platform/stage/Stage';
import { ResType } from '../../defs/consts/resources';
import { getResPath } from '../../defs/util/resPath';
import { Effect } from './Effect';

const INTERVAL = 100;

/**
 * Plays an effect once, with its middle at a point, or at a height above it and to its left. Above all screens it ends
 * with the next press, which may open something that it would cover.
 */
export function playEffect(
  id: number,
  [x, y]: readonly [x: number, y: number],
  scale = 1,
  parent: StageNode = stage,
  {
    isAdded = false,
    height = 0,
    aside = 0,
    done,
  }: { isAdded?: boolean; height?: number; aside?: number; done?: () => void } = {},
): void {
  const effect = Effect.get(getResPath(ResType.rt_effect, id), true);
  effect.once('complete', effect, () => {
    effect.close();
    done?.();
  });
  if (parent === stage) stage.on('press', effect, effect.close);
  effect.alpha = 1;
  effect.blendMode = isAdded ? 'lighter' : '';
  effect.scale = scale;
  effect.interval = INTERVAL;
  effect.zOrder = Layer.guide;
  effect.visible = true;
  effect.moveTo(x, y);
  effect.raise(height / scale, aside / scale);
  parent.add(effect);
  effect.play(1, false);
}

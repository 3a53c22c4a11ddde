import { remember } from '../../../platform/remember';
import { ResFolder, ResExt, ResType } from '../../../defs/consts/resources';
import { effectDoRotation, effectHasAspect } from '../../../defs/consts/world';
import { Direction } from '../../../defs/enums/world';
import { getResPath } from '../../../defs/util/resPath';
import type { StageNode } from '../../../platform/node/StageNode';
import { AnimationWrapper } from '../../../widgets/anim/AnimationWrapper';
import { Effect } from '../../../widgets/anim/Effect';
import { battlefield } from '../battlefield';
import { giveBearer } from './bearers';

/** The most of what stays on somebody, who must show through. */
const LASTING = 0.5;

export interface EffectOptions {
  id: number;
  x?: number;
  y?: number;
  /** Picks the picture and mirrors it; effects of screens have none. */
  aspect?: Direction | undefined;
  /** Until somebody closes it. */
  loop?: boolean;
  /** The map without one. */
  parent?: StageNode | undefined;
  scale?: number;
  isMedal?: boolean;
  /** Milliseconds per frame. */
  interval?: number;
  /** The pivot as a share of the first frame. */
  pix?: number;
  piy?: number;
  /** Where the role looks that causes the effect. */
  roleAspect?: Direction | undefined;
  /** Less than 1 for what is not to catch the eye. */
  strength?: number;
  /** Its `zOrder`, unless it is drawn over the roles. */
  depth?: number | undefined;
  /** With whom it moves, though it lies on the map. */
  bearer?: StageNode | undefined;
}

/** Plays an effect on the map or on a parent. */
export function createEffect(options: EffectOptions): Effect {
  const { x = 0, y = 0, scale = 1, interval = 50 } = options;
  return playEffect(options, x, y, scale, interval);
}

/** Plays an effect with other numbers than its options have. */
export function playEffect(
  options: EffectOptions,
  x: number,
  y: number,
  scale: number,
  interval: number,
): Effect {
  const { id, loop = false, roleAspect } = options;
  const aspect = effectHasAspect.includes(id) ? roleAspect : options.aspect;
  const path = options.isMedal ? getResPath(ResType.rt_medalEffect, id) : pathOf(id)(aspect);
  const effect = Effect.get(path, loop, options.pix, options.piy);
  effect.interval = interval;
  effect.blendMode = Effect.isAdded(id) ? 'lighter' : '';
  const isLasting = loop && options.parent instanceof AnimationWrapper;
  effect.alpha = Math.min(isLasting ? LASTING : 1, options.strength ?? 1);
  effect.zOrder = options.depth ?? Effect.ABOVE;
  effect.visible = true;
  effect.scale = scale;
  if (effectDoRotation.includes(id)) effect.rotation = rotationOf(roleAspect ?? Direction.down);
  else if ((aspect ?? 0) >= Direction.up_left) effect.scaleX = -scale;
  effect.play(0, loop);
  place(effect, x, y, options.parent);
  if (options.bearer) giveBearer(effect, options.bearer);
  return effect;
}

const pathOf = remember((id: number) =>
  remember((aspect: Direction | undefined) =>
    getResPath(ResType.rt_effect, id, ResFolder.effect, ResExt.atlas, aspect),
  ),
);

/** Degrees from a picture that looks down. */
function rotationOf(aspect: Direction): number {
  const degrees = (aspect - Direction.down) * 45;
  return aspect < Direction.up_left ? degrees : 180 - degrees;
}

function place(effect: Effect, x: number, y: number, parent?: StageNode): void {
  effect.moveTo(x, y);
  if (parent) hang(effect, x, y, parent);
  else battlefield.map?.addChild(effect);
}

function hang(effect: Effect, x: number, y: number, parent: StageNode): void {
  parent.add(effect);
  if (!(parent instanceof AnimationWrapper)) return;
  // A role's middle is known with its picture. Until then the effect may have gone on to somebody else.
  parent.afterReady(() => {
    if (effect.parent === parent) effect.moveTo(parent.pivotX + x, parent.pivotY + y);
  });
}

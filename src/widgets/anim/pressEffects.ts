/*
 * Gives boxes and pictures the same feedback to a finger: they shrink while pressed and grow back
 * on release. Both classes attach the listeners when they awake, and the declaration adds them to
 * `Parts` under their own names.
 */
import { tween } from '../../platform/clock/Tween';
import { Box } from '../../platform/controls/Box';
import { Picture } from '../../platform/controls/Picture';
import type { StageNode } from '../../platform/node/StageNode';

declare module '../../ui/Parts' {
  interface Parts {
    BoxScaleEffect: BoxScaleEffect;
    ImgScaleEffect: ImgScaleEffect;
  }
}

const PRESSED = 0.9;
const MS = 100;

/** Makes a node shrink under the finger, about its pivot. */
function shrinkWhenPressed(node: StageNode): void {
  const scaleTo = (scale: number) => () => void tween(node, { scaleX: scale, scaleY: scale }, { ms: MS });
  node.on('press', node, scaleTo(PRESSED));
  // Goes to 1 and not to an earlier scale, so a node must rest at 1.
  node.on('release', node, scaleTo(1));
  // Without this, a finger that slides off before lifting would leave the node small.
  node.on('releaseOutside', node, scaleTo(1));
}

export class BoxScaleEffect extends Box {
  override onAwake(): void {
    shrinkWhenPressed(this);
  }
}

export class ImgScaleEffect extends Picture {
  override onAwake(): void {
    shrinkWhenPressed(this);
  }
}

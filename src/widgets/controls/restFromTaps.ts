import { clock } from '../../platform/clock/Clock';
import { pointer } from '../../platform/input/Pointer';
import type { StageNode } from '../../platform/node/StageNode';

/** A finger that was down so lately is still busy with what lay there before. */
const BUSY = 800;
const REST = 1000;
/** By then the second of two quick taps has come, and nobody has read a price yet. */
export const DOUBLE_TAP = 500;

/**
 * In some fights players tap as fast as they can, and some tap twice everywhere: what opens under the finger, or begins
 * to cost something there, lets the last taps pass.
 */
export function restFromTaps(node: StageNode, ms = REST): void {
  const { mouseEnabled } = node;
  // It may rest already.
  if (mouseEnabled === false || clock.now - pointer.pressedAt > BUSY) return;
  node.mouseEnabled = false;
  clock.timers.once(ms, node, () => (node.mouseEnabled = mouseEnabled));
}

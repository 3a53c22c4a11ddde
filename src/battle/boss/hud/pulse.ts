import { Timeline } from '../../../platform/clock/Timeline';
import type { StageNode } from '../../../platform/node/StageNode';

/** Lets a node grow and shrink about its anchor until the timeline is stopped. */
export function pulse(node: StageNode): Timeline {
  node.scale = 1;
  return new Timeline()
    .to(node, { scale: 1.2 }, { ms: 400 })
    .to(node, { scale: 1 }, { ms: 400 })
    .play({ loop: true });
}

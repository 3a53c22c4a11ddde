import type { StageNode } from '../../platform/node/StageNode';
import { stage } from '../../platform/stage/Stage';
import { platform } from './platform';

/** Room beside the design, in its own pixels: all that lies above it, and how much of that a notch may take. */
export interface Room {
  above: number;
  notch: number;
}

export function roomAbove(): Room {
  const { srHeight, screenScale, fitHeight } = platform;
  return srHeight === 0 ? { above: 0, notch: 0 } : { above: srHeight / screenScale, notch: fitHeight };
}

/** By their listeners. Each has his own at the stage, where the order among all who listen counts. */
const followers = new Map<() => void, StageNode>();

/** Whoever is gone would stay in memory with his listener. */
function letGo(): void {
  for (const [fit, node] of followers) {
    if (!node.destroyed) continue;
    stage.off('resize', node, fit);
    followers.delete(fit);
  }
}

/** Lets a node take its place by the room above the design, now and whenever the screen changes. */
export function followFit(node: StageNode, place: (room: Room) => void): void {
  const fit = (): void => {
    if (node.destroyed) letGo();
    else place(roomAbove());
  };
  fit();
  letGo();
  stage.on('resize', node, fit);
  followers.set(fit, node);
}

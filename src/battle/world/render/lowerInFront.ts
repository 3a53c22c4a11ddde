import type { StageNode } from '../../../platform/node/StageNode';
import { drawnY, RoleSprite } from './RoleSprite';

/** Pixels below which nobody changes places. */
const SAME = 2;

/** Of roles with the same depth, draws those that stand lower over the others. */
export function drawLowerInFront(parent: StageNode): void {
  const { children } = parent;
  for (let i = 1; i < children.length; i++) {
    const role = children[i];
    if (!(role instanceof RoleSprite)) continue;
    let place = i;
    for (let j = i - 1; j >= 0 && children[j].zOrder === role.zOrder; j--) {
      const other = children[j];
      if (!(other instanceof RoleSprite)) continue;
      if (drawnY(other) <= drawnY(role) + SAME) break;
      place = j;
    }
    if (place < i) parent.insert(role, place);
  }
}

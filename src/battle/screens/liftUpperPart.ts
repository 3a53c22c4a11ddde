import { followFit } from '../../core/bridge/followFit';
import type { StageNode } from '../../platform/node/StageNode';

/** Pieces that begin above this height belong to the boss's bar, the others to the bottom menu. */
const UPPER_PART = 500;

/**
 * On a tall display, moves the upper pieces up as far as a notch allows, which leaves the middle to the fight. They
 * keep to it when the display is turned.
 */
export function liftUpperPart(screen: StageNode): void {
  const pieces = screen.children.filter(({ y }) => y < UPPER_PART);
  let shift = 0;
  followFit(screen, ({ above, notch }) => {
    const further = notch - above - shift;
    shift += further;
    for (const piece of pieces) {
      if (Number.isNaN(piece.top)) piece.y += further;
      else piece.top += further;
    }
  });
}

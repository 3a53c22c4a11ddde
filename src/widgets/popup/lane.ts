import type { StageNode } from '../../platform/node/StageNode';
import { DESIGN_WIDTH, Layer, stage } from '../../platform/stage/Stage';
import { roomAbove } from '../../core/bridge/followFit';
import { Scene } from '../../core/screen/Scene';

const MARGIN = 8;
/** Upper edges: at the right under the combat power of the field, and over the title of a page. */
const IN_FIELD = { combat: 120, gains: 158 } as const;
const ON_PAGE = { combat: 4, gains: 42 } as const;

/** Shows news of growth where nothing is tapped or changes, under all dialogs. */
export function enterLane(tip: StageNode, row: keyof typeof IN_FIELD): void {
  tip.zOrder = Layer.news;
  tip.mouseEnabled = false;
  if (Scene.isRootView) {
    // On tall screens the header of the field stands higher.
    const { above, notch } = roomAbove();
    tip.moveTo(DESIGN_WIDTH - MARGIN - tip.width, IN_FIELD[row] - (above - notch));
  } else {
    tip.moveTo((DESIGN_WIDTH - tip.width) / 2, ON_PAGE[row]);
  }
  stage.add(tip);
}

import type { StageNode } from '../../platform/node/StageNode';
import { DESIGN_WIDTH, Layer, stage } from '../../platform/stage/Stage';
import { roomAbove } from '../../core/bridge/followFit';
import { Scene } from '../../core/screen/Scene';

const MARGIN = 8;
const ROWS = { combat: 120, gains: 158 } as const;

/** Shows news of growth at the right under the combat power: clear of the fight, and under all dialogs. */
export function enterLane(tip: StageNode, row: keyof typeof ROWS): void {
  const { above, notch } = roomAbove();
  // On tall screens the header of the field stands higher than the title of a page.
  const lift = Scene.isRootView ? above - notch : 0;
  tip.zOrder = Layer.news;
  tip.mouseEnabled = false;
  tip.moveTo(DESIGN_WIDTH - MARGIN - tip.width, ROWS[row] - lift);
  stage.add(tip);
}

import type { StageNode } from '../../platform/node/StageNode';
import { DESIGN_WIDTH, Layer, stage } from '../../platform/stage/Stage';
import { roomAbove } from '../../core/bridge/followFit';
import { Scene } from '../../core/screen/Scene';

const MARGIN = 8;
/** Upper edges: at the right under the combat power of the field, and over the title of a page. */
const IN_FIELD = { combat: 120, gains: 158 } as const;
const ON_PAGE = { combat: 4, gains: 42 } as const;
/** Both rows fit into the sky over the pages of a tall screen, and leave the title free. */
const SKY = 90;

/** Shows news of growth where nothing is tapped or changes, under all dialogs. */
export function enterLane(tip: StageNode, row: keyof typeof IN_FIELD): void {
  tip.zOrder = Layer.news;
  tip.mouseEnabled = false;
  const { above, notch } = roomAbove();
  const sky = above - notch;
  if (Scene.isRootView) {
    // On tall screens the header of the field stands higher.
    tip.moveTo(DESIGN_WIDTH - MARGIN - tip.width, IN_FIELD[row] - sky);
  } else {
    tip.moveTo((DESIGN_WIDTH - tip.width) / 2, ON_PAGE[row] - (sky >= SKY ? SKY : 0));
  }
  stage.add(tip);
}

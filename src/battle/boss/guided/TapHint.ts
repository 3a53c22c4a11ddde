import { Timeline } from '../../../platform/clock/Timeline';
import { Picture } from '../../../platform/controls/Picture';
import { within } from '../../../platform/node/geometry';
import type { StageNode } from '../../../platform/node/StageNode';
import { Layer, stage } from '../../../platform/stage/Stage';
import { guideBubble } from '../../../defs/consts/guideBubble';
import { cornersIn, setCorners } from '../../../widgets/banner/corners';
import { GuideTips } from '../../../widgets/banner/GuideTips';
import { keepClearOf } from '../../world/render/room/panels';

/** Words that find no room right above: how far up and how wide they are. They begin at the right of the corners. */
export interface Aside {
  up: number;
  width: number;
}

const PULSE_MS = 1000;
/** What the words keep off the screen's edges, and off the corners. */
const MARGIN = 6;
const TIP = 14;

/** Breathing corners around something to tap, with some words about it. They go with the first tap. */
export class TapHint {
  private readonly corners = new Picture();
  private readonly words = new GuideTips();
  private readonly pulse: Timeline;

  constructor(over: StageNode, langId: number, tapped: () => void, aside?: Aside) {
    const { corners, words } = this;
    const { x, y } = over.toStage({ x: over.width / 2, y: over.height / 2 });
    setCorners(corners, over);
    corners.anchorX = corners.anchorY = 0.5;
    corners.name = 'TapHint';
    corners.moveTo(x, y);
    corners.zOrder = words.zOrder = Layer.news;
    corners.mouseEnabled = true;
    words.mouseEnabled = false;
    corners.once('click', this, () => {
      this.remove();
      tapped();
    });
    stage.add(corners);
    const right = x + corners.width / 2;
    const top = y - corners.height / 2;
    if (aside) words.width = aside.width;
    const least = aside ? right + MARGIN : MARGIN;
    const px = within(least, x - words.width / 2, stage.width - words.width - MARGIN);
    const py = top - (aside?.up ?? TIP) - guideBubble.foot;
    const reach = aside && { x: right, y: top };
    stage.add(words).dataChanged({ type: 1, langId, px, py, cx: x - px - words.width / 2, reach });
    keepClearOf(words.m_grp_Info1);
    this.pulse = new Timeline()
      .to(corners, cornersIn(over), { ms: PULSE_MS })
      .to(corners, { scaleX: 1, scaleY: 1 }, { ms: PULSE_MS })
      .play({ loop: true });
  }

  remove(): void {
    this.pulse.stop();
    this.corners.destroy();
    this.words.destroy();
  }
}

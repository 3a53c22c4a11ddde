import { Timeline } from '../../../platform/clock/Timeline';
import { Picture } from '../../../platform/controls/Picture';
import { type Point, within } from '../../../platform/node/geometry';
import { Layer, stage } from '../../../platform/stage/Stage';
import { guideBubble } from '../../../defs/consts/guideBubble';
import { GuideTips } from '../../../widgets/banner/GuideTips';
import { keepClearOf } from '../../world/render/room/panels';

const CIRCLE = 'ui_comm0/touch_circle.png';

/** How large the circle is, how far above its middle the words end, and what they leave free at the left. */
export interface HintRoom {
  size: number;
  wordsUp: number;
  least: number;
}
const USUAL: HintRoom = { size: 150, wordsUp: 86, least: 6 };
const PULSE = { ms: 1000, scale: 0.8 };
/** What the circle and its words keep off the screen's right edge. Their arrow follows the circle. */
const MARGIN = 6;

/** A pulsing circle with some words above it. It goes with the first tap. */
export class TapHint {
  private readonly circle = new Picture();
  private readonly words = new GuideTips();
  private readonly pulse: Timeline;

  constructor(over: Readonly<Point>, langId: number, tapped: () => void, room = USUAL) {
    const { circle, words } = this;
    const { ms, scale } = PULSE;
    circle.skin = CIRCLE;
    circle.width = circle.height = room.size;
    circle.anchorX = circle.anchorY = 0.5;
    circle.name = 'TapHint';
    const { y } = over;
    const x = Math.min(over.x, stage.width - room.size / 2 - MARGIN);
    circle.moveTo(x, y);
    circle.zOrder = words.zOrder = Layer.news;
    circle.mouseEnabled = true;
    words.mouseEnabled = false;
    circle.once('click', this, () => {
      this.remove();
      tapped();
    });
    stage.add(circle);
    const px = within(room.least, x - words.width / 2, stage.width - words.width - MARGIN);
    const py = y - room.wordsUp - guideBubble.foot;
    stage.add(words).dataChanged({ type: 1, langId, px, py, cx: x - px - words.width / 2 });
    keepClearOf(words.m_grp_Info1);
    this.pulse = new Timeline()
      .to(circle, { scaleX: scale, scaleY: scale }, { ms })
      .to(circle, { scaleX: 1, scaleY: 1 }, { ms })
      .play({ loop: true });
  }

  remove(): void {
    this.pulse.stop();
    this.circle.destroy();
    this.words.destroy();
  }
}

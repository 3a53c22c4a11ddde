import { Timeline } from '../../../platform/clock/Timeline';
import { Picture } from '../../../platform/controls/Picture';
import type { Point } from '../../../platform/node/geometry';
import { Layer, stage } from '../../../platform/stage/Stage';
import { GuideTips } from '../../../widgets/banner/GuideTips';

export interface Hint {
  langId: number;
  /** For a circle at the edge: where the words stand instead, and their arrow from their middle. */
  aside?: { px: number; cx: number };
}

const CIRCLE = { skin: 'ui_comm0/touch_circle.png', size: 150 };
const PULSE = { ms: 1000, scale: 0.8 };
const WORDS = { left: 110, up: 140 };

/** A pulsing circle with some words above it. It goes with the first tap. */
export class TapHint {
  private readonly circle = new Picture();
  private readonly words = new GuideTips();
  private readonly pulse: Timeline;

  constructor({ x, y }: Readonly<Point>, { langId, aside }: Hint, tapped: () => void) {
    const { circle, words } = this;
    const { ms, scale } = PULSE;
    circle.skin = CIRCLE.skin;
    circle.width = circle.height = CIRCLE.size;
    circle.anchorX = circle.anchorY = 0.5;
    circle.name = 'TapHint';
    circle.moveTo(x, y);
    circle.zOrder = words.zOrder = Layer.news;
    circle.mouseEnabled = true;
    words.mouseEnabled = false;
    circle.once('click', this, () => {
      this.remove();
      tapped();
    });
    stage.add(circle);
    stage.add(words).dataChanged({ type: 1, langId, px: x - WORDS.left, py: y - WORDS.up, ...aside });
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

import { random } from '../../platform/clock/random';
import { Timeline } from '../../platform/clock/Timeline';
import type { StageNode } from '../../platform/node/StageNode';
import type { Animation } from '../anim/Animation';
import { playAniAndHide } from '../anim/playAniAndHide';

export type Place = readonly [x: number, y: number];

export interface CoveredBox {
  /** What moves and takes taps. */
  box: StageNode;
  cover: StageNode;
  /** What lies under the cover. */
  content: StageNode;
  /** Plays when the box is opened. */
  effect: Animation;
}

export interface Deal {
  /** Milliseconds for which the contents show. */
  shownFor: number;
  middle: Place;
  places: readonly Place[];
}

const STEP = 500;
const IN_THE_MIDDLE = 1000;

/** Boxes that show their contents, are covered, gather in the middle and are dealt to places by chance. */
export class ShuffledBoxes {
  private timelines: Timeline[] = [];

  constructor(
    private readonly boxes: readonly CoveredBox[],
    private readonly plan: Deal,
  ) {}

  /** A box takes taps when it has arrived; `arrived` may open it at once. A box keeps its index. */
  deal(arrived: (index: number) => void): void {
    const { shownFor, middle, places } = this.plan;
    const order = random.shuffled(places);
    this.stop();
    this.timelines = this.boxes.map(({ box, cover, content, effect }, index) => {
      const [x, y] = order[index];
      box.mouseEnabled = content.mouseEnabled = effect.visible = false;
      cover.visible = content.visible = true;
      cover.alpha = 0;
      return new Timeline()
        .to(cover, { alpha: 1 }, { ms: STEP, pause: shownFor })
        .label('covered')
        .to(box, { x: middle[0], y: middle[1] }, { ms: STEP })
        .to(box, { x, y }, { ms: STEP, pause: IN_THE_MIDDLE })
        .play({
          passed: () => (content.visible = false),
          done: () => {
            box.mouseEnabled = true;
            arrived(index);
          },
        });
    });
  }

  open(index: number, withEffect = false): void {
    const { box, cover, content, effect } = this.boxes[index];
    box.mouseEnabled = cover.visible = false;
    content.visible = true;
    if (withEffect) playAniAndHide(effect);
  }

  /** Call it when the screen is destroyed. */
  stop(): void {
    for (const timeline of this.timelines) timeline.stop();
  }
}

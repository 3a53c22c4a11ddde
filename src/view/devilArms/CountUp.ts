/*
 * Runs two timelines side by side: one writes 15 texts at 50 ms each and then swells the label and
 * shrinks it back, the other waits out the same 750 ms and then swaps the ground's picture. Both
 * are held in one array, so that stop can end them together and put label and ground back. A new
 * play stops the former run first.
 */
import { Timeline } from '../../platform/clock/Timeline';
import { Label } from '../../platform/controls/Label';
import { Picture } from '../../platform/controls/Picture';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { getResPath } from '../../defs/util/resPath';

const WRITES = 15;
const WRITE_MS = 50;
const BLINKS = ['ti_f4', 'ti_f3', 'ti_f4', 'ti_f3', 'ti_f4', 'ti_f3'];
const BLINK_MS = 150;
const SWELL = { scale: 1.7, ms: 500 };

/** Counts a label to a new value; then the label swells and its ground blinks. Its owner stops it when he ends. */
export class CountUp {
  private running: Timeline[] = [];
  private readonly usualGround: string;

  constructor(
    private readonly label: Label,
    private readonly ground: Picture,
  ) {
    // Blinking overwrites the skin, so the usual one is noted here; the ground must already show
    // it when the counter is made.
    this.usualGround = ground.skin;
  }

  play(from: number, to: number, format: (value: number) => string = String): void {
    this.stop();
    const { label, ground } = this;
    // Rounding up keeps the steps whole, and the writes are held between both ends. From 0 to 20
    // the step is 2, so the tenth write reaches 20 and the rest repeat it. From 20 to 0 it is -1:
    // the fourteenth write shows 6 and the last one jumps to 0.
    const step = Math.ceil((to - from) / WRITES);
    const [least, most] = [Math.min(from, to), Math.max(from, to)];
    const counting = new Timeline();
    for (let i = 1; i <= WRITES; i++) {
      counting
        .wait(WRITE_MS)
        .label(format(i === WRITES ? to : Math.min(most, Math.max(least, from + step * i))));
    }
    const { scale, ms } = SWELL;
    counting.to(label, { scaleX: scale, scaleY: scale }, { ms }).to(label, { scaleX: 1, scaleY: 1 }, { ms });
    const blinking = new Timeline().wait(WRITES * WRITE_MS);
    for (const picture of BLINKS) blinking.label(picture).wait(BLINK_MS);
    this.running = [
      counting.play({ passed: (text) => (label.text = text) }),
      blinking.play({
        passed: (picture) => (ground.skin = getResPath(ResType.rt_commRes, picture, ResFolder.comm2)),
        done: () => (ground.skin = this.usualGround),
      }),
    ];
  }

  stop(): void {
    if (this.running.length === 0) return;
    for (const timeline of this.running.splice(0)) timeline.stop();
    // An owner may stop the counter while it is being destroyed itself. The timelines are ended by
    // then, but a destroyed label must not be written to.
    if (this.label.destroyed) return;
    this.label.scale = 1;
    this.ground.skin = this.usualGround;
  }
}

import { Game } from '../../../core/app/Game';
import { id_c_msgCode } from '../../../defs/tables/rowIds';
import { clock } from '../../../platform/clock/Clock';
import { random } from '../../../platform/clock/random';
import type { Picture } from '../../../platform/controls/Picture';
import type { Good, Goods } from '../../../rules/activity/forms';

const CELLS = 8;
/** Twice round, and onto the first cell. */
const LEAST_STEPS = 17;
const STEP = { ms: 30, slowSteps: 5, slowing: 50 };
const BLINK = { ms: 700, times: 3 };

/** The last cell that shows a prize, or the first when none does. */
export const cellOf = (cells: Goods, [id, count]: Good): number =>
  Math.max(
    0,
    cells.slice(0, CELLS).findLastIndex((cell) => cell[0] === id && cell[1] === count),
  );

/** The light that chases round a turntable. Its button takes no taps until the prize is shown. */
export class Wheel {
  constructor(
    private readonly lights: readonly Picture[],
    private readonly button: Picture,
  ) {}

  get isRunning(): boolean {
    return !this.button.mouseEnabled;
  }

  /** Ends whatever runs, without a prize. */
  rest(): void {
    clock.timers.clearAll(this);
    this.button.mouseEnabled = true;
  }

  /** Chases to a cell, blinks there, and shows the prize. */
  spinTo(cell: number, [id, count]: Good, arrived?: () => void): void {
    this.rest();
    this.button.mouseEnabled = false;
    this.lightFlash(cell + LEAST_STEPS, 0, () => {
      arrived?.();
      this.rest();
      Game.instance.error({ id: id_c_msgCode.showRewards, data: [{ [id]: count }] });
    });
  }

  private lightFlash(steps: number, step: number, done: () => void): void {
    const light = this.lights[step % CELLS];
    const slowness = Math.max(0, step + STEP.slowSteps + 1 - steps);
    light.visible = true;
    clock.timers.once(STEP.ms + (slowness && slowness * STEP.slowing * (1 + random.next())), this, () => {
      if (step === steps - 1) return this.endFlash(light, done);
      light.visible = false;
      this.lightFlash(steps, step + 1, done);
    });
  }

  private endFlash(light: Picture, done: () => void): void {
    for (let blink = 1; blink <= BLINK.times; blink++) {
      clock.timers.once(blink * BLINK.ms, this, () => {
        light.visible = false;
        if (blink === BLINK.times) done();
        else clock.timers.once(BLINK.ms / 2, this, () => (light.visible = true));
      });
    }
  }
}

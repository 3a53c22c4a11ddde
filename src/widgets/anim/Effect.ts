import { takeOut } from '../../platform/lists';
import type { StageNode } from '../../platform/node/StageNode';
import { stage } from '../../platform/stage/Stage';
import { get, restore } from '../../core/base/pool';
import { Animation } from './Animation';

/** Effect ids that add their light to what lies below. */
const lighters: readonly number[] = [7];

/**
 * A pooled animation that shows one effect. Its user places and plays it, and closes it when it loops; a
 * single run closes itself. The pivot, the place and the opacity stay from one use to the next.
 */
export class Effect extends Animation {
  /** The effects in use. */
  static readonly views: Effect[] = [];
  static readonly lighters = lighters;
  /** Depths over and under all roles. */
  static readonly ABOVE = 6;
  static readonly BELOW = -0.5;

  /** With whom it moves, and where he was last. */
  bearer: StageNode | undefined = undefined;
  bearerX = 0;
  bearerY = 0;
  /** What moves it: a flight that must not outlast it, for somebody else uses it next. */
  flight: { end(): void } | undefined = undefined;
  /** A blow that bursts on its bearer. */
  isBurst = false;
  /** A spell that shows larger on another whom it hits. */
  isRepeated = false;
  private raised = 0;
  private aside = 0;

  static isAdded(id: number): boolean {
    return lighters.includes(id);
  }

  /** `pivotX` and `pivotY` are shares of the first frame. */
  static get(url: string, loop = false, pivotX = 0.5, pivotY = 0.5): Effect {
    const effect = get(url, Effect);
    if (!effect.url) effect.prepare(url, pivotX, pivotY);
    effect.zOrder = Effect.ABOVE;
    if (!loop) effect.once('complete', effect, effect.close);
    Effect.views.push(effect);
    return effect;
  }

  /** Closes all, the newest first. */
  static restore(): void {
    for (let last = Effect.views.at(-1); last; last = Effect.views.at(-1)) last.close();
  }

  /** Lets the picture stand this far above its place, and to the left of it. */
  raise(pixels: number, aside = 0): void {
    this.pivotY += pixels - this.raised;
    this.pivotX += aside - this.aside;
    this.raised = pixels;
    this.aside = aside;
  }

  private prepare(url: string, pivotX: number, pivotY: number): void {
    this.loadAtlas(url, (atlas) => {
      if (!atlas) return this.close();
      this.setPivot(atlas, pivotX, pivotY);
      this.pivotY += this.raised;
      this.pivotX += this.aside;
    });
  }

  close(): void {
    if (!takeOut(Effect.views, this)) return;
    const { flight } = this;
    this.flight = undefined;
    flight?.end();
    if (this.destroyed) return;
    // An effect without frames would never finish playing, so it is not reused.
    if (this.count === 0) {
      this.destroy();
      return;
    }
    stage.off('press', this, this.close);
    this.bearer = undefined;
    this.isBurst = this.isRepeated = false;
    this.stop(0);
    this.raise(0);
    this.detach();
    this.reset();
    restore(this.url, this);
  }
}

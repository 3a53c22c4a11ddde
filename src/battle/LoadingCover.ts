import { clock } from '../platform/clock/Clock';
import { stopTweens, tween } from '../platform/clock/Tween';
import { FrameAnimation } from '../platform/controls/FrameAnimation';
import { Picture } from '../platform/controls/Picture';
import { Shape } from '../platform/controls/Shape';
import { fillScreen } from '../platform/stage/fillScreen';
import { stage } from '../platform/stage/Stage';

const NIGHT = 0x16122d;
const SPINNER = { atlas: 'ue/ue22.atlas', x: 265, y: 488, interval: 70 };
/** A short wait shows no spinner. */
const SPINNER_AFTER = 300;
/** A picture that never comes must not hide the game for ever. */
const LONGEST = 30_000;
const FADE = 200;
/** The camera and the painter need a few frames to ask for what they will show. */
const FIRST_FRAMES = 4;

/**
 * Hides a scene until its pictures are there, then fades and destroys itself. It takes no taps, except with a backdrop:
 * that hides the menus, too, and keeps taps from them.
 */
export class LoadingCover extends Shape {
  private static readonly closed = new Set<LoadingCover>();

  static get hidesScene(): boolean {
    return LoadingCover.closed.size > 0;
  }

  constructor(
    private readonly isReady: () => boolean,
    backdrop?: string,
  ) {
    super();
    const { width, height, designHeight } = stage;
    LoadingCover.closed.add(this);
    this.name = 'loadingCover';
    this.mouseEnabled = backdrop !== undefined;
    this.hitArea = { contains: () => true };
    this.paint(
      { form: 'rectangle', x: 0, y: designHeight - height, width, height },
      { fill: { colour: NIGHT } },
    );
    if (backdrop) {
      const picture = this.add(new Picture());
      picture.skin = backdrop;
      fillScreen(picture);
      picture.alpha = 0.5;
    }
    clock.timers.once(SPINNER_AFTER, this, this.addSpinner);
    clock.timers.once(LONGEST, this, this.lift);
    clock.timers.frameOnce(FIRST_FRAMES, this, this.watch);
  }

  get isLifted(): boolean {
    return !LoadingCover.closed.has(this);
  }

  private addSpinner(): void {
    const spinner = this.add(new FrameAnimation());
    spinner.moveTo(SPINNER.x, SPINNER.y);
    spinner.interval = SPINNER.interval;
    spinner.autoPlay = true;
    spinner.source = SPINNER.atlas;
  }

  /** In each frame, for a scene that has begun must not run behind the cover of a slow machine. */
  private watch(): void {
    clock.timers.frameLoop(1, this, this.check);
  }

  private check(): void {
    if (this.isReady()) this.lift();
  }

  private lift(): void {
    clock.timers.clearAll(this);
    LoadingCover.closed.delete(this);
    this.mouseEnabled = false;
    this.emit('lift');
    tween<LoadingCover>(this, { alpha: 0 }, { ms: FADE, done: () => this.destroy() });
  }

  override onDestroy(): void {
    LoadingCover.closed.delete(this);
    clock.timers.clearAll(this);
    stopTweens(this);
  }
}

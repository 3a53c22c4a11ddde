import type { Callback } from '../../platform/clock/Timers';
import { StageNode } from '../../platform/node/StageNode';
import { get, restore } from '../../core/base/pool';
import { AnimEvent } from '../../defs/enums/world';
import { Animation } from './Animation';

const SIZE = 100;
const MIDDLE = SIZE / 2;

export interface WrapperParams {
  zOrder?: number | undefined;
  x?: number | undefined;
  y?: number | undefined;
  interval?: number | undefined;
}

/** The fixed place of a role on the map. The animation of its current action changes inside. */
export class AnimationWrapper extends StageNode {
  /** The `zOrder` with which it came. While roles are sorted it has another. */
  readonly ownOrder: number;
  animation: Animation | undefined;
  /** What showed before, until `animation` has its pictures. */
  protected last: Animation | undefined;

  constructor({ zOrder, x = 0, y = 0, interval = 0 }: WrapperParams, url?: string) {
    super();
    this.setSize(SIZE, SIZE);
    this.pivotX = this.pivotY = MIDDLE;
    this.moveTo(x, y);
    this.zOrder = this.ownOrder = zOrder || 2;
    this.mouseEnabled = true;
    this.changeTo(url);
    this.interval = interval;
  }

  /**
   * Shows the animation of another atlas. A new one is empty, and whoever loads it calls `callReady`; what
   * showed before stays until then.
   */
  changeTo(url?: string): Animation | undefined {
    const old = this.animation;
    if (old && old.url !== url) {
      this.animation = undefined;
      if (url && old.isReady && (old.hasPictures || !this.last)) {
        this.dropLast();
        this.last = old;
      } else {
        this.letGo(old);
      }
    }
    if (!url) this.dropLast();
    else this.animation ??= this.takeLast(url) ?? this.borrow(url);
    return this.animation;
  }

  private borrow(url: string): Animation {
    // Bars and effects stay in front of every new picture.
    const animation = this.insert(get(url, Animation), 0);
    animation.moveTo(MIDDLE, MIDDLE);
    return animation;
  }

  private takeLast(url: string): Animation | undefined {
    const { last } = this;
    if (last?.url !== url) return undefined;
    this.last = undefined;
    return last;
  }

  protected dropLast(): void {
    if (this.last) this.letGo(this.last);
    this.last = undefined;
  }

  private letGo(animation: Animation): void {
    if (animation.destroyed) return;
    animation.stop(0);
    if (!animation.isReady) {
      animation.destroy();
      return;
    }
    animation.detach();
    animation.reset();
    animation.alpha = 1;
    restore(animation.url, animation);
  }

  /** Calls at once, or when the first frames are there. */
  afterReady(callback: Callback, target?: unknown, parameters?: readonly unknown[]): void {
    const call = parameters ? () => callback.apply(target, [...parameters]) : callback;
    if (this.isReady) call.call(target);
    else this.once(AnimEvent.ready, target, call);
  }

  callReady(): void {
    if (this.animation?.hasPictures !== false) this.dropLast();
    // Each new action of everybody calls this, and hardly ever does anybody wait for it.
    if (this.hasListener(AnimEvent.ready)) this.emit(AnimEvent.ready);
  }

  get isReady(): boolean {
    return this.animation?.isReady ?? false;
  }
  set isReady(ready: boolean) {
    if (this.animation) this.animation.isReady = ready;
  }

  /** Milliseconds per frame. */
  get interval(): number {
    return this.animation?.interval ?? 0;
  }
  set interval(ms: number) {
    if (this.animation) this.animation.interval = ms;
  }

  get animWidth(): number {
    return this.animation?.width ?? 0;
  }

  get animHeight(): number {
    return this.animation?.height ?? 0;
  }

  /** What shows. A new animation has no size before it is ready. */
  private get sized(): Animation | undefined {
    return this.isReady ? this.animation : this.last;
  }

  /** Whether `animTop` is known. */
  get hasTop(): boolean {
    return this.sized !== undefined;
  }

  /** Where the role's head is: the upper edge of what the first frame shows. */
  get animTop(): number {
    const { sized } = this;
    return sized ? MIDDLE - sized.height / 2 + sized.headroom : MIDDLE;
  }

  play(start?: number, loop?: boolean): void {
    this.animation?.play(start, loop);
  }

  stop(): void {
    this.animation?.stop();
  }
}

import { clock } from '../clock/Clock';
import { circularOut } from '../clock/ease';
import { stopTweens, tween } from '../clock/Tween';
import type { PicturePiece } from '../draw/pieces';
import { barSkin, moreSkin, Skin } from './Skin';
import { theme } from './theme';

/** What a scroll bar moves. */
export interface Scrolled {
  readonly width: number;
  readonly height: number;
  /** How far the content can move: its length less the room for it. */
  scrollRange(vertical: boolean): number;
  /** The position changed. */
  scrolled(): void;
  /** The bar itself looks different. */
  barChanged(): void;
}

/** Milliseconds in which a free run loses two thirds of its speed. */
const GLIDE = 325;
/** The same for the way back from beyond the end. */
const SPRING = 60;
/** Pixels a millisecond under which a run stands still. */
const LEAST_SPEED = 0.02;
/** Speed is taken over at least so many milliseconds, since browsers round places and times. */
const LEAST_TIME = 8;
/** A finger that rests this long before it goes up gives no run. */
const REST = 80;
/** Milliseconds of a step of the mouse wheel. */
const WHEEL_STEP = 120;
/** Less than this beyond an edge is not worth a sign. */
const LITTLE = 16;
/** In a lower area that sign would cover what one reads there. */
const LEAST_HEIGHT = 160;
/** The longest fade at an edge, and its greatest share of the way from one edge to the other. */
const FADE = 64;
const FADE_SHARE = 0.25;
/** Sideways, where no sign tells of more, fades are long sooner. */
const SIDE_SLOPE = 2;
/** The sign's share of its picture. */
const MORE_SIZE = 2 / 3;
/** Its distance from the lower edge. */
const MORE_AWAY = 4;

/** One direction of scrolling: the position, its motion, and the bar that shows it. */
export class ScrollBar {
  /** How far the content may be pulled beyond its ends. */
  elasticDistance = 0;
  /** How strongly a hidden bar shows: only while the content moves, and shortly after. */
  opacity = 0;

  private _value = 0;
  private _hide = false;
  private speed = 0;
  /** When the speed was last taken, by the finger's times. */
  private movedAt = 0;
  /** Pixels since then. */
  private way = 0;
  private held = false;
  private gliding = false;
  /** Where the mouse wheel leads, while the content is on its way there. */
  private wheelGoal: number | undefined;
  private readonly track = new Skin(() => this.owner.barChanged());
  private readonly thumb = new Skin(() => this.owner.barChanged());
  /** Tells that there is more below, whether the bar is hidden or not. */
  private readonly more = new Skin(() => this.owner.barChanged());

  constructor(
    private readonly owner: Scrolled,
    readonly vertical: boolean,
  ) {
    this.track.grid = this.thumb.grid = vertical ? '5,0,5,0' : '0,5,0,5';
  }

  get skin(): string {
    return this.track.path;
  }
  set skin(path: string) {
    this.track.path = path;
    this.thumb.path = barSkin(path);
    this.more.path = this.vertical ? moreSkin(path) : '';
  }

  /** A hidden bar shows itself only while the content moves. Scrolling works all the same. */
  get hide(): boolean {
    return this._hide;
  }
  set hide(hide: boolean) {
    this._hide = hide;
    this.owner.barChanged();
  }

  get max(): number {
    return Math.max(0, this.owner.scrollRange(this.vertical));
  }

  /** Pixels by which the content is moved, between 0 and `max`; beyond them only while it is pulled. */
  get value(): number {
    return this._value;
  }
  set value(value: number) {
    this.put(Math.min(this.max, Math.max(0, value || 0)));
  }

  /** Over how many pixels the content fades at its first edge; less and less as its start comes near. */
  get softStart(): number {
    return this.fadeBefore(this._value);
  }

  get softEnd(): number {
    return this.fadeBefore(this.max - this._value);
  }

  /** True while the content runs fast enough that a tap means to stop it. */
  get running(): boolean {
    return this.gliding && Math.abs(this.speed) > 0.2;
  }

  /** Moves to a position, at once or in some milliseconds. */
  scrollTo(value: number, ms = 0): void {
    this.stop();
    const goal = Math.min(this.max, Math.max(0, value || 0));
    if (ms > 0) tween<ScrollBar>(this, { value: goal }, { ms, ease: circularOut });
    else this.value = goal;
  }

  /** The mouse wheel moves the content by some pixels. False at the end of the way. */
  turn(way: number): boolean {
    const from = this.wheelGoal ?? this._value;
    const goal = Math.min(this.max, Math.max(0, from + way));
    if (goal === from) return false;
    this.stop();
    this.wheelGoal = goal;
    this.opacity = 1;
    tween<ScrollBar>(this, { value: goal }, { ms: WHEEL_STEP, ease: circularOut, done: () => this.rest() });
    return true;
  }

  /** The finger holds the content. */
  hold(at: number): void {
    this.stop();
    this.held = true;
    this.way = 0;
    this.movedAt = at;
  }

  /** The finger moves the content by some pixels. */
  drag(way: number, at: number): void {
    const { max, _value: value, elasticDistance: most } = this;
    const beyond = value < 0 ? -value : value - max;
    const resisted = beyond > 0 && most > 0 ? way * Math.max(0, 1 - beyond / most) * 0.6 : way;
    this.way += way;
    const ms = at - this.movedAt;
    if (ms >= LEAST_TIME) {
      this.speed = this.speed * 0.3 + (this.way / ms) * 0.7;
      this.movedAt = at;
      this.way = 0;
    }
    this.opacity = 1;
    this.put(Math.min(max + most, Math.max(-most, value + resisted)));
  }

  /** The finger is gone: the content runs on and comes back from beyond its ends. */
  release(at: number): void {
    if (!this.held) return;
    this.held = false;
    if (at - this.movedAt > REST) this.speed = 0;
    this.gliding = true;
    clock.timers.frameLoop(1, this, this.glide);
  }

  stop(): void {
    stopTweens(this);
    clock.timers.clear(this, this.glide);
    this.speed = 0;
    this.gliding = this.held = false;
    this.wheelGoal = undefined;
  }

  /** Comes to rest at once, for content that leaves the stage. */
  settle(): void {
    this.stop();
    this.opacity = 0;
    this.keepInside();
  }

  /** The content may have become shorter than the position. */
  keepInside(): void {
    if (this._value !== 0 && !this.held && !this.gliding) this.value = this._value;
  }

  /** Adds what is to be seen of the bar. */
  draw(pieces: PicturePiece[]): void {
    const { max, track, thumb, more, vertical } = this;
    const { width, height } = this.owner;
    if (more.loaded && height >= LEAST_HEIGHT && max - this._value > LITTLE) {
      const [w, h] = [more.width * MORE_SIZE, more.height * MORE_SIZE];
      // In the corner, since rows have their words at the left and in the middle.
      const sign = more.draw(width - w, height - h - MORE_AWAY, w, h);
      sign.above = true;
      pieces.push(sign);
    }
    const opacity = this._hide ? this.opacity : 1;
    if (max === 0 || opacity === 0 || !thumb.loaded) return;
    const room = vertical ? height : width;
    const size = Math.max(theme.scroll.leastThumb, (room * room) / (room + max));
    const at = (room - size) * Math.min(1, Math.max(0, this._value / max));
    const thick = theme.scroll.width;
    const beside = (vertical ? width : height) - thick;
    const parts = vertical
      ? [track.draw(beside, 0, thick, room), thumb.draw(beside, at, thick, size)]
      : [track.draw(0, beside, room, thick), thumb.draw(at, beside, size, thick)];
    for (const part of parts) {
      part.above = true;
      part.alpha = opacity;
      pieces.push(part);
    }
  }

  /** Over how many pixels content fades of which so many are hidden. */
  fadeBefore(hidden: number): number {
    const { width, height } = this.owner;
    const [room, slope] = this.vertical ? [height, 1] : [width, SIDE_SLOPE];
    return Math.max(0, Math.min(FADE, room * FADE_SHARE, slope * (hidden - LITTLE)));
  }

  private put(value: number): void {
    if (value === this._value) return;
    this._value = value;
    this.owner.scrolled();
    this.owner.barChanged();
  }

  private glide(): void {
    const ms = clock.delta;
    const { max, _value: value, elasticDistance: most } = this;
    const edge = Math.min(max, Math.max(0, value));
    const outside = value !== edge;
    // Beyond the end a run dies quickly.
    this.speed *= Math.exp(-ms / (outside ? SPRING : GLIDE));
    let next = value + this.speed * ms;
    if (outside && Math.abs(this.speed) < 0.3) next = edge + (value - edge) * Math.exp(-ms / SPRING);
    next = Math.min(max + most, Math.max(-most, next));
    if (outside && Math.abs(next - edge) < 0.5) next = edge;
    this.put(next);
    if (next >= 0 && next <= max && Math.abs(this.speed) < LEAST_SPEED) this.rest();
  }

  private rest(): void {
    this.stop();
    tween<ScrollBar>(this, { opacity: 0 }, { ms: theme.scroll.fadeMs, step: () => this.owner.barChanged() });
  }
}

import { clock } from '../clock/Clock';
import { Moment } from '../clock/MomentQueue';
import { Change, drawing } from '../draw/drawing';
import type { PicturePiece } from '../draw/pieces';
import { files } from '../files/Files';
import type { Atlas } from '../files/Texture';
import { StageNode } from '../node/StageNode';
import { type Member, Roster } from '../Roster';

/** Animations on the stage that show moving frames now. */
const running = new Roster<FrameAnimation>();

const showFrame = (animation: FrameAnimation): void => animation.showFrame();
clock.onMove(() => running.walk(showFrame));

class RunEnd extends Moment {
  constructor(private readonly animation: FrameAnimation) {
    super();
  }

  fire(): void {
    this.animation.endRun();
  }
}

/**
 * Plays the frames of an atlas. The frame shown follows from the clock, so an animation that is hidden or
 * off the stage costs nothing and still ends on time. The end of a single run is the event "complete".
 */
export class FrameAnimation extends StageNode implements Member {
  autoPlay = false;
  rosterPlace = -1;

  private _source = '';
  private _interval = 50;
  private _wrapMode = 0;
  private atlas: Atlas | undefined;
  private playing = false;
  private looping = false;
  private firstFrame = 0;
  /** When the first frame of this run began; counted from a stopped animation's `firstFrame` otherwise. */
  private began = 0;
  private drawnFrame = -1;
  private readonly end = new RunEnd(this);
  private readonly piece: PicturePiece = {
    kind: 'picture',
    texture: undefined,
    x: 0,
    y: 0,
    width: 0,
    height: 0,
  };

  /** Path of the atlas. */
  get source(): string {
    return this._source;
  }
  set source(path: string) {
    this.load(path);
  }

  /**
   * Shows another atlas. `done` also runs when the file is missing, with nothing, but neither for the atlas
   * that is held already nor for a destroyed animation.
   */
  load(path: string, done: (atlas: Atlas | undefined) => void = () => {}): void {
    path ??= '';
    if (path === this._source) return;
    this._source = path;
    this.atlas = undefined;
    this.redraw(Change.pieces);
    if (!path) return;
    files.load<Atlas>(path, (atlas) => {
      if (this.destroyed || path !== this._source) return;
      this.atlas = atlas;
      this.drawnFrame = -1;
      this.redraw(Change.pieces);
      this.contentChanged();
      if (this.playing) this.play(this.firstFrame, this.looping);
      else if (this.autoPlay) this.play(0, true);
      done(atlas);
    });
  }

  /** Number of frames, 0 until the atlas is loaded. */
  get count(): number {
    return this.atlas?.frames.length ?? 0;
  }

  /** The atlas has come and, where a painter needs it, its picture can be drawn with the next frame. */
  get hasPictures(): boolean {
    const page = this.atlas?.frames[0]?.texture.page;
    return page !== undefined && (!drawing.hasPainter || (page.source !== undefined && !page.isAwaited));
  }

  get isPlaying(): boolean {
    return this.playing;
  }

  /** Milliseconds per frame. */
  get interval(): number {
    return this._interval;
  }
  set interval(ms: number) {
    if (!(ms > 0) || ms === this._interval) return;
    const passed = (clock.now - this.began) / this._interval;
    this._interval = ms;
    this.began = clock.now - passed * ms;
    if (this.end.slot >= 0) clock.schedule(this.end, this.began + (this.count - this.firstFrame) * ms);
  }

  /** 1 plays the frames backwards. */
  get wrapMode(): number {
    return this._wrapMode;
  }
  set wrapMode(mode: number) {
    this._wrapMode = mode;
    this.redraw(Change.pieces);
  }

  /** The frame that shows now. */
  get index(): number {
    const { count } = this;
    if (!this.playing || count === 0) return this.firstFrame;
    const frame = this.firstFrame + Math.floor((clock.now - this.began) / this._interval);
    return this.looping ? frame % count : Math.min(frame, count - 1);
  }
  set index(frame: number) {
    if (this.playing) this.play(frame, this.looping);
    else this.stop(frame);
  }

  /** Plays from a frame on. A run that was going on ends without its event. */
  play(start = 0, loop = true): void {
    const { count } = this;
    this.playing = true;
    this.looping = loop;
    this.firstFrame = start >= 0 && (count === 0 || start < count) ? start : 0;
    this.began = clock.now;
    clock.cancel(this.end);
    if (count > 0 && !loop) clock.schedule(this.end, this.began + (count - this.firstFrame) * this._interval);
    this.follow();
    this.redraw(Change.pieces);
  }

  /** Stays on the frame that shows, or on a given one. */
  stop(frame = this.index): void {
    this.firstFrame = frame;
    this.playing = false;
    clock.cancel(this.end);
    this.follow();
    this.redraw(Change.pieces);
  }

  /** For the end of a single run. */
  endRun(): void {
    this.stop(this.count - 1);
    this.emit('complete');
  }

  /** For the clock: draws again when the frame has changed. */
  showFrame(): void {
    if (this.isDrawn && this.visible && this.index !== this.drawnFrame) this.redraw(Change.pieces);
  }

  override get pieces(): readonly PicturePiece[] {
    const { count } = this;
    if (!this.atlas || count === 0) return [];
    this.drawnFrame = this.index;
    const place = this._wrapMode === 1 ? count - 1 - this.drawnFrame : this.drawnFrame;
    const frame = this.atlas.frames[Math.max(0, Math.min(place, count - 1))];
    const { piece } = this;
    piece.texture = frame.texture;
    piece.x = frame.x;
    piece.y = frame.y;
    piece.width = frame.texture.width;
    piece.height = frame.texture.height;
    this.shown[0] = piece;
    return this.shown;
  }
  private readonly shown: PicturePiece[] = [];

  protected override measure(): void {
    const frame = this.atlas?.frames[0];
    this.measuredWidth = frame?.width ?? frame?.texture.width ?? 0;
    this.measuredHeight = frame?.height ?? frame?.texture.height ?? 0;
  }

  override onEnable(): void {
    this.follow();
  }

  override onDisable(): void {
    this.follow();
  }

  override destroy(destroyChildren = true): void {
    this.playing = false;
    clock.cancel(this.end);
    super.destroy(destroyChildren);
    running.delete(this);
  }

  private follow(): void {
    if (this.playing && this.staged) running.add(this);
    else running.delete(this);
  }
}

import { files } from '../../platform/files/Files';
import { stopTweens } from '../../platform/clock/Tween';
import { Change, Grey } from '../../platform/draw/drawing';
import { FrameAnimation } from '../../platform/controls/FrameAnimation';
import type { Atlas } from '../../platform/files/Texture';

declare module '../../ui/Parts' {
  interface Parts {
    Animation: Animation;
  }
}

type Loaded = (atlas: Atlas | undefined) => void;

const releasedLengths = new Map<string, number>();

function count(url: string, change: 1 | -1): void {
  if (!url) return;
  const users = Animation.urlRefMap.get(url) ?? 0;
  Animation.urlRefMap.set(url, Math.max(0, users + change));
}

/**
 * A frame animation that counts the holders of its atlas, so that an atlas without holders can be released. Pooled
 * animations still count as holders.
 */
export class Animation extends FrameAnimation {
  /** Number of holders by atlas. */
  static readonly urlRefMap = new Map<string, number>();

  /** Set by whoever has loaded the frames and placed the pivot. */
  isReady = false;
  /** Empty height over what the first frame shows, and its width. */
  headroom = 0;
  bodyWidth = 0;
  private _frozen = false;
  private _flash: Grey = Grey.none;

  /** How many frames an atlas has, also after its release; 0 for one that was never loaded. */
  static lengthOf(url: string): number {
    return files.get<Atlas>(url)?.frames.length ?? releasedLengths.get(url) ?? 0;
  }

  /** Counts somebody who will need an atlas again, though he shows no animation of it. */
  static hold(url: string): void {
    count(url, 1);
  }

  static letGo(url: string): void {
    count(url, -1);
  }

  /** Frees an atlas that nobody holds. */
  static release(url: string): void {
    releasedLengths.set(url, Animation.lengthOf(url));
    files.drop(url);
    Animation.urlRefMap.delete(url);
  }

  /** The atlas that it holds. */
  get url(): string {
    return this.source;
  }

  /** Half grey, and light enough for a dark figure to be seen. */
  get frozen(): boolean {
    return this._frozen;
  }
  set frozen(frozen: boolean) {
    if (frozen === this._frozen) return;
    this._frozen = frozen;
    this.redraw(Change.look);
  }

  /** The light of a blow on it. */
  set flash(flash: Grey) {
    if (flash === this._flash) return;
    this._flash = flash;
    this.redraw(Change.look);
  }

  override get greyness(): Grey {
    return this._flash || (this._frozen ? Grey.light : super.greyness);
  }

  override load(path: string, done?: Loaded): void {
    const old = this.url;
    super.load(path, done);
    if (this.url === old) return;
    count(old, -1);
    count(this.url, 1);
  }

  /** `loaded` is not called for the atlas that is held already, nor for a destroyed animation. */
  loadAtlas(url: string, loaded?: Loaded): this {
    this.load(url, loaded);
    return this;
  }

  /** Puts the pivot into the middle of the first frame, or at another share of it. */
  setPivot({ frames: [first] }: Atlas, x = 0.5, y = 0.5): void {
    if (!first) return;
    this.pivotX = (first.width ?? first.texture.width) * x;
    this.pivotY = (first.height ?? first.texture.height) * y;
    this.headroom = first.y;
    this.bodyWidth = first.texture.width;
  }

  /** Resets it before it returns to its pool. It keeps its atlas. */
  reset(): void {
    stopTweens(this);
    this.offAll();
    this.rotation = 0;
    this.scale = 1;
    this.skewX = this.skewY = 0;
    this.blendMode = '';
    this.frozen = false;
    this.flash = Grey.none;
  }

  override destroy(destroyChildren = true): void {
    if (this.destroyed) return;
    this.isReady = false;
    this.load('');
    stopTweens(this);
    super.destroy(destroyChildren);
  }
}

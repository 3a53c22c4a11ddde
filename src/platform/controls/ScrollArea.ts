import { Change } from '../draw/drawing';
import type { PicturePiece } from '../draw/pieces';
import { beyondSlip, isSlip, pointer } from '../input/Pointer';
import type { PointerNotice } from '../input/PointerNotice';
import { StageNode } from '../node/StageNode';
import { ScrollBar, type Scrolled } from './ScrollBar';

/** The event that the content, and so the room that it needs, may have changed. */
export const FILLED = 'filled';

/** Pull beyond the ends that "elastic" alone means. */
const ELASTIC = 100;

/** Moves its content under the finger, in each direction for which it was given the skin of a bar. */
export abstract class ScrollArea extends StageNode implements Scrolled {
  /** Only with the skin of a bar. */
  vScrollBar: ScrollBar | undefined;
  hScrollBar: ScrollBar | undefined;
  /** Its dialog keeps room for more than it holds. */
  keepsHeight = false;

  private _elasticEnabled = false;
  private readonly shown: PicturePiece[] = [];
  private lastX = 0;
  private lastY = 0;
  private dragging = false;

  abstract scrollRange(vertical: boolean): number;
  abstract scrolled(): void;

  get vScrollBarSkin(): string {
    return this.vScrollBar?.skin ?? '';
  }
  set vScrollBarSkin(skin: string) {
    this.vScrollBar ??= this.createBar(true);
    this.vScrollBar.skin = skin;
  }

  get hScrollBarSkin(): string {
    return this.hScrollBar?.skin ?? '';
  }
  set hScrollBarSkin(skin: string) {
    this.hScrollBar ??= this.createBar(false);
    this.hScrollBar.skin = skin;
  }

  get elasticEnabled(): boolean {
    return this._elasticEnabled;
  }
  set elasticEnabled(enabled: boolean) {
    this._elasticEnabled = enabled;
    for (const bar of [this.vScrollBar, this.hScrollBar])
      if (bar) bar.elasticDistance = enabled ? ELASTIC : 0;
  }

  /** The content melts into the ground where there is more of it. */
  override get softTop(): number {
    return this.vScrollBar?.softStart ?? 0;
  }

  override get softBottom(): number {
    return this.vScrollBar?.softEnd ?? 0;
  }

  override get softLeft(): number {
    return this.hScrollBar?.softStart ?? 0;
  }

  override get softRight(): number {
    return this.hScrollBar?.softEnd ?? 0;
  }

  barChanged(): void {
    this.redraw(Change.pieces);
  }

  override get pieces(): readonly PicturePiece[] {
    this.shown.length = 0;
    this.vScrollBar?.draw(this.shown);
    this.hScrollBar?.draw(this.shown);
    return this.shown;
  }

  override handlePointer(notice: PointerNotice): void {
    switch (notice.kind) {
      case 'press':
        return this.press(notice);
      case 'move':
        return this.move(notice);
      case 'release':
      case 'releaseOutside':
        this.dragging = false;
        this.vScrollBar?.release(notice.at);
        this.hScrollBar?.release(notice.at);
    }
  }

  override turnWheel(down: number, across: number): boolean {
    // A swipe on a touchpad is never quite straight, and most mice turn in one direction only.
    const larger = Math.abs(across) > Math.abs(down) ? across : down;
    return Boolean(this.vScrollBar?.turn(down || across) || this.hScrollBar?.turn(larger));
  }

  override onDisable(): void {
    this.dragging = false;
    this.vScrollBar?.settle();
    this.hScrollBar?.settle();
  }

  protected override get hollow(): boolean {
    return true;
  }

  protected createBar(vertical: boolean): ScrollBar {
    const bar = new ScrollBar(this, vertical);
    if (this._elasticEnabled) bar.elasticDistance = ELASTIC;
    return bar;
  }

  private press({ x, y, at }: PointerNotice): void {
    const { vScrollBar, hScrollBar } = this;
    this.lastX = x;
    this.lastY = y;
    this.dragging = false;
    const stops = vScrollBar?.running || hScrollBar?.running;
    vScrollBar?.hold(at);
    hScrollBar?.hold(at);
    if (!stops) return;
    this.dragging = true;
    pointer.capture(this);
  }

  private move({ x, y, at }: PointerNotice): void {
    let wayX = this.lastX - x;
    let wayY = this.lastY - y;
    const vertical = this.vScrollBar?.max ? this.vScrollBar : undefined;
    const horizontal = this.hScrollBar?.max ? this.hScrollBar : undefined;
    if (!this.dragging) {
      const way = Math.max(vertical ? Math.abs(wayY) : 0, horizontal ? Math.abs(wayX) : 0);
      if (isSlip(way)) return;
      this.dragging = true;
      pointer.capture(this);
      wayX = beyondSlip(wayX);
      wayY = beyondSlip(wayY);
    }
    vertical?.drag(wayY, at);
    horizontal?.drag(wayX, at);
    this.lastX = x;
    this.lastY = y;
  }
}

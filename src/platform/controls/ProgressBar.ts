import { Change } from '../draw/drawing';
import type { Piece } from '../draw/pieces';
import { StageNode } from '../node/StageNode';
import { barSkin, Skin } from './Skin';

/** A track with a bar in it. The bar's picture has the name of the track's and "_bar". */
export class ProgressBar extends StageNode {
  private _value = 0;
  private readonly track = new Skin(() => this.lookChanged());
  private readonly bar = new Skin(() => this.lookChanged());
  private readonly shown: Piece[] = [];

  get skin(): string {
    return this.track.path;
  }
  set skin(path: string) {
    if (path === this.track.path) return;
    this.track.path = path;
    this.bar.path = barSkin(path);
  }

  get sizeGrid(): string {
    return this.track.grid;
  }
  set sizeGrid(grid: string) {
    this.track.grid = grid;
    this.bar.grid = grid;
  }

  /** The filled part, 0 to 1. */
  get value(): number {
    return this._value;
  }
  set value(value: number) {
    const fair = Math.min(1, Math.max(0, value || 0));
    if (fair === this._value) return;
    this._value = fair;
    this.redraw(Change.pieces);
  }

  override get pieces(): readonly Piece[] {
    const { shown, track, bar, width, height } = this;
    shown.length = 0;
    if (track.loaded) shown.push(track.draw(0, 0, width, height));
    if (bar.loaded && this._value > 0) {
      // The round ends keep their form, so the shortest bar consists of them alone.
      shown.push(bar.draw(0, 0, Math.max(width * this._value, Math.min(width, bar.endsWidth)), height));
    }
    return shown;
  }

  protected override measure(): void {
    this.measuredWidth = this.track.width;
    this.measuredHeight = this.track.height;
  }

  private lookChanged(): void {
    this.redraw(Change.pieces);
    this.contentChanged();
  }
}

import type { PicturePiece } from '../draw/pieces';
import { Change } from '../draw/drawing';
import { files } from '../files/Files';
import type { Texture } from '../files/Texture';
import { parseGrid, StageNode } from '../node/StageNode';

/** A picture by path, atlas entry or web address. It has the picture's own size until one is set. */
export class Picture extends StageNode {
  private _skin = '';
  private _sizeGrid = '';
  private texture: Texture | undefined;
  private piece: PicturePiece | undefined;

  get skin(): string {
    return this._skin;
  }
  set skin(path: string) {
    path ??= '';
    if (path === this._skin) return;
    this._skin = path;
    this.show(path ? files.texture(path) : undefined);
    if (!path || this.texture) return;
    files.load<Texture>(path, (texture) => {
      if (path === this._skin && !this.destroyed) this.show(texture);
    });
  }

  /** Corners that keep their size when the picture is stretched: "top,right,bottom,left". */
  get sizeGrid(): string {
    return this._sizeGrid;
  }
  set sizeGrid(grid: string) {
    this._sizeGrid = grid;
    this.piece = undefined;
    this.redraw(Change.pieces);
  }

  override get pieces(): readonly PicturePiece[] {
    if (!this.texture) return [];
    this.piece ??= {
      kind: 'picture',
      texture: undefined,
      x: 0,
      y: 0,
      width: 0,
      height: 0,
      grid: this._sizeGrid ? parseGrid(this._sizeGrid) : undefined,
    };
    this.piece.texture = this.texture;
    this.piece.width = Math.max(0, this.width);
    this.piece.height = Math.max(0, this.height);
    return [this.piece];
  }

  protected override measure(): void {
    this.measuredWidth = this.texture?.width ?? 0;
    this.measuredHeight = this.texture?.height ?? 0;
  }

  private show(texture: Texture | undefined): void {
    this.texture = texture;
    this.redraw(Change.pieces);
    this.contentChanged();
  }
}

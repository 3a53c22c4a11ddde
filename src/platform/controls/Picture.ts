import { Change } from '../draw/drawing';
import type { PicturePiece } from '../draw/pieces';
import { StageNode } from '../node/StageNode';
import { Skin } from './Skin';

const NONE: readonly PicturePiece[] = [];

/** A picture by path, atlas entry or web address. It has the picture's own size until one is set. */
export class Picture extends StageNode {
  private readonly look = new Skin(() => {
    this.redraw(Change.pieces);
    this.contentChanged();
  });
  private readonly shown: PicturePiece[] = [];

  get skin(): string {
    return this.look.path;
  }
  set skin(path: string) {
    this.look.path = path;
  }

  /** Corners that keep their size when the picture is stretched: "top,right,bottom,left". */
  get sizeGrid(): string {
    return this.look.grid;
  }
  set sizeGrid(grid: string) {
    this.look.grid = grid;
  }

  override get pieces(): readonly PicturePiece[] {
    if (!this.look.loaded) return NONE;
    this.shown[0] = this.look.draw(0, 0, this.width, this.height);
    return this.shown;
  }

  protected override measure(): void {
    this.measuredWidth = this.look.width;
    this.measuredHeight = this.look.height;
  }
}

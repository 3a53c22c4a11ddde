import { Change } from '../draw/drawing';
import type { Fill, Line, Outline, Piece } from '../draw/pieces';
import { StageNode } from '../node/StageNode';
import { Skin } from './Skin';

export interface ShapeLook {
  fill?: Fill;
  line?: Line;
  /** Left free inside the outline. */
  hole?: Outline;
}

/** Drawn by code: outlines, above a picture if it has one. */
export class Shape extends StageNode {
  private readonly look = new Skin(() => {
    this.redraw(Change.pieces);
    this.contentChanged();
  });
  private outlines: Piece[] = [];

  /** Path of the picture. */
  get texture(): string {
    return this.look.path;
  }
  set texture(path: string) {
    this.look.path = path;
  }

  paint(outline: Outline, look: ShapeLook): this {
    this.outlines.push({ kind: 'shape', x: 0, y: 0, outline, ...look });
    this.redraw(Change.pieces);
    return this;
  }

  /** Takes all outlines away; the picture stays. */
  clear(): this {
    this.outlines = [];
    this.redraw(Change.pieces);
    return this;
  }

  override get pieces(): readonly Piece[] {
    if (!this.look.loaded) return this.outlines;
    return [this.look.draw(0, 0, this.width, this.height), ...this.outlines];
  }

  protected override measure(): void {
    this.measuredWidth = this.look.width;
    this.measuredHeight = this.look.height;
  }
}

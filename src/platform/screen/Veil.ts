/*
 * A node pinned to its holder by all four edges, drawn as one filled rectangle.
 */
import type { ShapePiece } from '../draw/pieces';
import { StageNode } from '../node/StageNode';

const COLOUR = 0x0a0518;

/** Darkens what lies behind it and takes all its taps. */
export class Veil extends StageNode {
  private readonly shape: ShapePiece[] = [
    {
      kind: 'shape',
      x: 0,
      y: 0,
      outline: { form: 'rectangle', x: 0, y: 0, width: 0, height: 0 },
      fill: { colour: COLOUR },
    },
  ];

  constructor() {
    super();
    this.name = 'veil';
    this.mouseEnabled = true;
    this.left = this.right = this.top = this.bottom = 0;
  }

  /**
   * Hands out the same array at each read, with an outline made from the size at that moment, so a
   * resized holder needs no further call.
   */
  override get pieces(): readonly ShapePiece[] {
    const { width, height } = this;
    this.shape[0].outline = { form: 'rectangle', x: 0, y: 0, width, height };
    return this.shape;
  }
}

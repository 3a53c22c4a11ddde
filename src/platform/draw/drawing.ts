import type { StageNode } from '../node/StageNode';

/** What changed on a node since it was last drawn. */
export const Change = {
  /** Scale, rotation, pivot and position. */
  place: 1,
  /** Visibility, opacity, grey, blending. */
  look: 2,
  children: 4,
  /** The node's own pieces. */
  pieces: 8,
  /** The mask, or clipping to the node's size. */
  mask: 16,
  /** Nothing but `x` and `y`: by far the most frequent change. */
  position: 32,
  all: 31,
} as const;

/**
 * How a picture loses its colours. `plain`: all of them, as on a disabled button. `light`: a frozen figure keeps some
 * and is made lighter, or a dark one would be a black lump. The others light up a figure that is hit: `red` a foe,
 * `reddish` one of many, `pale` a hero of the player.
 */
export const Grey = { none: 0, plain: 1, light: 2, reddish: 3, red: 4, pale: 5 } as const;
export type Grey = (typeof Grey)[keyof typeof Grey];

/** The drawing of one node, held by the node itself. */
export interface Drawn {
  update(changes: number): void;
  destroy(): void;
}

export interface Painter {
  create(node: StageNode): Drawn;
  /** Makes a node the root of what is drawn. */
  show(root: StageNode): void;
  render(): void;
}

/**
 * Collects the nodes that changed; the painter draws them at the end of the frame. Without a painter
 * nothing is collected and the whole client runs without pictures.
 */
class Drawing {
  /** While paused, changes are only collected. */
  paused = false;
  /** Real milliseconds from one frame's drawing to the next, at least. The frames between only collect. */
  interval = 0;
  private drawnAt = -Infinity;
  private leavesOut = false;
  private painter: Painter | undefined;
  private waiting: StageNode[] = [];
  private busy: StageNode[] = [];

  attach(painter: Painter, root: StageNode): void {
    this.painter = painter;
    painter.show(root);
  }

  get hasPainter(): boolean {
    return this.painter !== undefined;
  }

  /** For nodes: to be called once when the first change comes. */
  add(node: StageNode): void {
    this.waiting.push(node);
  }

  create(node: StageNode): Drawn {
    return this.painter!.create(node);
  }

  /** Leaves out this frame's drawing: the last picture stays, and the next frame draws what has changed. */
  leaveOut(): void {
    this.leavesOut = true;
  }

  endFrame(): void {
    if (this.leavesOut) {
      this.leavesOut = false;
      return;
    }
    if (this.interval > 0) {
      if (performance.now() - this.drawnAt < this.interval) return;
      this.drawnAt = performance.now();
    }
    this.flush();
  }

  flush(): void {
    if (!this.painter || this.paused) return;
    // Drawing one node may change others, for example when a text is measured.
    while (this.waiting.length > 0) {
      const batch = this.waiting;
      this.waiting = this.busy;
      this.busy = batch;
      for (const node of batch) node.draw();
      batch.length = 0;
    }
    this.painter.render();
  }
}

export const drawing = new Drawing();

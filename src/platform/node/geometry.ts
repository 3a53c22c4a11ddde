export interface Point {
  x: number;
  y: number;
}

/**
 * For points that are moved all the time. Records of the form { x, y } have one shape in the whole program, and whoever
 * meets some of them gets a box for every fraction, also from other points.
 */
export class MovingPoint implements Point {
  x = NaN;
  y = NaN;
}

export interface Rectangle {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Decides which points of a node take a tap. */
export interface HitArea {
  contains(x: number, y: number): boolean;
}

/** Turns, sizes and moves points: (x, y) becomes (a x + c y + tx, b x + d y + ty). */
export interface Transform {
  a: number;
  b: number;
  c: number;
  d: number;
  tx: number;
  ty: number;
}

export class Matrix implements Transform {
  a = 1;
  b = 0;
  c = 0;
  d = 1;
  tx = 0;
  ty = 0;

  apply(point: Point): void {
    const { x, y } = point;
    point.x = this.a * x + this.c * y + this.tx;
    point.y = this.b * x + this.d * y + this.ty;
  }

  /** The way back; a flattened node has none and sends the point far away. */
  undo(point: Point): void {
    const area = this.a * this.d - this.b * this.c;
    if (area === 0) {
      point.x = point.y = Number.NEGATIVE_INFINITY;
      return;
    }
    const x = point.x - this.tx;
    const y = point.y - this.ty;
    point.x = (this.d * x - this.c * y) / area;
    point.y = (this.a * y - this.b * x) / area;
  }
}

export const RADIANS = Math.PI / 180;

/** The value, or the end that it passes. */
export const within = (least: number, value: number, most: number): number =>
  Math.max(least, Math.min(value, most));

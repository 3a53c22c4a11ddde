/** A part of the world in map pixels, and how large it is painted. */
export interface Window {
  x: number;
  y: number;
  width: number;
  height: number;
  scale: number;
}

/** A smooth function of the map that is read for every pixel but worked out only every few. */
export class Field {
  private readonly values: Float32Array;
  private readonly columns: number;
  private readonly perPixel: number;

  /** `step` is the distance between two points, in painted pixels. */
  constructor(window: Window, step: number, value: (x: number, y: number) => number) {
    this.perPixel = 1 / step;
    this.columns = Math.ceil((window.width * window.scale) / step) + 2;
    const rows = Math.ceil((window.height * window.scale) / step) + 2;
    this.values = new Float32Array(this.columns * rows);
    for (let row = 0; row < rows; row++)
      for (let column = 0; column < this.columns; column++)
        this.values[row * this.columns + column] = value(
          window.x + (column * step) / window.scale,
          window.y + (row * step) / window.scale,
        );
  }

  /** Column and row in painted pixels. */
  at(column: number, row: number): number {
    const { values, columns, perPixel } = this;
    const x = column * perPixel;
    const y = row * perPixel;
    const i = x | 0;
    const j = y | 0;
    const u = x - i;
    const start = j * columns + i;
    const above = values[start] + (values[start + 1] - values[start]) * u;
    const below = values[start + columns] + (values[start + columns + 1] - values[start + columns]) * u;
    return above + (below - above) * (y - j);
  }
}

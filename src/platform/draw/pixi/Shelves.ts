/** A free place, or nothing when the sheet is full. */
export interface Spot {
  readonly x: number;
  readonly y: number;
}

interface Shelf {
  readonly y: number;
  readonly height: number;
  used: number;
}

/** Heights are rounded up to this, so that texts of nearly one size share their shelves. */
const STEP = 8;

/** Sets rectangles side by side on shelves of a sheet. */
export class Shelves {
  private readonly shelves: Shelf[] = [];
  private bottom = 0;

  constructor(
    private readonly width: number,
    private readonly height: number,
  ) {}

  take(width: number, height: number): Spot | undefined {
    const tall = Math.ceil(height / STEP) * STEP;
    let shelf = this.shelves.find((one) => one.height === tall && one.used + width <= this.width);
    if (!shelf) {
      if (width > this.width || this.bottom + tall > this.height) return undefined;
      shelf = { y: this.bottom, height: tall, used: 0 };
      this.bottom += tall;
      this.shelves.push(shelf);
    }
    const spot = { x: shelf.used, y: shelf.y };
    shelf.used += width;
    return spot;
  }
}

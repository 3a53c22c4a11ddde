import { MovingPoint, type Point } from '../../../../platform/node/geometry';
import { BODY } from './body';
import type { Worth } from './worths';

/** A part of the map where the middle of whoever looks for room should not be. */
class Box {
  x = NaN;
  y = NaN;
  /** Shares of the way from its middle to its edges that a pixel is. */
  beside = NaN;
  up = NaN;
  down = NaN;
  edge = NaN;
  middle = NaN;
}

/** Used again by everybody who looks for room; only the first `count` boxes count. */
const boxes = { all: [] as Box[], count: 0 };
/** Where he looks. What lies elsewhere is not in his way. */
class Area extends MovingPoint {
  reach = NaN;
}
const area = new Area();

/** Forgets all boxes, and notes where the next ones matter. */
export function clearBoxes({ x, y }: Readonly<Point>, reach: number): void {
  boxes.count = 0;
  area.x = x;
  area.y = y;
  area.reach = reach;
}

/** Adds a box that reaches so far from its middle. */
export function addBox(x: number, y: number, beside: number, up: number, down: number, worth: Worth): void {
  const { reach } = area;
  if (Math.abs(x - area.x) > beside + reach || y - area.y > up + reach || area.y - y > down + reach) return;
  const box = (boxes.all[boxes.count++] ??= new Box());
  box.x = x;
  box.y = y;
  box.beside = 1 / beside;
  box.up = 1 / up;
  box.down = 1 / down;
  box.edge = worth.edge;
  box.middle = worth.middle;
}

/**
 * What a place costs, and what it may cost at most to be of interest. It is noted here because so many places are
 * looked at: fractions that functions return would leave 8 kB behind in a frame.
 */
export const cost = { sum: 0, most: 0 };

/** Adds what it costs to stand among the boxes, until that is too much. */
export function addCostOfBoxes({ x, y }: Readonly<Point>): void {
  for (let i = 0; i < boxes.count && cost.sum < cost.most; i++) {
    const box = boxes.all[i];
    const right = (x - box.x) * box.beside;
    const down = (y - box.y) * (y > box.y ? box.down : box.up);
    // Boxes count with round corners, like the figures in them.
    const far = right * right * right * right + down * down * down * down;
    if (far < 1) cost.sum += box.middle - (box.middle - box.edge) * Math.sqrt(Math.sqrt(far));
  }
}

/** Adds a thing that somebody of this scale would cover with his body or bar. */
export function addThing(
  scale: number,
  left: number,
  right: number,
  top: number,
  bottom: number,
  worth: Worth,
): void {
  const high = (bottom - top + (BODY.half + BODY.withBar) * scale) / 2;
  const middle = top - BODY.half * scale + high;
  addBox((left + right) / 2, middle, (right - left) / 2 + BODY.beside * scale, high, high, worth);
}

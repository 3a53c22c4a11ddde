import type { Figure } from './crowd';

/** Nobody is drawn farther than this from where he is. */
const FARTHEST = 450;

export class Edges {
  left = NaN;
  right = NaN;
  top = NaN;
  bottom = NaN;
}

/** Where the middle of the one whose turn it is may be drawn, and a gap in it where he may not. */
const limits = new Edges();
const gap = new Edges();

export function clearLimits(): void {
  limits.left = limits.top = -Infinity;
  limits.right = limits.bottom = Infinity;
  gap.top = gap.bottom = 0;
}

/** Where two ends leave no room between them, the second one counts. */
const between = (least: number, value: number, most: number): number =>
  Math.min(Math.max(value, least), most);

/** Whoever may not stand between them anyway goes to the nearer end: later limits win over earlier ones. */
export function limitX(left: number, right: number): void {
  limits.left = between(left, limits.left, right);
  limits.right = between(left, limits.right, right);
}

export function limitY(top: number, bottom: number): void {
  limits.top = between(top, limits.top, bottom);
  limits.bottom = between(top, limits.bottom, bottom);
}

/** For limits that hold for many: in one record, since fractions that are handed over one by one get a box each. */
export function limitTo({ left, right, top, bottom }: Edges): void {
  limitX(left, right);
  limitY(top, bottom);
}

/** He stands beside this, on the side that is nearer. */
export function keepOut(left: number, right: number, top: number, bottom: number): void {
  gap.left = left;
  gap.right = right;
  gap.top = top;
  gap.bottom = bottom;
}

/** Moves somebody to the nearest place where he may stand, not too far from where he is. */
export function keepWithin(figure: Figure): void {
  const { placeX, placeY } = figure;
  let x = figure.x;
  // Everybody who looks for room calls this all the time: `between` would make the search leave numbers behind.
  const y = Math.min(Math.max(figure.y, limits.top), limits.bottom);
  if (y > gap.top && y < gap.bottom && x > gap.left && x < gap.right)
    x = x - gap.left < gap.right - x ? gap.left : gap.right;
  const right = Math.min(Math.max(x, limits.left), limits.right) - placeX;
  const down = y - placeY;
  const way = Math.sqrt(right * right + down * down);
  const share = way > FARTHEST ? FARTHEST / way : 1;
  figure.x = placeX + right * share;
  figure.y = placeY + down * share;
}

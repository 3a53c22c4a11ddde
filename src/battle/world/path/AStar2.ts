import type { Grid } from './Grid';
import type { NodePoint } from './NodePoint';

const STRAIGHT = 1;
const DIAGONAL = 1.4;

/** Searches a way through a grid. Players' games have to find the same one, so every order counts. */
export class AStar2 {
  /** The last way, from the start to the end, both included. */
  path: NodePoint[] = [];
  /** The last way without the cells that it can do without. */
  floyPath: NodePoint[] = [];

  private isEnd = false;
  private grid!: Grid;
  private readonly open: NodePoint[] = [];
  /** The cells that are or were open. */
  private readonly seen = new Set<NodePoint>();

  findPath(grid: Grid): boolean {
    const { startNode: start, endNode: end } = grid;
    this.grid = grid;
    this.isEnd = false;
    this.seen.clear();
    this.seen.add(start);
    this.open.length = 0;
    this.open.push(start);
    start.g = 0;
    start.f = start.h = diagonal(start, end);
    while (!this.isEnd) {
      this.visitAround(this.takeBest());
      if (!this.isEnd && this.open.length === 0) return false;
    }
    this.buildPath(start, end);
    return true;
  }

  /** The first of the best ones; the last open cell takes its place. */
  private takeBest(): NodePoint {
    const { open } = this;
    let best = 0;
    for (let i = 1; i < open.length; i++) if (open[i].f < open[best].f) best = i;
    const node = open[best];
    const last = open.pop()!;
    if (last !== node) open[best] = last;
    return node;
  }

  private visitAround(node: NodePoint): void {
    const { grid } = this;
    const right = Math.min(grid.numCols - 1, node.x + 1);
    const bottom = Math.min(grid.numRows - 1, node.y + 1);
    for (let x = Math.max(0, node.x - 1); x <= right; x++)
      for (let y = Math.max(0, node.y - 1); y <= bottom; y++) {
        const next = grid.getNode(x, y);
        // A slanting step needs room on both sides.
        if (next === node || !next.walkable) continue;
        if (!grid.getWalkable(node.x, y) || !grid.getWalkable(x, node.y)) continue;
        this.visit(node, next);
      }
  }

  private visit(from: NodePoint, node: NodePoint): void {
    const end = this.grid.endNode;
    const cost = node.x === from.x || node.y === from.y ? STRAIGHT : DIAGONAL;
    const g = from.g + cost * node.costMultiplier;
    const h = diagonal(node, end);
    const f = g + h;
    const isKnown = this.seen.has(node);
    if (!isKnown || f < node.f) {
      node.f = f;
      node.g = g;
      node.h = h;
      node.parent = from;
    }
    if (!isKnown) {
      this.seen.add(node);
      this.open.push(node);
    }
    if (node === end) this.isEnd = true;
  }

  private buildPath(start: NodePoint, end: NodePoint): void {
    this.path = [end];
    for (let node = end; node !== start;) {
      node = node.parent!;
      this.path.push(node);
    }
    this.path.reverse();
  }

  /** Thins the way out to the corners that cannot be cut. */
  floyd(): void {
    const way = this.path.slice();
    this.floyPath = way;
    joinStraightRuns(way);
    for (let i = way.length - 1; i >= 0; i--) {
      for (let j = 0; j <= i - 2; j++) {
        if (this.grid.hasBarrier(way[i].x, way[i].y, way[j].x, way[j].y)) continue;
        way.splice(j + 1, i - j - 1);
        i = j;
        break;
      }
    }
  }
}

/** The length of a way without obstacles. */
function diagonal(from: NodePoint, to: NodePoint): number {
  const x = Math.abs(from.x - to.x);
  const y = Math.abs(from.y - to.y);
  const slanting = Math.min(x, y);
  return DIAGONAL * slanting + STRAIGHT * (x + y - 2 * slanting);
}

/** Leaves the ends and the turning points. */
function joinStraightRuns(way: NodePoint[]): void {
  if (way.length <= 2) return;
  let x = way.at(-1)!.x - way.at(-2)!.x;
  let y = way.at(-1)!.y - way.at(-2)!.y;
  for (let i = way.length - 3; i >= 0; i--) {
    const stepX = way[i + 1].x - way[i].x;
    const stepY = way[i + 1].y - way[i].y;
    if (stepX === x && stepY === y) {
      way.splice(i + 1, 1);
    } else {
      x = stepX;
      y = stepY;
    }
  }
}

import type { Point } from '../../../platform/node/geometry';
import { getLineFunc, LineKind } from './getLineFunc';
import { NodePoint } from './NodePoint';

const clamp = (value: number, count: number): number => Math.max(0, Math.min(value, count - 1));

/** The cells of a map, and what can be told from their places alone. */
export class Grid {
  /** By column, then by row. */
  private readonly nodes: readonly (readonly NodePoint[])[];
  private start: NodePoint;
  private end: NodePoint;

  constructor(
    readonly numCols: number,
    readonly numRows: number,
    readonly cellSize: number,
  ) {
    this.nodes = Array.from({ length: numCols }, (_, x) =>
      Array.from({ length: numRows }, (__, y) => new NodePoint(x, y)),
    );
    this.start = this.end = this.nodes[0][0];
  }

  /** Places outside count as the nearest cell at the edge. */
  getNode(x: number, y: number): NodePoint {
    return this.nodes[clamp(x, this.numCols)][clamp(y, this.numRows)];
  }

  get startNode(): NodePoint {
    return this.start;
  }
  get endNode(): NodePoint {
    return this.end;
  }
  setStartNode(x: number, y: number): void {
    this.start = this.getNode(x, y);
  }
  setEndNode(x: number, y: number): void {
    this.end = this.getNode(x, y);
  }

  /** Whether somebody can stand at a place of the map. */
  isOpenAt({ x, y }: Readonly<Point>): boolean {
    return this.getWalkable(Math.round(x / this.cellSize), Math.round(y / this.cellSize));
  }

  getWalkable(x: number, y: number): boolean {
    return this.getNode(x, y).walkable;
  }
  setWalkable(x: number, y: number, walkable: boolean): void {
    this.getNode(x, y).walkable = walkable;
  }
  setAlphable(x: number, y: number, alphable: boolean): void {
    this.getNode(x, y).alphable = alphable;
  }

  /** Whether the straight line between the middles of two cells crosses a blocked one. */
  hasBarrier(startX: number, startY: number, endX: number, endY: number): boolean {
    if (startX === endX && startY === endY) return false;
    const size = this.cellSize;
    const from = { x: startX * size + size / 2, y: startY * size + size / 2 };
    const to = { x: endX * size + size / 2, y: endY * size + size / 2 };
    const alongColumns = Math.abs(endX - startX) > Math.abs(endY - startY);
    const line = getLineFunc(from, to, alongColumns ? LineKind.yOfX : LineKind.xOfY)!;
    const [first, last] = alongColumns ? sorted(startX, endX) : sorted(startY, endY);
    for (let border = first + 1; border <= last; border++) {
      const crossing = line(border * size) / size;
      if (alongColumns ? this.isBlockedAt(border, crossing) : this.isBlockedAt(crossing, border)) return true;
    }
    return false;
  }

  private isBlockedAt(x: number, y: number): boolean {
    return this.getNodesUnderPoint(x, y).some((node) => !node.walkable);
  }

  /** The cells that touch a point, which is given in cells: one, two at a border, four at a corner. */
  getNodesUnderPoint(xPos: number, yPos: number, exception: readonly NodePoint[] = []): NodePoint[] {
    const left = Number.isInteger(xPos) ? xPos - 1 : Math.floor(xPos);
    const right = Math.floor(xPos);
    const top = Number.isInteger(yPos) ? yPos - 1 : Math.floor(yPos);
    const bottom = Math.floor(yPos);
    const nodes: NodePoint[] = [];
    for (let y = top; y <= bottom; y++)
      for (let x = left; x <= right; x++) {
        const node = this.getNode(x, y);
        if (!exception.includes(node)) nodes.push(node);
      }
    return nodes;
  }

  /** Where to go instead of a blocked cell: of the nearest ring with open cells, the one next to the start. */
  findReplacer(fromNode: NodePoint, toNode: NodePoint): NodePoint | undefined {
    if (toNode.walkable) return toNode;
    if (toNode.buriedDepth < 0) {
      toNode.buriedDepth = this.getNodeBuriedDepth(toNode, Math.max(this.numCols, this.numRows));
    }
    const { left, right, top, bottom } = this.square(toNode, toNode.buriedDepth);
    let nearest: NodePoint | undefined;
    for (let x = left; x <= right; x++)
      for (let y = top; y <= bottom; y++) {
        const isBorder = x === left || x === right || y === top || y === bottom;
        const node = this.nodes[x][y];
        if (!isBorder || !node.walkable) continue;
        if (!nearest || node.getDistanceTo(fromNode) < nearest.getDistanceTo(fromNode)) nearest = node;
      }
    return nearest;
  }

  /** Rings from a cell to the nearest open one. */
  getNodeBuriedDepth(node: NodePoint, loopCount = 10): number {
    let depth = node.walkable ? 0 : 1;
    for (let ring = 1; ring <= loopCount; ring++) {
      if (this.hasOpenAround(node, ring)) return depth;
      depth++;
    }
    return depth;
  }

  private hasOpenAround(centre: NodePoint, ring: number): boolean {
    const { left, right, top, bottom } = this.square(centre, ring);
    for (let x = left; x <= right; x++)
      for (let y = top; y <= bottom; y++) {
        const node = this.nodes[x][y];
        if (node !== centre && node.walkable) return true;
      }
    return false;
  }

  /** The cells up to so many away, as far as the grid goes. */
  private square({ x, y }: NodePoint, reach: number) {
    return {
      left: Math.max(0, x - reach),
      right: Math.min(this.numCols - 1, x + reach),
      top: Math.max(0, y - reach),
      bottom: Math.min(this.numRows - 1, y + reach),
    };
  }

  calculateBuriedDepth(): void {
    const most = Math.max(this.numCols, this.numRows);
    for (const column of this.nodes)
      for (const node of column) node.buriedDepth = node.walkable ? 0 : this.getNodeBuriedDepth(node, most);
  }
}

const sorted = (a: number, b: number): [number, number] => (a < b ? [a, b] : [b, a]);
